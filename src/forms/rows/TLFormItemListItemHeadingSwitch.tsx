import {View} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLSwitch} from '@/ui/inputs/TLSwitch';
import {letThrough} from './letThrough';
import {TLFormItemListItemHeading, type TLFormItemListItemHeadingProps} from './TLFormItemListItemHeading';

type TLFormItemListItemHeadingSwitchProps = TLFormItemListItemHeadingProps & {
  switchValue: boolean;
  marginRight?: number;
  onSwitchValueChange: (value: boolean) => void;
};

/** The first line of an item that can be switched off. */
export function TLFormItemListItemHeadingSwitch({
  switchValue,
  marginRight,
  onSwitchValueChange,
  ...texts
}: TLFormItemListItemHeadingSwitchProps) {
  const {t} = useTranslation('components');
  const emptyText = t('form_view.base.heading_switch.none');
  return (
    <View style={[letThrough, {flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SPACE, marginRight}]}>
      <View style={{flex: 1, pointerEvents: 'none'}}>
        <TLFormItemListItemHeading emptyText={emptyText} {...texts} />
      </View>
      <TLSwitch
        accessibilityLabel={texts.heading || emptyText}
        value={switchValue}
        onValueChange={onSwitchValueChange}
      />
    </View>
  );
}
