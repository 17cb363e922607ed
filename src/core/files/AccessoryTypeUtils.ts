import {lookUpText} from '@/i18n/translate';

/** What an attached file can belong to: the company's own work, that of a partner, the contract. */
export const accessoryTypes = ['DESIGN', 'COOPER', 'CONTRACT'] as const;

export type AccessoryType = (typeof accessoryTypes)[number];

/** A type that this version of the app doesn't know goes by its code. */
export function accessoryTypeToName(type: string) {
  return lookUpText(`business:accessory.type.${type.toLowerCase()}`, {defaultText: type});
}

/** Knows the names of the current language only. */
export function nameToAccessoryType(name: string | undefined) {
  return accessoryTypes.find((type) => accessoryTypeToName(type) === name);
}
