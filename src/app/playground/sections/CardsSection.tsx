import {useState} from 'react';
import {Text, View} from 'react-native';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {t} from '@/i18n/translate';
import {createDocumentCard, createPlainCard} from '@/documents/cards/createCard';
import {
  closedStatus,
  collectedStatus,
  completedStatus,
  deliveredStatus,
  invoedStatus,
  setupedStatus,
} from '@/documents/cards/listItemStatuses';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {DocumentListItemProps} from '@/documents/lists/DocumentListItemProps';
import {ExaminedOperation} from '@/documents/operations/ExaminedOperation';
import {MultipleSelectionOperation} from '@/documents/operations/MultipleSelectionOperation';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type Order = {
  code: string;
  customer?: string;
  summary?: string;
  cost?: string;
  state: 'Y' | 'P' | 'N';
  examined?: 'N';
};

/** Like a sales order: everything that a card can have. */
const OrderCard = createDocumentCard<Order>(({code, customer, summary, cost, state}) => ({
  code,
  heading: customer,
  rows: [
    {title: t('components:ye_wu_item.order_date'), desc: '2024-03-05'},
    {title: t('components:ye_wu_item.summary'), desc: summary},
  ],
  amounts: [
    {title: t('components:ye_wu_item.amount'), desc: cost},
    {title: t('components:ye_wu_item.debt'), desc: cost, descColor: colorSchemeToColor('danger', 500)},
  ],
  status: [
    completedStatus(state),
    deliveredStatus(state),
    setupedStatus('P'),
    collectedStatus('N'),
    invoedStatus(state),
    closedStatus('N'),
  ],
  badges: [
    DocumentContentUtils.createExaminedBadge(state),
    DocumentContentUtils.createUrgeBadge('Y'),
    DocumentContentUtils.createYeWuDanStopBadge(state),
    DocumentContentUtils.createYeWuDanTypeBadge('R'),
  ],
}));

type Material = {name: string; storehouse?: string; address?: string; picture?: string};

/** Like a material in stock: a picture, a note behind the heading, a value in two colours. */
const StockCard = createDocumentCard<Material>(({name, storehouse, address, picture}) => ({
  code: 'CL-00128',
  heading: name,
  headingNote: storehouse,
  rows: [
    {
      title: 'Quantity: ',
      renderDesc: () => (
        <>
          <Text style={{color: colorSchemeToColor('primary', 500)}}>128.5</Text>m²
        </>
      ),
    },
    {leftTitle: 'Price: ', leftDesc: '¥86.5', rightTitle: 'Shelf: '},
    {title: 'Supplier: ', place: {address, lat: 31.2, lng: 121.5}},
  ],
  image: {
    previewUri: LoginDataServiceUtils.getFileUri(picture),
    uri: LoginDataServiceUtils.getFileUri(picture),
  },
  badges: [{value: 'Below safety stock', colorScheme: 'danger'}],
}));

type Photo = {billCode?: string; title: string; note?: string; picture?: string};

const PhotoCard = createPlainCard<Photo>(({billCode, title, note, picture}) => ({
  billCode,
  title,
  subTitle: '¥1,280/m²',
  debt: 'Debt: ¥300',
  infos: [
    {title: 'Description: ', desc: note},
    {title: 'Due: ', desc: 'today', descColorScheme: 'danger'},
  ],
  image: {previewUri: LoginDataServiceUtils.getFileUri(picture)},
  badges: [
    DocumentContentUtils.createExaminedBadge('Y'),
    DocumentContentUtils.createSetupCompletionBadge('P'),
  ],
}));

const orders: Order[] = [
  {
    code: 'YW202403050012',
    customer: '上海市浦东新区晨光广告标识制作有限公司（王小明）',
    summary: '地铁站出入口发光字、亚克力导视牌、不锈钢立牌各一批，月底前安装完毕',
    cost: '¥1,284,500.5',
    state: 'Y',
    examined: 'N',
  },
  {
    code: 'YW202403050013',
    customer: 'Riverside Shopping Centre (Ms. Henderson)',
    summary: 'Illuminated letters for the main entrance and twelve wayfinding signs in brushed steel',
    cost: '¥860',
    state: 'N',
  },
  {code: 'YW202403050014', state: 'P'},
];
const materials: Material[] = [
  {
    name: 'Acrylic 3 mm',
    storehouse: 'Main warehouse',
    address: '12 Harbour Road',
    picture: '/pictures/acrylic',
  },
  {name: '进口高透明抗紫外线亚克力板材 2440×1220×5mm 乳白色', storehouse: '成品仓库'},
];
const photos: Photo[] = [
  {billCode: 'AZ202403050007', title: 'Riverside Shopping Centre', picture: '/pictures/letters'},
  {title: '晨光广告标识制作有限公司', note: '正门发光字安装完成，灯光均匀，客户已现场验收'},
];

const frequentOperations = [
  new ExaminedOperation('WHGL', 'EXAM'),
  new MultipleSelectionOperation(['playground']),
];

/** The cards of document lists. As there, a long press begins and ends the selection. */
export function CardsSection() {
  const {colors} = useAppTheme();
  const [selectable, setSelectable] = useState(false);
  const [selected, setSelected] = useState<string[]>([]);
  const [lastEvent, setLastEvent] = useState('Nothing pressed yet');

  const press = (key: string) => {
    setLastEvent(`Pressed ${key}`);
    if (selectable)
      setSelected((keys) => (keys.includes(key) ? keys.filter((k) => k !== key) : [...keys, key]));
  };
  const toItemProps = <Row extends object>(row: Row, key: string): DocumentListItemProps<Row> => ({
    item: {...row, documentKey: key},
    selectable,
    isSelected: selectable && selected.includes(key),
    pressable: true,
    onPress: () => press(key),
    onLongPress: () => setSelectable(!selectable),
    onPressOperation: ({name}) => setLastEvent(`${name} ${key}`),
    onPressShowOperationButton: () => setLastEvent(`More for ${key}`),
  });
  return (
    <View style={{margin: -DEFAULT_MARGIN}}>
      <Text style={{margin: DEFAULT_MARGIN, marginBottom: 0, color: colors.SecondaryLabelColor}}>
        {lastEvent}
      </Text>
      {orders.map((order, i) => (
        <OrderCard
          key={order.code}
          {...toItemProps(order, order.code)}
          hasNormalOperations
          frequentOperations={i === 0 ? frequentOperations : undefined}
        />
      ))}
      {materials.map((material) => (
        <StockCard key={material.name} {...toItemProps(material, material.name)} />
      ))}
      {photos.map((photo) => (
        <PhotoCard key={photo.title} {...toItemProps(photo, photo.title)} />
      ))}
    </View>
  );
}
