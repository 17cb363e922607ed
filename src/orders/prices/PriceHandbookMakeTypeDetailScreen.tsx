import {useQuery} from '@tanstack/react-query';
import {useState} from 'react';
import {View} from 'react-native';
import type {ScreenProps} from '@/core/navigation/routes';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import type {Params} from '@/core/net/SimpleHTTPService';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {DocumentListView} from '@/documents/lists/DocumentListView';
import {TLButtonOutline} from '@/ui/buttons/TLButtonOutline';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {TLScreen} from '@/ui/TLScreen';
import type {OrderRoutes} from '../routes';
import {getHandbookMakeTypes} from './priceHandbooks';
import {PriceListJGSC} from './PriceListJGSC';

/** The prices of one make type, which those below it narrow down. */
export function PriceHandbookMakeTypeDetailScreen({
  route,
}: ScreenProps<OrderRoutes, 'PriceHandbookMakeTypeDetail'>) {
  const {handbookId, makeTypeId, makeTypeName} = route.params;
  const {t} = useTranslation('screens');
  const open = useOpenScreen();
  const [priceList] = useState(() => new PriceListJGSC());
  const [params, setParams] = useState<Params>({priceType: 'STA', estId: handbookId, makeTypeId});
  const {data: children = []} = useQuery({
    queryKey: ['makeTypeListData', handbookId, makeTypeId],
    queryFn: () => getHandbookMakeTypes(handbookId, makeTypeId),
  });
  return (
    <TLScreen title={makeTypeName}>
      <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: DEFAULT_MARGIN, padding: DEFAULT_MARGIN}}>
        {[{id: makeTypeId, name: t('price_handbook_make_type_detail.all')}, ...children].map(({id, name}) => (
          <TLButtonOutline
            key={id}
            size="xs"
            title={name}
            colorScheme={params.makeTypeId === id ? 'primary' : 'muted'}
            onPress={() => setParams((held) => ({...held, makeTypeId: id}))}
          />
        ))}
        <TLSeparatorLine left={0} right={0} />
      </View>
      <DocumentListView
        documentList={priceList}
        params={params}
        onChangeParams={setParams}
        documentPressable
        onDocumentPressed={(document) =>
          open('DocumentDetail', {
            document,
            documentDetail: priceList.documentDetail,
            documentName: t('price_handbook_make_type_detail.item_price'),
            operations: [],
          })
        }
      />
    </TLScreen>
  );
}
