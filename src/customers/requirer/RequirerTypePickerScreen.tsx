import type {QueryKey} from '@tanstack/react-query';
import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {useScreenResult} from '@/core/query/useScreenResult';
import {useTranslation} from '@/i18n/useTranslation';
import {DocumentPickerViewSingle} from '@/documents/lists/DocumentPickerViewSingle';
import type {Picker} from '@/forms/pickers/Picker';
import {PickerView} from '@/forms/pickers/PickerView';
import {DepartmentPicker} from '@/forms/pickers/values/departmentPickers';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';
import {WorkCenterPicker} from '@/forms/pickers/values/workCenterPickers';
import {Wizard} from '@/ui/Wizard';
import type {RequirerValue} from '@/warehouse/lines/RequirerValue';
import type {CustomerRoutes} from '../routes';
import {CustomerListSelect} from '../select/CustomerListSelect';
import {RequirerTypePicker} from './RequirerTypePicker';

export type RequirerTypePickerScreenParams = {
  /** Whether the party receives materials or delivers them. */
  eventType: 'requirer' | 'offerer';
  /** Where the opener waits for the `RequirerValue`. */
  queryKey: QueryKey;
  initialValue?: RequirerValue;
};

/** Chooses who receives or delivers materials: first the kind of party, then the party. */
export function RequirerTypePickerScreen({route}: ScreenProps<CustomerRoutes, 'RequirerTypePicker'>) {
  const {eventType, queryKey, initialValue} = route.params;
  const {t} = useTranslation('screens');
  const handBack = useScreenResult<RequirerValue>(queryKey);
  const [typePicker] = useState(() => new RequirerTypePicker());
  const [type, setType] = useState(initialValue?.type ?? '');
  const side = eventType === 'requirer' ? 'requirer' : 'provider';
  return (
    <Wizard
      title={t(`requirer_type_picker.${side}`)}
      initialStep={initialValue ? 'party' : 'type'}
      steps={{
        type: {
          label: t(`requirer_type_picker.${side}_type`),
          view: ({next}) => (
            <PickerView
              picker={typePicker}
              onValuePressed={({value}) => {
                setType(String(value));
                next();
              }}
            />
          ),
        },
        party: {
          label: t(`requirer_type_picker.${side}`),
          view: () => (
            <Parties
              type={type}
              // Another kind may have a party with the same id.
              chosen={initialValue?.type === type ? initialValue : undefined}
              onPicked={(id, name = '') => handBack({type, id, name})}
            />
          ),
        },
      }}
    />
  );
}

/** Where the parties of each kind are listed. */
const sources: Record<string, () => Picker | CustomerListSelect> = {
  WORK_CENTER: () => new WorkCenterPicker(),
  DEPARTMENT: () => new DepartmentPicker(),
  STOREHOUSE: () => new StorehouseAuthorizedPicker(),
  CLIENT: () => new CustomerListSelect('CLIENT'),
  PROVIDER: () => new CustomerListSelect('PROVIDER'),
  COOPERATOR: () => new CustomerListSelect('COOPERATOR'),
};

type PartiesProps = {
  type: string;
  chosen?: RequirerValue;
  onPicked: (id: number, name?: string) => void;
};

function Parties({type, chosen, onPicked}: PartiesProps) {
  const [source] = useState(() => sources[type]?.());
  if (!source) return null;
  if (source instanceof CustomerListSelect) {
    return (
      <DocumentPickerViewSingle
        documentList={source}
        selectable
        initialSelectedDocuments={
          chosen && [{id: chosen.id, documentKey: source.createDocumentKey({id: chosen.id})}]
        }
        onDocumentPicked={({id, customerName}) => onPicked(id, customerName)}
      />
    );
  }
  return (
    <PickerView
      picker={source}
      selectedValues={chosen && [{value: chosen.id}]}
      onValuePressed={({value, label}) => onPicked(Number(value), label)}
    />
  );
}
