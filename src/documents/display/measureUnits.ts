import {DocumentContentUtils} from './DocumentContentUtils';

/** What items are priced by that don't count by the piece. */
export const measureUnits = {area: 'm²', length: 'cm'};

export const isUnitOfMeasure = (unit?: string | null) =>
  Object.values(measureUnits).some((one) => one === unit);

/** How many pieces of an item there are. Its unit may be that of the measure it is priced by: 3 signs are not 3 m². */
export const countWithUnit = (count?: number, unit?: string) =>
  DocumentContentUtils.amountWithUnit(count, isUnitOfMeasure(unit) ? undefined : unit);
