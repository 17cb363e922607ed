import type {QueryKey} from '@tanstack/react-query';
import {useCallback, useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {useScreenResult} from '@/core/query/useScreenResult';
import type {StafferRecord} from '@/core/state/referenceLists';
import {toggleItem} from '@/core/util/toggleItem';
import {useTranslation} from '@/i18n/useTranslation';
import type {SetupPerson} from '@/forms/staffers/peopleWithShares';
import {TLNavigationBarSteps} from '@/ui/bars/TLNavigationBarSteps';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {TLScreen} from '@/ui/TLScreen';
import {FormView} from '../FormView';
import type {FormSubmitButtonProps} from '../FormViewSubmitButtonDefault';
import {TLBottomToolBarPicker} from '../pickers/TLBottomToolBarPicker';
import type {FormRoutes} from '../routes';
import {EditOutputValueForm, ratioFieldName} from './EditOutputValueForm';
import {StafferPickerView} from './StafferPickerView';
import {StafferRatioToolBar} from './StafferRatioToolBar';

export type StafferAndRatioPickerScreenParams = {
  /** Where the opener waits for the list of people. */
  queryKey: QueryKey;
  initialData: SetupPerson[];
  /** What the people are: "Installers". */
  title?: string;
  allowMultiSelect?: boolean;
};

/** Chooses the staff who share some work, then the share of each. */
export function StafferAndRatioPickerScreen({route}: ScreenProps<FormRoutes, 'StafferAndRatioPicker'>) {
  const {queryKey, initialData, title = '员工', allowMultiSelect = false} = route.params;
  const {t} = useTranslation('screens');
  const overlay = useLoadingModal();
  const handBack = useScreenResult<SetupPerson[]>(queryKey);

  const [knownRatios] = useState(() => new Map(initialData.map(({stafferId, ratio}) => [stafferId, ratio])));
  const [selected, setSelected] = useState<StafferRecord[]>(() =>
    initialData.map((person) => ({...person, id: person.stafferId})),
  );
  /** The second step, once the staff are chosen. */
  const [form, setForm] = useState(() =>
    selected.length ? new EditOutputValueForm(selected, knownRatios) : undefined,
  );
  const editRatios = (staffers: StafferRecord[]) => {
    setSelected(staffers);
    setForm(new EditOutputValueForm(staffers, knownRatios));
  };
  const toggle = (staffer: StafferRecord) =>
    setSelected((staffers) => toggleItem(staffers, staffer, (one, other) => one.id === other.id));

  const submit = (ratios: Partial<Record<string, string>>) => {
    const people = selected.map((staffer) => ({
      ...staffer,
      stafferId: staffer.id,
      ratio: ratios[ratioFieldName(staffer.id)] ?? '',
    }));
    // As whole thousandths: 0.198 + 0.686 + 0.116 would be more than 1.
    const total = people.reduce((sum, {ratio}) => sum + Math.round(Number(ratio) * 1000), 0);
    if (total > 1000) overlay.showFail(undefined, t('staffer_ratio_picker.error.total_ratio_exceed'));
    else handBack(people);
  };

  const steps = [
    t('staffer_ratio_picker.steps.select_staffer', {title}),
    t('staffer_ratio_picker.steps.edit_ratio'),
  ];
  const Buttons = useCallback(
    (submitButton: FormSubmitButtonProps) => (
      <StafferRatioToolBar {...submitButton} title={title} onPressBack={() => setForm(undefined)} />
    ),
    [title],
  );
  return (
    <TLScreen
      bar={
        <TLNavigationBarSteps
          title={title}
          steps={steps}
          step={steps[form ? 1 : 0]}
          onPressStep={(step) => {
            if (step !== steps[1]) setForm(undefined);
          }}
        />
      }
      overlay={overlay}
    >
      {form ? (
        <FormView form={form} SubmitButton={Buttons} onSubmitFormValues={submit} />
      ) : (
        <>
          <StafferPickerView
            selectedStaffers={selected}
            onPressStaffer={allowMultiSelect ? toggle : (staffer) => editRatios([staffer])}
          />
          {allowMultiSelect && (
            <TLBottomToolBarPicker
              selectedValues={selected.map(({id, stafferName}) => ({label: stafferName, value: id}))}
              onValuePressed={({value, label = ''}) => toggle({id: Number(value), stafferName: label})}
              onPressConfirm={() => editRatios(selected)}
            />
          )}
        </>
      )}
    </TLScreen>
  );
}
