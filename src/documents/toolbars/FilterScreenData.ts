import type {Params} from '@/core/net/SimpleHTTPService';

/**
 * What the filter screen leaves for the list that opened it: the values of its form, or the wish to go back to the
 * list's first parameters. It is a class so that the list can tell it from anything else in the cache.
 */
export class FilterScreenData {
  constructor(
    readonly type: 'reset' | 'data',
    readonly payload?: Params,
  ) {}
}
