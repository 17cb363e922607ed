import {memo, type ReactNode} from 'react';
import {SectionList} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {TLDefaultListFooter} from '@/ui/lists/TLDefaultListFooter';
import {TLRefreshControl} from '@/ui/lists/TLRefreshControl';
import type {DetailItemOf, GenericDetail, GenericDetailItem, GenericDetailSection} from './GenericDetail';
import {TLGenericDetailAccessories} from './rows/TLGenericDetailAccessories';
import {TLGenericDetailAmount} from './rows/TLGenericDetailAmount';
import {TLGenericDetailBaseInfo} from './rows/TLGenericDetailBaseInfo';
import {TLGenericDetailDate} from './rows/TLGenericDetailDate';
import {TLGenericDetailImages} from './rows/TLGenericDetailImages';
import {TLGenericDetailPhotos} from './rows/TLGenericDetailPhotos';
import {TLGenericDetailProjectDetail} from './rows/TLGenericDetailProjectDetail';
import {TLGenericDetailSectionFooterDefault} from './rows/TLGenericDetailSectionFooterDefault';
import {TLGenericDetailSectionHeaderDefault} from './rows/TLGenericDetailSectionHeaderDefault';
import {TLGenericDetailSectionHeaderTitleDesc} from './rows/TLGenericDetailSectionHeaderTitleDesc';
import {TLGenericDetailSetupPerson} from './rows/TLGenericDetailSetupPerson';
import {TLGenericDetailTags} from './rows/TLGenericDetailTags';
import {TLGenericDetailTitleDesc} from './rows/TLGenericDetailTitleDesc';

/** `paddingTop` keeps the texts of a card apart; the other rows have their own distances. */
const renderers: {
  [Type in GenericDetailItem['type']]: (item: DetailItemOf<Type>, paddingTop: number) => ReactNode;
} = {
  BaseInfo: (item) => <TLGenericDetailBaseInfo {...item} />,
  TitleDesc: (item, paddingTop) => <TLGenericDetailTitleDesc {...item} paddingTop={paddingTop} />,
  Date: (item, paddingTop) => <TLGenericDetailDate {...item} paddingTop={paddingTop} />,
  Accessories: (item) => <TLGenericDetailAccessories {...item} />,
  Amount: (item, paddingTop) => <TLGenericDetailAmount {...item} paddingTop={paddingTop} />,
  Photos: (item) => <TLGenericDetailPhotos {...item} />,
  ProjectDetail: (item) => <TLGenericDetailProjectDetail {...item} />,
  Tags: (item) => <TLGenericDetailTags data={item} />,
  setupPerson: (item, paddingTop) => <TLGenericDetailSetupPerson {...item} paddingTop={paddingTop} />,
  images: (item, paddingTop) => <TLGenericDetailImages {...item} paddingTop={paddingTop} />,
};

/** Drawn again only when its own data have changed: pictures and unfolded lines stay as they are. */
const Row = memo(function Row({item, paddingTop}: {item: GenericDetailItem; paddingTop: number}) {
  const render = renderers[item.type] as (item: GenericDetailItem, paddingTop: number) => ReactNode;
  return render(item, paddingTop);
});

function renderHeader({header}: GenericDetailSection) {
  if (header?.type === 'default') return <TLGenericDetailSectionHeaderDefault />;
  if (header?.type === 'titleDesc') return <TLGenericDetailSectionHeaderTitleDesc {...header} />;
  return null;
}

/** Rows, headers and footers. An order may have sixty pictures: those further down are drawn after the first screen. */
const ENTRIES_ON_A_SCREEN = 15;

type GenericDetailViewProps = {data: GenericDetail; onRefresh: () => void};

/** Shows any document as cards of rows. */
export function GenericDetailView({data: {sections}, onRefresh}: GenericDetailViewProps) {
  return (
    <SectionList
      sections={sections}
      keyExtractor={(_, index) => `${index}`}
      renderItem={({item, index}) => <Row item={item} paddingTop={index === 0 ? 0 : DEFAULT_MARGIN} />}
      renderSectionHeader={({section}) => renderHeader(section)}
      renderSectionFooter={({section}) => (section.footer ? <TLGenericDetailSectionFooterDefault /> : null)}
      stickySectionHeadersEnabled={false}
      initialNumToRender={ENTRIES_ON_A_SCREEN}
      ListFooterComponent={TLDefaultListFooter}
      refreshControl={<TLRefreshControl onRefresh={onRefresh} />}
    />
  );
}
