import {useEffect, useRef, useState, type ReactNode} from 'react';
import {ScrollView, View, type PressableProps} from 'react-native';
import {Gesture, GestureDetector, GestureHandlerRootView} from 'react-native-gesture-handler';
import {createAnimatedComponent} from 'react-native-reanimated';
import {useTranslation} from '@/i18n/useTranslation';
import {RowDrag, type HeldRow} from './RowDrag';

const AnimatedView = createAnimatedComponent(View);

/** In milliseconds. A row that can be pressed takes a longer press as none: give it this as `delayLongPress`. */
export const LONG_PRESS = 200;

const FRAME = 16;

/** For the control in a row: with them a screen reader moves the row without a drag. */
export type MoveActions = Pick<PressableProps, 'accessibilityActions' | 'onAccessibilityAction'>;

type DraggableListProps<Item> = {
  items: Item[];
  keyOf: (item: Item) => string;
  /** All rows have this height. */
  rowHeight: number;
  renderRow: (item: Item, isDragged: boolean, moveActions: MoveActions) => ReactNode;
  onMove: (from: number, to: number) => void;
  header?: ReactNode;
  footer?: ReactNode;
};

/** A scrolling list whose rows the user puts in order: a long press lifts one, and the others make room. */
export function DraggableList<Item>({
  items,
  keyOf,
  rowHeight,
  renderRow,
  onMove,
  header,
  footer,
}: DraggableListProps<Item>) {
  const {t} = useTranslation('components');
  const count = items.length;
  const [drag] = useState(() => new RowDrag());
  const held = drag.useHeldRow();
  const scroller = useRef<ScrollView>(null);
  const isHeld = held !== undefined;
  useEffect(() => {
    if (!isHeld) return;
    const timer = setInterval(() => {
      const y = drag.getNextScrollTop(rowHeight);
      if (y !== undefined) scroller.current?.scrollTo({y, animated: false});
    }, FRAME);
    return () => clearInterval(timer);
  }, [isHeld, drag, rowHeight]);

  const gesture = Gesture.Pan()
    .withTestId('drag')
    .runOnJS(true)
    .activateAfterLongPress(LONG_PRESS)
    .onStart(({y}) => {
      const row = Math.floor(y / rowHeight);
      if (row >= 0 && row < count) drag.lift(row);
    })
    .onUpdate(({translationY}) => drag.moveFinger(translationY, rowHeight, count))
    .onFinalize((_, isDone) => {
      const dropped = drag.drop();
      if (isDone && dropped && dropped.from !== dropped.to) onMove(dropped.from, dropped.to);
    });
  const steps = [
    {name: 'moveUp', label: t('draggable_list.move_up'), step: -1},
    {name: 'moveDown', label: t('draggable_list.move_down'), step: 1},
  ];
  const moveActionsOf = (from: number): MoveActions => ({
    accessibilityActions: steps,
    onAccessibilityAction: ({nativeEvent: {actionName}}) => {
      const to = from + (steps.find(({name}) => name === actionName)?.step ?? 0);
      if (to !== from && to >= 0 && to < count) onMove(from, to);
    },
  });
  return (
    <GestureHandlerRootView style={{flex: 1}}>
      <ScrollView
        ref={scroller}
        scrollEventThrottle={FRAME}
        onLayout={({nativeEvent}) => drag.setViewHeight(nativeEvent.layout.height)}
        onScroll={({nativeEvent}) => drag.scroll(nativeEvent.contentOffset.y, rowHeight, count)}
      >
        {header}
        <GestureDetector gesture={gesture} touchAction="pan-y">
          <View onLayout={({nativeEvent}) => drag.setRowsTop(nativeEvent.layout.y)}>
            {items.map((item, index) => (
              <AnimatedView
                key={keyOf(item)}
                style={[{height: rowHeight}, held && placeOf(index, held, rowHeight)]}
              >
                {renderRow(item, index === held?.from, moveActionsOf(index))}
              </AnimatedView>
            ))}
          </View>
        </GestureDetector>
        {footer}
      </ScrollView>
    </GestureHandlerRootView>
  );
}

function placeOf(index: number, {from, to, offset}: HeldRow, rowHeight: number) {
  if (index === from) return {zIndex: 1, transform: [{translateY: offset}, {scale: 1.1}]};
  const steps = Number(index < from && index >= to) - Number(index > from && index <= to);
  return {
    transform: [{translateY: steps * rowHeight}, {scale: 1}],
    transitionProperty: 'transform' as const,
    transitionDuration: 150,
  };
}
