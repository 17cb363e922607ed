import {textsBelow} from '@/i18n/textsBelow';
import {ListPicker} from '@/forms/pickers/ListPicker';

const text = textsBelow('business:setup_tools');

/** What installers can need besides their hands, by the fields in which an order says so. */
const equipment = {
  needCar: () => text('need_car'),
  needHigh: () => text('need_high'),
  needWeld: () => text('need_weld'),
  needStee: () => text('need_stee'),
};

export type SetupTool = keyof typeof equipment;

export const getSetupToolTypeName = (code: string) =>
  Object.hasOwn(equipment, code) ? equipment[code as SetupTool]() : undefined;

export class SetupToolPicker extends ListPicker {
  override readonly name = 'SetupToolPicker';

  protected override getAll() {
    return Object.entries(equipment).map(([value, getLabel]) => ({label: getLabel(), value}));
  }
}
