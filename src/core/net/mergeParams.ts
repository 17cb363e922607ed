import type {Params} from './SimpleHTTPService';

/**
 * Lays records of parameters over each other. A key that a later record holds without a value stays in, empty:
 * that is how a cleared filter takes a default away. The empty keys go when the request is written.
 */
export function mergeParams(...records: (Params | undefined)[]): Params {
  return Object.assign({}, ...records) as Params;
}
