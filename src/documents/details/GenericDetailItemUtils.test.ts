import type {AccessoryModel} from '@/core/files/AccessoryModel';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import type {GenericDetailItem, ProjectDetailItem} from './GenericDetail';
import {GenericDetailItemUtils} from './GenericDetailItemUtils';
import {accessoriesToImageModels, imageABCToImageModels} from './ImageModelUtils';
import {removeEmptyItemAndSections} from './removeEmptyItemAndSections';

const {TitleDesc, Date, Amount, Tags, Accessories, Photos} = GenericDetailItemUtils;

const company = sampleCompany();
beforeEach(() => logIn(company()));
const address = (path: string) => `http://127.0.0.1:${company().webPort}${path}`;

const shownOf = (...data: GenericDetailItem[]) =>
  removeEmptyItemAndSections({sections: [{header: {type: 'default'}, data}]}).sections.flatMap(
    (section) => section.data,
  );

const noon = new global.Date(2026, 4, 6, 12).getTime();

test.each<[string, GenericDetailItem, object]>([
  ['a text', TitleDesc('Remark', 'Urgent'), {title: 'Remark：', desc: 'Urgent'}],
  ['money', TitleDesc('Cost', 12.5, {format: 'amount'}), {desc: '¥12.5', descColorScheme: 'primary'}],
  ['a moment', TitleDesc('Made', noon, {format: 'millionseconds'}), {desc: '2026-05-06'}],
  ['a code', TitleDesc('By', 'SH', {format: 'ladiType'}), {desc: 'Delivery'}],
  [
    'no examination',
    TitleDesc('', 'N', {capability: 'copy', format: 'examined'}),
    {descColorScheme: 'danger', capability: 'copy'},
  ],
  ['a date with its title', Date('start', 'From', '2026-05-06'), {value: 'From：2026-05-06'}],
  ['a date alone', Date('end', '', noon, 'millionseconds'), {value: '2026-05-06'}],
  ['tags', Tags(',Glass,,Door '), {tags: ['Glass', 'Door ']}],
  [
    'amounts, but not those of nothing',
    Amount([{title: 'A', amount: 0}, {title: 'B'}, {title: 'C', amount: 5}]),
    {items: [{title: 'C', amount: 5}]},
  ],
])('shows %s', (_, item, expected) => expect(shownOf(item)).toEqual([expect.objectContaining(expected)]));

test('a file opens from its full address', () => {
  expect(shownOf(TitleDesc('Plan', '/files/plan.pdf', {capability: 'copy', format: 'attachFile'}))).toEqual([
    expect.objectContaining({desc: address('/files/plan.pdf'), capability: 'asAttachFile'}),
  ]);
});

test('a card whose rows have nothing to show is left out', () => {
  const empty = [
    TitleDesc('A number without a format', 5),
    TitleDesc('Nothing owed', 0, {format: 'amount'}),
    TitleDesc('Not examined yet', undefined, {format: 'examined'}),
    Date('start', 'No date', ''),
    Date('start', 'No moment', 0, 'millionseconds'),
    Tags(',,'),
    Amount([{title: 'Nothing', amount: 0}]),
    Photos([]),
    ...Accessories(),
  ];
  expect(removeEmptyItemAndSections({sections: [{header: {type: 'default'}, data: empty}]}).sections).toEqual(
    [],
  );
});

test('a line of a document stays without its empty details', () => {
  const price = {type: 'titleDesc' as const, title: 'Price', desc: '¥5'};
  const line: ProjectDetailItem = {
    type: 'ProjectDetail',
    items: [{type: 'titleDesc', title: 'Size'}],
    expandItems: [{type: 'photos', title: 'Photos', images: []}, price],
  };
  expect(shownOf(line)).toEqual([{type: 'ProjectDetail', items: [], expandItems: [price]}]);
});

test('who manages an installation sees its installers before there are any', async () => {
  const order = {setupIdStr: '', managerId: 0};
  const ofBoss = {...order, managerId: 101};
  const taken = {...order, setupIdStr: ';102:1;'};
  const shown = shownOf(...[order, ofBoss, taken].map((data) => ({type: 'setupPerson' as const, data})));
  expect(shown.map((item) => 'data' in item && item.data)).toEqual([ofBoss, taken]);
});

test('pictures come before other files, each with an address and a caption', () => {
  const file = (fileName: string, more = {}) =>
    ({fileName, filePath: `/${fileName}`, ...more}) as AccessoryModel;
  const uploaded = {createrName: 'Li', uploadTime: '2026-05-06'};
  const files = [file('plan.pdf'), file('a.JPG', uploaded), file('b.png', {fileDesc: 'Front', ...uploaded})];
  expect(Accessories(files)[0]?.data.map(({fileName}) => fileName)).toEqual(['a.JPG', 'b.png', 'plan.pdf']);
  expect(accessoriesToImageModels([...files, file('', {filePath: ''})])).toEqual([
    expect.objectContaining({uri: address('/plan.pdf'), desc: undefined}),
    expect.objectContaining({uri: address('/a.JPG'), desc: 'Uploaded by Li on 2026-05-06'}),
    expect.objectContaining({uri: address('/b.png'), desc: 'Front'}),
  ]);
});

test('a preview alone is no picture', () => {
  const pictures = {imageBig: '', imageSmall: '/small.png', imageBigC: 'http://b.test/big.png'};
  expect(imageABCToImageModels(pictures).map(({uri}) => uri)).toEqual(['http://b.test/big.png']);
});
