import type {ComponentType} from 'react';
import {Text, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {
  CalendarCheckIcon,
  CalendarClockIcon,
  CalendarEditIcon,
  CalendarEndIcon,
  CalendarIcon,
  CalendarMinusIcon,
  CalendarPlusIcon,
  CalendarStartIcon,
} from '@/ui/icons/AppIcons';
import type {IconProps} from '@/ui/icons/createIcon';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DateIcon, DetailItemOf} from '../GenericDetail';
import {DetailRow, type DetailRowSpace} from './DetailRow';

const icons: Record<DateIcon, ComponentType<IconProps>> = {
  start: CalendarStartIcon,
  end: CalendarEndIcon,
  plus: CalendarPlusIcon,
  minus: CalendarMinusIcon,
  edit: CalendarEditIcon,
  check: CalendarCheckIcon,
  clock: CalendarClockIcon,
};

type TLGenericDetailDateProps = Omit<DetailItemOf<'Date'>, 'type'> & DetailRowSpace;

/** A date of the document, with what it means. */
export function TLGenericDetailDate({
  icon,
  value,
  paddingTop = DEFAULT_MARGIN,
  ...space
}: TLGenericDetailDateProps) {
  const {colors, fontSizes} = useAppTheme();
  const Icon = icon ? icons[icon] : CalendarIcon;
  const color = colors.SecondaryLabelColor;
  return (
    <DetailRow paddingTop={paddingTop} {...space}>
      <View style={{flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SPACE}}>
        <Icon size={fontSizes.xl} color={color} />
        <Text style={{flex: 1, fontSize: fontSizes.md, color}}>{value}</Text>
      </View>
    </DetailRow>
  );
}
