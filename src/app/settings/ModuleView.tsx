import {memo} from 'react';
import {Pressable, Text, type PressableProps} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {TLModuleIcon} from '@/icons/TLModuleIcon';
import type {Module} from '@/modules/Module';
import {moduleName} from '@/modules/moduleGroups';
import {expectNextTap} from '@/ui/doubleTap';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {LONG_PRESS} from '@/ui/lists/DraggableList';
import {
  DEFAULT_OPTION_ITEM_HEIGHT,
  TLOptionItemMinusIcon,
  TLOptionItemPlusIcon,
} from '@/ui/rows/TLOptionItem';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type ModuleViewProps = Pick<PressableProps, 'accessibilityActions' | 'onAccessibilityAction'> & {
  item: Module;
  rightIconType: 'plus' | 'minus';
  /** Dragged now. */
  isActive?: boolean;
  onPress: (item: Module) => void;
};

const ignore = () => {};

/** A module that the user may add ("plus") or has chosen ("minus"). A press takes it to the other side. */
export const ModuleView = memo(function ModuleView({
  item,
  rightIconType,
  isActive = false,
  onPress,
  ...row
}: ModuleViewProps) {
  const {colors, fontSizes} = useAppTheme();
  const isChosen = rightIconType === 'minus';
  return (
    <Pressable
      {...row}
      role="checkbox"
      aria-checked={isChosen}
      delayLongPress={LONG_PRESS}
      onLongPress={isChosen ? ignore : undefined} // so that the end of a drag is no press
      onPress={() => {
        expectNextTap();
        onPress(item);
      }}
      style={({pressed}) => ({
        flex: 1,
        flexDirection: 'row',
        alignItems: 'center',
        gap: DEFAULT_SPACE,
        minHeight: DEFAULT_OPTION_ITEM_HEIGHT,
        paddingHorizontal: DEFAULT_SPACE,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
        opacity: pressed && !isActive ? 0.5 : 1,
      })}
    >
      <TLModuleIcon moduleCode={item.code} />
      <Text
        numberOfLines={3}
        style={{
          flex: 1,
          fontSize: fontSizes.sm,
          lineHeight: fontSizes.sm + 1, // three lines fit into the row
          color: colors.SecondaryLabelColor,
        }}
      >
        {moduleName(item.code)}
      </Text>
      {isChosen ? <TLOptionItemMinusIcon /> : <TLOptionItemPlusIcon />}
      <TLSeparatorLine left={0} right={0} />
    </Pressable>
  );
});
