/*
 * Lays a strip of operation buttons over one document's row, or a short text when there are none.
 * The outer component sets the height and position; the inner one lets the buttons scroll sideways
 * and follows three widths to know whether more of them lie to the right. While that is so, an
 * arrow over the right edge shows it and scrolls on when touched.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {useRef, useState} from 'react';
import {Pressable, ScrollView, Text, View, type StyleProp, type ViewStyle} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {RightIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {getDocumentOperationButtonHeight} from '../cards/TLDocumentOperationButton';
import type {DocumentOperation} from '../operations/DocumentOperation';
import {OperationButtons} from '../cards/OperationButtons';

type TLDocumentListItemOperationContainerProps<Row extends object> = {
  /** Where it lies over the list. */
  style?: StyleProp<ViewStyle>;
  operations: DocumentOperation<Row>[];
  onPressOperation: (operation: DocumentOperation<Row>) => void;
};

/** What can be done to one document. It lies over the button that opened it, as high as a finger needs. */
export function TLDocumentListItemOperationContainer<Row extends object>({
  style,
  ...strip
}: TLDocumentListItemOperationContainerProps<Row>) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const buttonHeight = getDocumentOperationButtonHeight();
  // The strip may be higher than the button it covers, and half the difference as a negative
  // margin keeps both centred. If the button were 28 high and TOUCH_TARGET 44, the margin would be
  // -8: the strip sticks out by 8 above and below.
  const height = Math.max(TOUCH_TARGET, buttonHeight);
  return (
    <View
      role="toolbar"
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          height,
          marginTop: (buttonHeight - height) / 2,
          borderRadius: BORDER_RADIUS_SM,
          overflow: 'hidden',
          backgroundColor: colors.SecondaryGroupedBackgroundColor,
        },
        style,
      ]}
    >
      {strip.operations.length > 0 ? (
        <OperationStrip {...strip} />
      ) : (
        <Text
          numberOfLines={1}
          style={{
            paddingHorizontal: DEFAULT_SPACE,
            fontSize: fontSizes.sm,
            color: colors.SecondaryLabelColor,
          }}
        >
          {t('document_list.no_more_operations')}
        </Text>
      )}
    </View>
  );
}

/** The buttons scroll where they don't fit. An arrow says so: the last one in sight may end where the strip does. */
function OperationStrip<Row extends object>(buttons: TLDocumentListItemOperationContainerProps<Row>) {
  const {colors, fontSizes} = useAppTheme();
  // The fade needs a colour string that ends in ff for its opacity: it swaps that for 00 and so
  // runs from the same colour, fully transparent, to the solid one.
  const background = colors.SecondaryGroupedBackgroundColor;
  const strip = useRef<ScrollView>(null);
  // How far the strip is scrolled, how much of it shows and how wide its content is. Before
  // anything is measured all are 0, and the arrow stays away.
  const [{left, shown, whole}, setWidths] = useState({left: 0, shown: 0, whole: 0});
  // The three widths come from separate events, so each is merged into the held state; writing
  // from the rendered values could lose one that has just arrived.
  const change = (widths: {left?: number; shown?: number; whole?: number}) =>
    setWidths((held) => ({...held, ...widths}));
  // With 300 shown of 420 the arrow stands there, as 300 < 419. Scrolled by 120 it goes, as 420 <
  // 419 fails. A content of 300.4 brings no arrow.
  const goesOn = left + shown < whole - 1; // sizes are rounded
  // A touch on the arrow scrolls to one TOUCH_TARGET before the end of what was in sight, so the
  // button that lay under the arrow comes out at the left.
  return (
    <>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onLayout={({nativeEvent}) => change({shown: nativeEvent.layout.width})}
        onContentSizeChange={(width) => change({whole: width})}
        onScroll={({nativeEvent}) => change({left: nativeEvent.contentOffset.x})}
        style={{alignSelf: 'stretch'}}
        contentContainerStyle={{alignItems: 'center', gap: DEFAULT_SPACE}}
      >
        <OperationButtons {...buttons} />
      </ScrollView>
      {goesOn && (
        // A screen reader finds all buttons by itself.
        <Pressable
          aria-hidden
          tabIndex={-1}
          onPress={() => strip.current?.scrollTo({x: left + shown - TOUCH_TARGET})}
          style={{position: 'absolute', top: 0, right: 0, bottom: 0, width: TOUCH_TARGET}}
        >
          <LinearGradient
            colors={[background.replace(/ff$/, '00'), background]}
            start={{x: 0, y: 0}}
            end={{x: 0.5, y: 0}}
            style={{flex: 1, alignItems: 'flex-end', justifyContent: 'center'}}
          >
            <RightIcon size={fontSizes.lg} color={colors.SecondaryLabelColor} />
          </LinearGradient>
        </Pressable>
      )}
    </>
  );
}
