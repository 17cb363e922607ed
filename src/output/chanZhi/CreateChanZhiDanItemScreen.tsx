import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {useScreenResult} from '@/core/query/useScreenResult';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {fillForm, pickValue, skippable} from '@/documents/creation/creationSteps';
import {StafferPickerView} from '@/forms/staffers/StafferPickerView';
import {Wizard} from '@/ui/Wizard';
import type {OutputRoutes} from '../routes';
import {ChanZhiDanItemForm} from './ChanZhiDanItemForm';
import type {ChanZhiDanItemValues} from './chanZhiDanValues';
import {OutputStandardPicker, pricedBy} from './OutputStandardPicker';
import {OutputTypePicker} from './outputTypes';

const text = textsBelow('screens:create_chan_zhi_dan_item');

/** Adds an item to an output record: who, what for, by which standard. What is known from the start is not asked. */
export function CreateChanZhiDanItemScreen({route}: ScreenProps<OutputRoutes, 'CreateChanZhiDanItem'>) {
  const {queryKey, initialDepartment, initialData = {}} = route.params;
  const handBack = useScreenResult<ChanZhiDanItemValues>(queryKey);
  const [item, setItem] = useState<ChanZhiDanItemValues>(initialData);
  const add = (values: ChanZhiDanItemValues) => setItem((before) => ({...before, ...values}));
  const [firstStep] = useState(() => {
    if (!item.stafferId) return 'staffer';
    return item.ovType ? 'project' : 'type';
  });
  const pickStandard = pickValue(
    () => new OutputStandardPicker(t('business:output_standard.project_name')),
    ({extra: standard}) => {
      if (standard) add({ovStandardId: standard.id, ovStandard: standard.projectName, ...pricedBy(standard)});
    },
    [{value: item.ovStandardId}],
  );
  return (
    <Wizard<string>
      title={text('title')}
      initialStep={firstStep}
      steps={{
        staffer: {
          label: text('steps.staffer'),
          view: ({next}) => (
            <StafferPickerView
              initialDepartment={initialDepartment}
              onPressStaffer={({id, stafferName}) => {
                add({stafferId: id, stafferName});
                next(item.ovType ? 'project' : 'type');
              }}
            />
          ),
        },
        type: {
          label: text('steps.type'),
          view: pickValue(
            () => new OutputTypePicker(),
            ({label, value}) => add({ovType: `${value}`, ovTypeName: label}),
            [{value: item.ovType}],
          ),
        },
        project: {
          label: text('steps.project'),
          view: skippable(pickStandard, () => add({ovStandardId: undefined, ovStandard: undefined})),
        },
        confirm: {
          label: text('steps.confirm'),
          startsWith: JSON.stringify(item),
          view: fillForm(() => new ChanZhiDanItemForm(item), handBack),
        },
      }}
    />
  );
}
