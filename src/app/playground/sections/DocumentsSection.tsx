import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {YeWuList} from '@/orders/yeWu/YeWuList';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';

export function DocumentsSection() {
  const navigation = useAppNavigation();
  const openTabs = () =>
    navigation.navigate('MultipleDocumentList', {
      initialData: [
        {title: 'Open', documentList: new YeWuList('OPEN', {examined: 'N'})},
        {title: 'Examined', documentList: new YeWuList('DONE', {examined: 'Y'})},
      ],
    });
  return <TLButtonSubtle title="Orders in tabs" onPress={openTabs} />;
}
