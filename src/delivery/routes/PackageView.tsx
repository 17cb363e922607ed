import {Pressable, Text, useWindowDimensions, View} from 'react-native';
import {DEFAULT_SPACE, TOUCH_TARGET, wrappingRow} from '@/core/util/layout';
import {textsBelow} from '@/i18n/textsBelow';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {PackageIcon} from '@/ui/icons/AppIcons';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {readableColor} from '@/ui/theme/readableColor';
import type {ColorScheme} from '@/ui/theme/themeColors';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {RouteDeliveryBill} from './DeliveryRouteData';
import type {StopActions} from './useStopActions';

const text = textsBelow('components:package_view');

type PackageViewProps = {
  data: DocumentRecord<RouteDeliveryBill>;
  hasSeparator: boolean;
  actions: StopActions;
};

/** One delivery at a stop: how far it has got, and what is to be done with it next. */
export function PackageView({data, hasSeparator, actions}: PackageViewProps) {
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  const {fontScale} = useWindowDimensions();
  const {billCode, pick, signed, deliType, deliCode, remark} = data;
  const isSent = deliType === 'LOGI'; // the customer signs for it with the logistics company
  const marks: [ColorScheme, string | false][] = [
    ['primary', pick === 'Y' && text('picked')],
    ['success', signed === 'Y' && text('signed')],
    ['primary', isSent && Boolean(deliCode) && text('logistics_number_filled')],
  ];
  const button = {minWidth: TOUCH_TARGET, minHeight: TOUCH_TARGET}; // drivers wear gloves
  return (
    <View style={{...wrappingRow, columnGap: DEFAULT_SPACE, minHeight: TOUCH_TARGET}}>
      {/* The buttons stand beside what opens the delivery, not in it: a screen reader couldn't reach them there. */}
      <Pressable
        role="button"
        onPress={() => actions.openBill(data)}
        style={({pressed}) => ({
          flex: 1,
          minWidth: 10 * fontSizes.sm * fontScale, // the number stays whole: buttons that don't fit beside it go below
          paddingVertical: DEFAULT_SPACE,
          opacity: pressed ? 0.5 : 1,
        })}
      >
        <View
          style={{flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: DEFAULT_SPACE}}
        >
          <Text
            numberOfLines={1}
            ellipsizeMode="middle"
            style={{flexShrink: 1, fontSize: fontSizes.sm, color: colors.LabelColor}}
          >
            <PackageIcon /> {billCode}
          </Text>
          {marks.map(
            ([colorScheme, mark]) =>
              mark && (
                <Text key={mark} style={{fontSize: fontSizes.sm, color: readableColor(colorScheme, theme)}}>
                  {mark}
                </Text>
              ),
          )}
        </View>
        {remark ? (
          <Text style={{fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}>
            {text('remark_prefix')}
            {remark}
          </Text>
        ) : null}
      </Pressable>
      <View style={{flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: DEFAULT_SPACE}}>
        {pick !== 'Y' && (
          <TLButtonSubtle
            size="sm"
            colorScheme="primary"
            title={text('pick')}
            onPress={() => actions.pick(data)}
            containerStyle={button}
          />
        )}
        {signed !== 'Y' && !isSent && (
          <TLButtonSubtle
            size="sm"
            title={text('sign')}
            onPress={() => actions.sign(data)}
            containerStyle={button}
          />
        )}
        {isSent && !deliCode && (
          <TLButtonSubtle
            size="sm"
            colorScheme="muted"
            title={text('logistics_number')}
            onPress={() => actions.enterNumber(data)}
            containerStyle={button}
          />
        )}
      </View>
      {hasSeparator && <TLSeparatorLine left={0} right={0} />}
    </View>
  );
}
