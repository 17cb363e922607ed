import {Text, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE, wrappingRow} from '@/core/util/layout';
import {textsBelow} from '@/i18n/textsBelow';
import {RouteIcon, SwapIcon} from '@/ui/icons/AppIcons';
import {readableColor} from '@/ui/theme/readableColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {RouteBaseInfoView} from './RouteBaseInfoView';
import type {RouteSection} from './routeSections';
import {TextButton} from './TextButton';

const text = textsBelow('components:route_section_header');

type RouteSectionHeaderProps = {
  section: RouteSection;
  onPressEdit?: () => void;
  onPressCancel?: () => void;
  onPressSorting?: () => void;
};

/** A route in a few words, above its stops. What can be done to it has its button. */
export function RouteSectionHeader({
  section: {route, sortingType, isCompleted},
  onPressEdit,
  onPressCancel,
  onPressSorting,
}: RouteSectionHeaderProps) {
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  return (
    <View style={{padding: DEFAULT_MARGIN, backgroundColor: colors.GroupedBackgroundColor}}>
      <View style={{...wrappingRow, gap: DEFAULT_MARGIN, marginBottom: DEFAULT_SPACE}}>
        <Text
          role="heading"
          style={{
            flex: 1,
            minWidth: '40%', // large buttons go below
            fontSize: fontSizes.lg,
            fontWeight: 'bold',
            color: colors.SecondaryLabelColor,
          }}
        >
          <RouteIcon /> {isCompleted ? text('completed_route') : text('current_route')}
        </Text>
        <View
          style={{
            flexShrink: 1,
            flexDirection: 'row',
            flexWrap: 'wrap',
            justifyContent: 'flex-end',
            gap: DEFAULT_MARGIN,
          }}
        >
          {onPressEdit && !isCompleted && (
            <TextButton
              title={text('adjust_sequence')}
              color={readableColor('primary', theme)}
              onPress={onPressEdit}
            />
          )}
          {onPressCancel && !isCompleted && (
            <TextButton
              title={text('cancel')}
              color={readableColor('danger', theme)}
              onPress={onPressCancel}
            />
          )}
        </View>
      </View>
      <RouteBaseInfoView data={route} />
      {onPressSorting && (
        <View style={{alignSelf: 'flex-end', marginTop: DEFAULT_SPACE}}>
          <TextButton
            title={text(sortingType === 'JH' ? 'sorting.picking_order' : 'sorting.navigation_order')}
            color={colors.SecondaryLabelColor}
            icon={<SwapIcon />}
            fontSize={fontSizes.sm}
            onPress={onPressSorting}
          />
        </View>
      )}
    </View>
  );
}
