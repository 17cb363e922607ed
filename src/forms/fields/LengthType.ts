/** The units that the sides of an item are measured in. */
export const lengthTypes = ['m', 'cm', 'mm'] as const;
export type LengthType = (typeof lengthTypes)[number];
