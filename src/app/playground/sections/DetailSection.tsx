import {useWindowDimensions, View} from 'react-native';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {cardSection} from '@/documents/details/cardSection';
import type {ProjectDetailItem} from '@/documents/details/GenericDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {GenericDetailView} from '@/documents/details/GenericDetailView';
import {linkManText} from '@/documents/details/rows/TLGenericDetailBaseInfo';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';

const {BaseInfo, TitleDesc, Date, Amount, Tags, Accessories, Photos} = GenericDetailItemUtils;

const addressOf = (picture: string) => LoginDataServiceUtils.getFileUri(`/pictures/${picture}.png`) ?? '';
const image = (picture: string, desc?: string) => {
  const uri = addressOf(picture);
  return {uri, previewUri: uri, desc};
};

/** One document with every kind of row. */
function createDetail() {
  return {
    sections: [
      cardSection([
        BaseInfo(
          'AZ202403050012',
          '上海市浦东新区晨光广告标识制作有限公司',
          [
            linkManText('王小明', '138 0013 8000'),
            {value: '上海市浦东新区世纪大道100号环球金融中心正门', capability: 'openInMapApp'},
            {value: 'Call before the ladder truck comes', colorScheme: 'danger', fontWeight: 'bold'},
          ],
          [
            DocumentContentUtils.createExaminedBadge('Y'),
            DocumentContentUtils.createUrgeBadge('Y'),
            DocumentContentUtils.createSetupCompletionBadge('P'),
            DocumentContentUtils.createYeWuDanTypeBadge('R'),
          ],
          [
            {title: 'Order: ', desc: 'YW202403010007', capability: 'copy'},
            {title: 'Owed: ', desc: '¥12,800', descColorScheme: 'danger'},
          ],
        ),
      ]),
      cardSection([
        Amount([
          {title: 'Total', amount: 128450.5},
          {title: 'Paid', amount: 115650.5, valueColorScheme: 'success'},
          {title: 'Owed', amount: 12800, valueColorScheme: 'danger'},
        ]),
      ]),
      cardSection([
        Date('start', 'Planned Start', '2024-03-08'),
        Date('end', 'Planned Completion', '2024-03-12 18:00'),
        Date('clock', 'Dispatched', '2024-03-05'),
        Date(undefined, undefined, '2024-03-01'),
      ]),
      cardSection([
        TitleDesc('客户', 'Riverside Shopping Centre'),
        TitleDesc('安装地址', '12 Harbour Road, near the main entrance', {capability: 'openInMapApp'}),
        TitleDesc('Phone', '021-5888 1234', {capability: 'call'}),
        TitleDesc('E-Mail', 'signs@riverside.example', {capability: 'mailto'}),
        TitleDesc('Website', 'riverside.example/plans', {capability: 'browse'}),
        TitleDesc('Drawing', '/files/drawing.pdf', {format: 'attachFile'}),
        TitleDesc('Contract No.', 'HT-2024-0031', {capability: 'copy'}),
        TitleDesc('Examined', 'N', {format: 'examined'}),
        TitleDesc('Remarks', '夜间施工，需提前办理动火证；灯箱电源由客户预留，现场请联系物业工程部。'),
        {type: 'setupPerson', data: {...installers, managerId: LoginDataServiceUtils.getStafferId()}},
        {type: 'setupPerson', data: installers},
      ]),
      cardSection([Tags('Outdoor,夜间施工,Steel,需要高空作业,VIP')]),
      cardSection(projects, {
        title: 'Projects',
        desc: DocumentContentUtils.projectDetailInfo(3, 128450.5),
      }),
      cardSection([
        Photos([{url: addressOf('entrance')}, {url: addressOf('night')}, {url: addressOf('side')}]),
      ]),
      cardSection([
        {
          type: 'images',
          title: 'Completion Images',
          images: [
            image('front'),
            image('back', '背面接线'),
            image('left', 'Before the storm'),
            image('right'),
            {uri: LoginDataServiceUtils.getFileUri('/files/contract.pdf') ?? '', desc: '客户签字的验收单'},
          ],
        },
      ]),
      cardSection(
        Accessories([
          {
            ...file('正门效果图.png', '/pictures/entrance.png'),
            smallImg: '/pictures/entrance.png',
            wcName: 'Engraving',
            accType: 'DESIGN',
          },
          {...file('site.jpg', '/pictures/site.png'), fileDesc: 'The wall behind the letters is hollow.'},
          file('Contract with Riverside Shopping Centre, signed.pdf', '/files/contract.pdf'),
        ]),
        {title: 'Attachments'},
      ),
    ],
  };
}

const file = (fileName: string, filePath: string) => ({
  id: 1,
  fileName,
  filePath,
  createrName: 'Ann Li',
  uploadTime: '2024-03-05 10:24',
});

const installers = {
  documentKey: '1',
  setupIdStr: ';103:0.6;104:0.4;',
  setupNameStr: 'Ann Li 0.6;王建国 0.4',
};

const projects: ProjectDetailItem[] = [
  {
    type: 'ProjectDetail',
    paddingBottom: DEFAULT_MARGIN,
    hasBottomSepatatorLine: true,
    imageUrl: addressOf('letters'),
    originImageUrl: addressOf('letters'),
    title: 'Illuminated letters for the main entrance',
    subTitle: 'CP-0031',
    desc: '12 pcs',
    items: [
      {type: 'titleDesc', title: 'Size: ', desc: '2.4 × 1.2 m'},
      {type: 'titleDesc', title: 'Debt: ', desc: '¥12,800', descColor: '#e11d48'},
    ],
    expandItems: [
      {type: 'titleDesc', title: 'Requirements: ', desc: '不锈钢围边，背面开孔走线，四周留 20 mm 安装边'},
      {
        type: 'photos',
        title: 'Samples: ',
        images: [image('a'), image('b'), image('c'), image('d', 'Seen at night')],
      },
    ],
  },
  {
    type: 'ProjectDetail',
    paddingTop: DEFAULT_MARGIN,
    paddingBottom: DEFAULT_MARGIN,
    hasBottomSepatatorLine: true,
    imageUrl: '',
    title: '进口高透明抗紫外线亚克力导视牌',
    desc: '128.5 m²',
  },
  {
    type: 'ProjectDetail',
    paddingTop: DEFAULT_MARGIN,
    title: 'Transport',
    desc: '¥860',
    items: [{type: 'photos', title: 'Receipts: ', images: [image('e'), image('f'), image('g'), image('h')]}],
  },
];

/** A document's detail as a screen shows it. */
export function DetailSection() {
  const {height} = useWindowDimensions();
  return (
    <View style={{height: height - 60, margin: -DEFAULT_MARGIN}}>
      <GenericDetailView data={createDetail()} onRefresh={() => {}} />
    </View>
  );
}
