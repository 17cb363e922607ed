import {createContext, useMemo, useRef, type RefCallback} from 'react';
import {Platform, View, type ScrollView} from 'react-native';
import {KeyboardArea, useKeyboardHiding, type KeyboardAreaProps} from './KeyboardArea';
import {MIN_FORM_ITEM_HEIGHT} from './rows/TLFormItemTitle';

/** The `ref` of each error in a form. When the form was refused, the first error that takes it comes into sight. */
export const FirstErrorContext = createContext<RefCallback<View>>(() => {});

type FormAreaProps = Omit<KeyboardAreaProps, 'ref'> & {
  /** How often the form was refused. */
  refusals: number;
};

/** The scrolling rows of a form. */
export function FormArea({refusals, children, ...props}: FormAreaProps) {
  const area = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const hideKeyboard = useKeyboardHiding();
  const firstError = useMemo(() => {
    let isFound = refusals === 0;
    return (error: View | null) => {
      if (isFound || !error) return;
      isFound = true;
      void hideKeyboard().then(() => bringIntoSight(error, content.current, area.current));
    };
  }, [refusals, hideKeyboard]);
  return (
    <KeyboardArea {...props} ref={(view) => void (area.current = view)}>
      <FirstErrorContext value={firstError}>
        <View ref={content}>{children}</View>
      </FirstErrorContext>
    </KeyboardArea>
  );
}

/**
 * Browsers guess how high far items are (`TLFormItemListItemContainer`). Once there, they draw them in a few frames, and
 * the error may move away. On a long way they would also miss it, so they jump.
 */
const isGuessing = Platform.OS === 'web';
const LOOKS = isGuessing ? 5 : 1;

async function bringIntoSight(error: View, content: View | null, area: ScrollView | null) {
  const frame = area?.getNativeScrollRef();
  if (!content || !frame) return; // the user has left
  for (let look = 0; look < LOOKS; look++) {
    const [{top, height}, start, row] = await Promise.all([measure(frame), measure(content), measure(error)]);
    const isInSight = row.top - MIN_FORM_ITEM_HEIGHT >= top && row.top + row.height <= top + height;
    if (!isInSight) area?.scrollTo({y: row.top - start.top - height / 2, animated: !isGuessing});
    await new Promise(requestAnimationFrame);
  }
}

const measure = (view: Pick<View, 'measureInWindow'>) =>
  new Promise<{top: number; height: number}>((resolve) =>
    view.measureInWindow((_x, top, _width, height) => resolve({top, height})),
  );
