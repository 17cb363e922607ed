import {useState} from 'react';
import {TLSegmentedControl2, type SegmentedControlProps} from './TLSegmentedControl2';

type TLSegmentedControlProps = SegmentedControlProps & {
  /** The selection at first, and again whenever this changes. */
  initialIndex?: number;
  onChangeValue: (text: string) => void;
};

/** A segmented control that holds its own selection. */
export function TLSegmentedControl({initialIndex, onChangeValue, ...control}: TLSegmentedControlProps) {
  const [selection, setSelection] = useState({initialIndex, index: initialIndex});
  if (selection.initialIndex !== initialIndex) setSelection({initialIndex, index: initialIndex});
  return (
    <TLSegmentedControl2
      {...control}
      selectedIndex={selection.index}
      onPress={(text) => {
        setSelection({initialIndex, index: control.values.indexOf(text)});
        onChangeValue(text);
      }}
    />
  );
}
