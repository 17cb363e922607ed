import {useNavigation} from '@react-navigation/native';
import {View} from 'react-native';
import type {AppNavigation} from '@/core/navigation/routes';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {SampleOrderList} from '../SampleOrderList';

export function DocumentsSection() {
  const navigation = useNavigation<AppNavigation>();
  const openTabs = () =>
    navigation.navigate('MultipleDocumentList', {
      initialData: [
        {title: 'Open', documentList: new SampleOrderList('OPEN'), initialParams: {examined: 'N'}},
        {title: 'Examined', documentList: new SampleOrderList('DONE'), initialParams: {examined: 'Y'}},
      ],
    });
  return (
    <View style={{gap: DEFAULT_MARGIN}}>
      <TLButtonSubtle
        title="Orders"
        onPress={() => navigation.navigate('DocumentList', {documentList: new SampleOrderList('YWGL')})}
      />
      <TLButtonSubtle title="Orders in tabs" onPress={openTabs} />
    </View>
  );
}
