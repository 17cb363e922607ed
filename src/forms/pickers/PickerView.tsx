import {useState} from 'react';
import {View} from 'react-native';
import {tidyText} from '@/core/util/tidyText';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLSearchBar} from '@/ui/rows/TLSearchBar';
import {PickerValueList, type PickerValueListProps} from './PickerValueList';

/** A picker's values below a search box, if it can be searched. */
export function PickerView<Extra>({picker, params, style = {flex: 1}, ...list}: PickerValueListProps<Extra>) {
  const {colors} = useAppTheme();
  const given = {picker, params};
  const [search, setSearch] = useState({...given, text: '', sent: params});
  // Another picker, or other parameters, begin without a search.
  if (search.picker !== picker || search.params !== params) setSearch({...given, text: '', sent: params});

  const {placeholder, fieldName = 'searchKey'} = picker.searchConfig ?? {};
  const send = (text: string, searchText: string | undefined) =>
    setSearch(({sent}) => ({...given, text, sent: {...sent, [fieldName]: searchText}}));
  return (
    <View style={[{backgroundColor: colors.GroupedBackgroundColor}, style]}>
      {picker.searchConfig && (
        <TLSearchBar
          hasDivider
          placeholder={placeholder}
          value={search.text}
          onChangeText={(text) => setSearch((held) => ({...held, text}))}
          onEndEditing={(text) => send(text, tidyText(text))}
          onClearText={() => send('', undefined)}
        />
      )}
      <PickerValueList {...list} picker={picker} params={search.sent} />
    </View>
  );
}
