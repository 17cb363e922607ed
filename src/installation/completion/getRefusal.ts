import type {InstallationOrder} from '../anZhuang/InstallationOrder';

type Refusal = 'error.already_completed' | 'error.not_examined';

/** Why nothing more can be recorded of an installation: the key of a text that each view has in its own words. */
export function getRefusal({comp, examined}: InstallationOrder): Refusal | undefined {
  if (comp === 'Y') return 'error.already_completed';
  return examined === 'N' ? 'error.not_examined' : undefined;
}
