import type {ReactNode} from 'react';
import {useWindowDimensions, View} from 'react-native';
import {DEFAULT_MARGIN, wrappingRow} from '@/core/util/layout';
import {getLeastBoldWidth} from '../textWidths';

type TextWithEndProps = {
  /** Servers write null where a document's line has no name. */
  text?: string | null;
  fontSize: number;
  /** Draws the text. */
  children: ReactNode;
  /** A figure or badges, which are never cut. */
  end?: ReactNode;
};

/** A text, and what stands at the right of it. The text takes more lines, and when its words don't fit any more the end does. */
export function TextWithEnd({text, fontSize, children, end}: TextWithEndProps) {
  const {fontScale} = useWindowDimensions();
  const flexBasis = getLeastBoldWidth(text ?? '') * fontSize * fontScale;
  return (
    <View style={{...wrappingRow, flex: 1, alignItems: 'baseline', columnGap: DEFAULT_MARGIN, rowGap: 3}}>
      <View style={{flexGrow: 1, flexShrink: 1, flexBasis}}>{children}</View>
      {end}
    </View>
  );
}
