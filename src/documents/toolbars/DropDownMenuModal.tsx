/*
 * Shows the entries of a drop-down in a transparent modal window, placed against the box they
 * belong to. The outer component mounts the panel only while it is visible, so the measured
 * position is dropped at closing and taken afresh at the next opening. The panel measures the box
 * through its ref, hands top and height to the placing function, and styles the scrolling list
 * with what comes back. It keeps no choice of its own: touches go out through the two callbacks,
 * and the parent decides what changes.
 */
import {useLayoutEffect, useState, type RefObject} from 'react';
import {Pressable, ScrollView, Text, useWindowDimensions, View, type ColorValue} from 'react-native';
import {DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {CheckIcon} from '@/ui/icons/AppIcons';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {raised} from '@/ui/modals/ModalCard';
import {ModalWindow} from '@/ui/modals/ModalWindow';
import {SimpleScreenLoadingView} from '@/ui/SimpleScreenLoadingView';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DropDownMenuItem} from '../filters/DropDownMenuConfig';

type PanelProps = {
  /** What a screen reader calls the entries. */
  title: string;
  data: DropDownMenuItem[];
  /** Shows a spinner in place of the entries. */
  isLoading?: boolean;
  /**
   * Stands above the entries and doesn't replace them, so entries that are already there can still
   * be chosen after a failed load.
   */
  error?: unknown;
  /** The box that the entries belong to. */
  targetRef: RefObject<View | null>;
  fontSize?: number;
  /**
   * Compared by identity, so this must be the very object that stands in the data; an equal copy
   * gets no check mark.
   */
  selectedItem?: DropDownMenuItem;
  backgroundColor?: ColorValue;
  /**
   * The type allows only false: the panel can ask to be closed, never to be opened.
   */
  onVisibleChange: (visible: false) => void;
  /**
   * A press on an entry calls only this. The panel doesn't close itself afterwards, so the parent
   * has to do it.
   */
  onPressItem: (item: DropDownMenuItem) => void;
};

/** The entries of a drop-down, close to its box. A touch beside them closes it. */
export function DropDownMenuModal({visible, ...panel}: PanelProps & {visible: boolean}) {
  return visible && <Panel {...panel} />; // a new one each time: the box may have moved
}

type Box = {left: number; top: number; width: number; height: number};

function Panel({
  title,
  data,
  isLoading,
  error,
  targetRef,
  fontSize = 14,
  selectedItem,
  backgroundColor,
  onVisibleChange,
  onPressItem,
}: PanelProps) {
  const {colors} = useAppTheme();
  const window = useWindowDimensions();
  const [box, setBox] = useState<Box>();
  useLayoutEffect(() => {
    // The measures arrive in a callback. Until then there is no box and the window stays
    // invisible, so the entries don't flash up in a wrong place. A change of the window's size,
    // such as a rotation, measures again.
    targetRef.current?.measureInWindow((left, top, width, height) => setBox({left, top, width, height}));
  }, [targetRef, window.width, window.height]);

  const {side, maxHeight, corners} = placeBeside(box?.top ?? 0, box?.height ?? 0, window.height);
  const close = () => onVisibleChange(false);
  return (
    <ModalWindow
      visible={!!box}
      title={title}
      onRequestClose={close}
      onPressOutside={close}
      style={{backgroundColor: 'transparent'}}
    >
      <View style={[{position: 'absolute', left: box?.left, width: box?.width}, side]}>
        <ScrollView
          style={[
            raised,
            corners,
            {
              flexGrow: 0,
              maxHeight,
              backgroundColor: backgroundColor ?? colors.SecondaryGroupedBackgroundColor,
            },
          ]}
        >
          {error ? (
            <Text
              role="alert"
              style={{padding: DEFAULT_SPACE, fontSize, color: colorSchemeToColor('error', 500)}}
            >
              {StringUtils.errorToErrorMessage(error)}
            </Text>
          ) : null}
          {isLoading ? (
            <SimpleScreenLoadingView />
          ) : (
            data.map((item, i) => (
              <Pressable
                key={i}
                role="option"
                aria-selected={item === selectedItem}
                onPress={() => onPressItem(item)}
                style={({pressed}) => ({
                  flexDirection: 'row',
                  alignItems: 'center',
                  gap: DEFAULT_SPACE,
                  minHeight: TOUCH_TARGET,
                  padding: DEFAULT_SPACE,
                  opacity: pressed ? 0.5 : 1,
                })}
              >
                {item.hasIcon && item.renderIcon(fontSize, colors.TertiaryLabelColor)}
                <Text style={{flex: 1, fontSize, color: colors.LabelColor}}>{item.label}</Text>
                {item === selectedItem && (
                  <CheckIcon size={fontSize} color={colorSchemeToColor('primary', 500)} />
                )}
                <TLSeparatorLine left={0} right={0} />
              </Pressable>
            ))
          )}
        </ScrollView>
      </View>
    </ModalWindow>
  );
}

/** Below the box, or above it where there is more room. */
export function placeBeside(top: number, height: number, windowHeight: number) {
  // Only 80% of the room is used, so some of the window stays free to touch. With a box at 100
  // that is 40 high in a window of 800, above is 80 and below is 528: the list starts at 141 and
  // grows to 528 at most.
  const above = Math.floor(top * 0.8);
  const below = Math.floor((windowHeight - top - height) * 0.8);
  // A tie goes below.
  if (below >= above) {
    return {
      side: {top: top + height + 1},
      maxHeight: below,
      corners: {borderTopLeftRadius: 0, borderTopRightRadius: 0},
    };
  }
  return {
    // From the window's top down to the title of the box, which stands on its border.
    side: {top: 0, height: top - DEFAULT_SPACE, justifyContent: 'flex-end'},
    maxHeight: above,
    corners: {borderBottomLeftRadius: 0, borderBottomRightRadius: 0},
  } as const;
}
