import type {QueryKey} from '@tanstack/react-query';
import {useMemo} from 'react';
import {View} from 'react-native';
import type {ScreenProps} from '@/core/navigation/routes';
import {useScreenResult} from '@/core/query/useScreenResult';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import type {Form} from '@/forms/Form';
import {FormView} from '@/forms/FormView';
import type {FormSubmitButtonProps} from '@/forms/FormViewSubmitButtonDefault';
import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {TLButtonOutline} from '@/ui/buttons/TLButtonOutline';
import {TLButtonSolid} from '@/ui/buttons/TLButtonSolid';
import {TLScreen} from '@/ui/TLScreen';
import type {DocumentRoutes} from '../routes';
import {FilterScreenData} from '../toolbars/FilterScreenData';

export type FilterScreenParams = {
  title: string;
  initialForm: Form<object, object>;
  /** Where the list waits for the `FilterScreenData`. */
  queryKey: QueryKey;
};

/** Edits what a list is filtered by. */
export function FilterScreen({route}: ScreenProps<DocumentRoutes, 'Filter'>) {
  const {title, initialForm, queryKey} = route.params;
  const handBack = useScreenResult<FilterScreenData>(queryKey);
  const SubmitButton = useMemo(
    () =>
      function FilterButtons(props: FormSubmitButtonProps) {
        return (
          <FormViewSubmitButtonFilter
            {...props}
            onPressReset={() => handBack(new FilterScreenData('reset'))}
          />
        );
      },
    [handBack],
  );
  return (
    <TLScreen title={title}>
      <FormView
        form={initialForm}
        SubmitButton={SubmitButton}
        onSubmitFormValues={(values) => handBack(new FilterScreenData('data', {...values}))}
      />
    </TLScreen>
  );
}

type FormViewSubmitButtonFilterProps = Pick<FormSubmitButtonProps, 'disabled' | 'onPressSubmit'> & {
  onPressReset: () => void;
};

/** Takes the filter, or goes back to what the list began with. */
export function FormViewSubmitButtonFilter({
  disabled,
  onPressSubmit,
  onPressReset,
}: FormViewSubmitButtonFilterProps) {
  const {t} = useTranslation('components');
  return (
    <TLBottomToolBar>
      <View style={{flex: 1, flexDirection: 'row', gap: DEFAULT_MARGIN}}>
        <TLButtonOutline
          colorScheme="muted"
          title={t('form_view_submit_button_filter.reset')}
          onPress={onPressReset}
          containerStyle={{flex: 1}}
        />
        <TLButtonSolid
          title={t('form_view_submit_button_filter.submit')}
          disabled={disabled}
          onPress={onPressSubmit}
          containerStyle={{flex: 1}}
        />
      </View>
    </TLBottomToolBar>
  );
}
