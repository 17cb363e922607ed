import {useEffect, useState} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';
import type {Params} from '@/core/net/SimpleHTTPService';
import {usePages} from '@/core/query/usePages';
import {isSamePickerValue, type PickerValue} from '@/core/util/PickerValue';
import {useLatest} from '@/core/util/useLatest';
import {TLPagedList} from '@/ui/lists/TLPagedList';
import {DEFAULT_OPTION_ITEM_HEIGHT} from '@/ui/rows/TLOptionItem';
import {DefaultListSkeleton} from '@/ui/skeletons/DefaultListSkeleton';
import type {Picker} from './Picker';

export type PickerValueListProps<Extra = unknown> = {
  picker: Picker<Extra>;
  /** Another object, even with the same content, loads the list again: keep it. */
  params?: Params;
  selectedValues?: PickerValue[];
  onValuePressed: (value: PickerValue<Extra>) => void;
  /** Receives all values loaded so far, at the start and after each page, and also when it is another function. */
  onChangeValues?: (values: PickerValue<Extra>[]) => void;
  style?: StyleProp<ViewStyle>;
};

/** The values of a picker, page by page, with a tick at the chosen ones. */
export function PickerValueList<Extra>({
  picker,
  params,
  selectedValues = [],
  onValuePressed,
  onChangeValues,
  style = {flex: 1},
}: PickerValueListProps<Extra>) {
  const {loadId, ...pages} = usePickerValueListData(picker, params);
  const {rows} = pages;
  useEffect(() => onChangeValues?.(rows), [rows, onChangeValues]);

  const latestPress = useLatest(onValuePressed);

  const Item = picker.getPickerViewItem();
  return (
    <View style={style}>
      <TLPagedList
        key={loadId} // the results of a search begin at the top, however far the list was scrolled
        pages={pages}
        keyOf={({value}) => String(value)}
        extraData={selectedValues}
        renderRow={(row) => (
          <Item
            value={row}
            isSelected={selectedValues.some(({value}) => isSamePickerValue(value, row.value))}
            onPress={() => latestPress.current(row)}
          />
        )}
        skeleton={<DefaultListSkeleton itemHeight={DEFAULT_OPTION_ITEM_HEIGHT} />}
      />
    </View>
  );
}

let loads = 0;

/** Each list, and each change of what it asks for, has an entry of its own: no list shows the rows of another. */
export function usePickerValueListData<Extra>(picker: Picker<Extra>, params?: Params) {
  const [load, setLoad] = useState(() => ({picker, params, id: loads++}));
  if (load.picker !== picker || load.params !== params) setLoad({picker, params, id: loads++});
  const pages = usePages({
    queryKey: ['PickerValueListData', picker.name, load.id],
    load: (pageNum) => picker.getValues({pageSize: picker.pageSize, pageNum, ...params}),
  });
  return {...pages, loadId: load.id};
}
