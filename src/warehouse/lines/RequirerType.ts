import {t} from '@/i18n/translate';

/** The kinds of parties that materials come from or go to, as the user can choose them. */
const types = ['WORK_CENTER', 'DEPARTMENT', 'CLIENT', 'STOREHOUSE', 'PROVIDER', 'COOPERATOR'] as const;

export type RequirerType = (typeof types)[number];

export const getRequirerTypes = () => types.map((code) => ({label: nameOf(code), value: code}));

/** A code that isn't known shows as it is. Some storehouses come from the server as "NOT_STO". */
export function getRequirerTypeName(code?: string | null) {
  const type = code === 'NOT_STO' ? 'STOREHOUSE' : types.find((known) => known === code);
  return type ? nameOf(type) : code || undefined;
}

const nameOf = (type: RequirerType) =>
  t(`business:requirer_type.${type.toLowerCase() as Lowercase<RequirerType>}`);
