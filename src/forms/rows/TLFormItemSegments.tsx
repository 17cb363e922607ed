import {useContext} from 'react';
import {useWindowDimensions} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {TLSegmentedControl2} from '@/ui/inputs/TLSegmentedControl2';
import {getTextWidth} from '@/ui/textWidths';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormItemContext} from './formItem';
import {useRoomBesideTitle} from './TLFormItemTitle';

type TLFormItemSegmentsProps = {
  labels: string[];
  /** An index without a segment selects none. */
  selectedIndex: number;
  /** This segment stays grey when it is selected. */
  specialLabel?: string;
  editable?: boolean;
  marginRight?: number;
  onPress: (label: string) => void;
};

/** The choices of a row. Where one line is too short for their texts, they share several evenly. */
export function TLFormItemSegments({labels, specialLabel, marginRight, ...control}: TLFormItemSegmentsProps) {
  const {fontSizes} = useAppTheme();
  const {width} = useWindowDimensions();
  const {title} = useContext(FormItemContext);
  const widest = useWidestSegment(labels);
  const mostColumns = Math.max(1, Math.floor((width - 2 * DEFAULT_MARGIN) / widest));
  const lines = Math.ceil(labels.length / mostColumns) || 1;
  return (
    <TLSegmentedControl2
      {...control}
      accessibilityLabel={title}
      values={labels}
      columns={Math.ceil(labels.length / lines)}
      specialValue={specialLabel}
      fontSize={fontSizes.sm}
      containerStyle={{flex: 1, marginRight}}
    />
  );
}

export function useSegmentsFitBesideTitle(labels: string[]) {
  return labels.length * useWidestSegment(labels) <= useRoomBesideTitle();
}

function useWidestSegment(labels: string[]) {
  const {fontSizes} = useAppTheme();
  const {fontScale} = useWindowDimensions();
  const widest = Math.max(0, ...labels.map(getTextWidth)) * fontSizes.sm * fontScale;
  return Math.max(TOUCH_TARGET, widest + DEFAULT_SPACE);
}
