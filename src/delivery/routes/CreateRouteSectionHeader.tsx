import {useState} from 'react';
import {Pressable, Text, useWindowDimensions, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {NumberUtils} from '@/core/util/NumberUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {DropDownMenu} from '@/documents/toolbars/DropDownMenu';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {PackageIcon, QuestionCircleOIcon} from '@/ui/icons/AppIcons';
import {readableColor} from '@/ui/theme/readableColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {DeliverStartPointConfig, RoutePreferenceConfig} from './routeDropDowns';
import type {CreateRouteSection, DeliveryRouteEditableData, RouteMapInfo} from './routeSections';
import {TextButton} from './TextButton';

const text = textsBelow('components:create_route_section_header');

type CreateRouteSectionHeaderProps = {
  section: CreateRouteSection;
  editableData: DeliveryRouteEditableData;
  onChange: (changes: Partial<DeliveryRouteEditableData>) => void;
  onPressGenerate: () => void;
  onPressMapInfo: () => void;
};

/** Says how the new route is to be planned, and makes it. */
export function CreateRouteSectionHeader({
  section: {data, mapInfo, initialStartPointData},
  editableData: {selectedDeliverBill, createDeliveryRouteParams},
  onChange,
  onPressGenerate,
  onPressMapInfo,
}: CreateRouteSectionHeaderProps) {
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  const {width} = useWindowDimensions();
  const [menus] = useState(() => [
    new DeliverStartPointConfig(initialStartPointData),
    ...(mapInfo ? [new RoutePreferenceConfig()] : []),
  ]);
  const count = data.length;
  const hasAll = selectedDeliverBill.length === count;
  return (
    <View
      style={{gap: DEFAULT_SPACE, padding: DEFAULT_MARGIN, backgroundColor: colors.GroupedBackgroundColor}}
    >
      <View style={{flexDirection: 'row', alignItems: 'center'}}>
        <Text
          role="heading"
          style={{flex: 1, fontSize: fontSizes.lg, fontWeight: 'bold', color: colors.SecondaryLabelColor}}
        >
          <PackageIcon /> {count > 1 ? text('delivery_orders_count', {count}) : text('delivery_orders')}
        </Text>
        <TextButton
          title={hasAll ? text('selected_all') : text('select_all')}
          color={hasAll ? colors.SecondaryLabelColor : readableColor('primary', theme)}
          disabled={hasAll}
          onPress={() => onChange({selectedDeliverBill: data})}
        />
      </View>
      {mapInfo && <MapInfoView mapInfo={mapInfo} onPress={onPressMapInfo} />}
      <View style={{flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: DEFAULT_SPACE}}>
        {menus.map((config) => (
          <DropDownMenu
            key={config.title}
            config={config}
            params={createDeliveryRouteParams}
            onChangeParams={(params) => onChange({createDeliveryRouteParams: params})}
            style={{
              flexShrink: 1,
              flexGrow: 1,
              maxWidth: Math.floor(width / 2),
              backgroundColor: colors.GroupedBackgroundColor,
            }}
          />
        ))}
        <TLButtonSubtle
          size="sm"
          title={text('generate_delivery_route')}
          disabled={!selectedDeliverBill.length}
          onPress={onPressGenerate}
          containerStyle={{marginLeft: 'auto'}} // on a narrow phone it has a line of its own
        />
      </View>
    </View>
  );
}

/** The server plans by map. When little is left of what it may plan today, it says how much. */
function MapInfoView({mapInfo, onPress}: {mapInfo: RouteMapInfo; onPress: () => void}) {
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  const {mapLimiMax, mapLimitCount} = mapInfo;
  const share = NumberUtils.truncateNumber((mapLimiMax - mapLimitCount) / mapLimiMax);
  const percentage = mapLimiMax > 0 && share <= 0.2 ? NumberUtils.toPercentageString(share) : undefined;
  return (
    <Pressable role="button" onPress={onPress} style={({pressed}) => ({opacity: pressed ? 0.5 : 1})}>
      <Text style={{fontSize: fontSizes.sm, color: readableColor('warning', theme)}}>
        {text('smart_planning_enabled')}
        {'  '}
        <QuestionCircleOIcon />
        {percentage && (
          <Text style={{fontSize: fontSizes.xs, color: colors.SecondaryLabelColor}}>
            {'  '}
            {text('quota_remaining', {percentage})}
          </Text>
        )}
      </Text>
    </Pressable>
  );
}
