import {memo} from 'react';
import {Pressable, Text, View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {ArrowLongDownIcon, ArrowLongUpIcon, CarIcon} from '@/ui/icons/AppIcons';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {PackageView} from './PackageView';
import {PointView, usePointWidth} from './PointView';
import type {DeliveryPointItem, StartPointItem} from './routeSections';
import type {StopActions} from './useStopActions';

type StopProps<Item> = {item: Item; actions: StopActions};

/** Where the route begins. */
export const StartPointView = memo(function StartPointView({item, actions}: StopProps<StartPointItem>) {
  const {t} = useTranslation('components');
  const {fontSizes} = useAppTheme();
  return (
    <Pressable
      role="button"
      accessibilityLabel={t('route.start_point')}
      disabled={!item.address}
      onPress={() => actions.navigateFromStart(item)}
      style={({pressed}) => ({
        alignSelf: 'flex-start',
        marginLeft: 2 * DEFAULT_MARGIN,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <PointView value={t('route.start_point')} fontSize={fontSizes.sm} />
    </Pressable>
  );
});

/** A stop with its deliveries. The arrow stands on the side from which one comes, and points the way. */
export const DeliveryPointItemView = memo(function DeliveryPointItemView({
  item,
  actions,
}: StopProps<DeliveryPointItem>) {
  const {data, documents, sortingType} = item;
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const pointWidth = usePointWidth();
  const {orderNum, customerName, address, distance, duration} = data;
  const way = distance && duration ? `${distance}，${duration}` : undefined;
  const primary = colorSchemeToColor('primary', 500);
  return (
    <View style={{marginHorizontal: DEFAULT_MARGIN}}>
      {sortingType === 'DH' && <ArrowAndTextView value={way} direction="down" />}
      <View
        style={{
          padding: DEFAULT_MARGIN,
          borderRadius: BORDER_RADIUS_SM,
          backgroundColor: colors.SecondaryGroupedBackgroundColor,
        }}
      >
        <View style={{flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SPACE}}>
          <PointView value={`${orderNum ?? ''}`} />
          <View style={{flex: 1}}>
            <Text style={{fontSize: fontSizes.lg, fontWeight: 'bold', color: colors.LabelColor}}>
              {customerName}
            </Text>
            <Text style={{fontSize: fontSizes.md, color: colors.SecondaryLabelColor}}>{address}</Text>
          </View>
          <Pressable
            role="button"
            accessibilityLabel={StringUtils.join(' ', t('delivery_point_item_view.navigation'), customerName)}
            onPress={() => actions.navigateTo(data)}
            style={({pressed}) => ({
              alignItems: 'center',
              justifyContent: 'center',
              minWidth: TOUCH_TARGET,
              minHeight: TOUCH_TARGET,
              opacity: pressed ? 0.5 : 1,
            })}
          >
            <CarIcon size={fontSizes.xl} color={primary} />
            <Text style={{fontSize: fontSizes.xs, color: primary}}>
              {t('delivery_point_item_view.navigation')}
            </Text>
          </Pressable>
        </View>
        <View style={{marginLeft: pointWidth + DEFAULT_SPACE}}>
          {documents.map((bill, place) => (
            <PackageView
              key={place}
              data={bill}
              hasSeparator={place < documents.length - 1}
              actions={actions}
            />
          ))}
        </View>
      </View>
      {sortingType === 'JH' && <ArrowAndTextView value={way} direction="up" />}
    </View>
  );
});

/** The way between two stops. */
function ArrowAndTextView({value, direction}: {value?: string; direction: 'up' | 'down'}) {
  const {colors, fontSizes} = useAppTheme();
  const width = usePointWidth();
  const Icon = direction === 'down' ? ArrowLongDownIcon : ArrowLongUpIcon;
  return (
    <View style={{flexDirection: 'row', alignItems: 'center', paddingLeft: DEFAULT_MARGIN}}>
      <View style={{alignItems: 'center', width, paddingVertical: DEFAULT_SPACE}}>
        <Icon size={fontSizes.lg} color={colors.SecondaryLabelColor} />
      </View>
      {value && (
        <Text
          numberOfLines={1}
          style={{flexShrink: 1, fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}
        >
          {value}
        </Text>
      )}
    </View>
  );
}
