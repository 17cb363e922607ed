import {View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {TLButtonOutline} from '@/ui/buttons/TLButtonOutline';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import type {FormSubmitButtonProps} from '../FormViewSubmitButtonDefault';

/** Phones write a long title smaller; a browser can't, and makes the button wider. */
const half = {flex: 1, minWidth: 'auto'} as const;

type StafferRatioToolBarProps = FormSubmitButtonProps & {title: string; onPressBack: () => void};

/** Ends the form of shares: back to the choice of staff, or done. */
export function StafferRatioToolBar({title, disabled, onPressBack, onPressSubmit}: StafferRatioToolBarProps) {
  const {t} = useTranslation('screens');
  return (
    <TLBottomToolBar hasDivider={false} bgColor={null} paddingTop={DEFAULT_MARGIN}>
      <View style={{flex: 1, flexDirection: 'row', gap: DEFAULT_MARGIN}}>
        <TLButtonOutline
          colorScheme="muted"
          title={t('staffer_ratio_picker.buttons.back_to_select', {title})}
          onPress={onPressBack}
          containerStyle={half}
        />
        <TLButtonSubtle
          title={t('staffer_ratio_picker.buttons.submit')}
          disabled={disabled}
          onPress={onPressSubmit}
          containerStyle={half}
        />
      </View>
    </TLBottomToolBar>
  );
}
