import {useNavigation} from '@react-navigation/native';
import type {AppNavigation} from '@/core/navigation/routes';
import {YeWuList} from '@/orders/yeWu/YeWuList';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';

export function DocumentsSection() {
  const navigation = useNavigation<AppNavigation>();
  const openTabs = () =>
    navigation.navigate('MultipleDocumentList', {
      initialData: [
        {title: 'Open', documentList: new YeWuList('OPEN', {examined: 'N'})},
        {title: 'Examined', documentList: new YeWuList('DONE', {examined: 'Y'})},
      ],
    });
  return <TLButtonSubtle title="Orders in tabs" onPress={openTabs} />;
}
