import {t} from '@/i18n/translate';
import type {YesNo} from '@/documents/Bill';
import {ListPicker} from '@/forms/pickers/ListPicker';
import type {MakeType} from './MakeTypePicker';

/** What is to be done for an item besides making it here. Records have a flag for each, forms a list of those set. */

const getProcesses = () =>
  [
    {label: t('business:process_types.outsourcing'), value: 'isCooper'},
    {label: t('business:process_types.design'), value: 'isDesi'},
    {label: t('business:process_types.installation'), value: 'isSetup'},
    {label: t('business:process_types.delivery'), value: 'isDeli'},
  ] as const;

export type YeWuDanItemProcessModel = Record<ReturnType<typeof getProcesses>[number]['value'], YesNo>;

export class YeWuItemProcessPicker extends ListPicker {
  readonly name = 'YeWuItemProcessPicker';

  protected getAll() {
    return [...getProcesses()];
  }
}

export function makeTypeModelToYeWuDanItemProcessModel(makeType: MakeType): YeWuDanItemProcessModel {
  const {coop, desi, setu, deli} = makeType;
  return {isCooper: coop || 'N', isDesi: desi || 'N', isSetup: setu || 'N', isDeli: deli || 'N'};
}

export function yeWuDanItemProcessModelToFormValues(flags: Partial<YeWuDanItemProcessModel>) {
  const wanted = getProcesses().filter(({value}) => flags[value] === 'Y');
  return {
    processLabels: wanted.map(({label}) => label).join(','),
    processValues: wanted.map(({value}) => value).join(','),
  };
}

export function yeWuDanItemFormValuesToProcessModel({processValues}: {processValues?: string}) {
  const wanted = processValues?.split(',') ?? [];
  const flags = getProcesses().map(({value}) => [value, wanted.includes(value) ? 'Y' : 'N']);
  return Object.fromEntries(flags) as YeWuDanItemProcessModel;
}
