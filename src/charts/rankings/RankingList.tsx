import type {Params} from '@/core/net/SimpleHTTPService';
import {StringUtils} from '@/core/util/StringUtils';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {ListDays} from '@/documents/filters/ListDays';
import {DocumentList} from '@/documents/lists/DocumentList';
import type {DocumentListItemProps} from '@/documents/lists/DocumentListItemProps';
import type {Form} from '@/forms/Form';
import {DatedFilterForm} from '../chartParams';
import {DEFAULT_HOME_CHART_DATE_FLAG, DEFAULT_HOME_CHART_DATE_FLAGS} from '../HomeChartDateFlags';
import {TLRankListItem} from './TLRankListItem';

/** A row of any ranking. The server names the rest after what is ranked. */
export type RankRow = {id?: number | string | null; rankNumber?: number | null};

/** Who or what has a place, and with how much. */
export type Place = {title?: string; value?: number | null};

export type RankedRow<Row extends RankRow> = Row & {place: Place; valueText?: string};

/** A whole ranking (排行榜). What its rows say, and what a press on one opens, holds for the chart on the home screen too. */
export abstract class RankingList<Row extends RankRow = RankRow> extends DocumentList<RankedRow<Row>> {
  override readonly documentListItemStyle = 'normal';
  override card = RankingListItem;
  override days = new ListDays({
    title: t('business:date.label'),
    flags: DEFAULT_HOME_CHART_DATE_FLAGS,
    preset: DEFAULT_HOME_CHART_DATE_FLAG,
  });
  override filterForm = (): Form => new DatedFilterForm(t('business:date.label'));

  constructor(
    documentUniqueID: string,
    override readonly documentName: string,
    defaultParams?: Params,
  ) {
    super(documentUniqueID, {originType: 'HOME', ...defaultParams});
  }

  protected abstract toPlace(row: Row): Place;

  protected toValueText(value?: number | null) {
    return StringUtils.shortAmount(value);
  }

  /** Several may share a rank, and not all that are ranked have ids. */
  override createDocumentKey(row: Row) {
    const {id, rankNumber} = row;
    return [rankNumber || 0, id || this.toPlace(row).title || 0, this.documentUniqueID].join('_');
  }

  override listDataToDocuments(rows: Row[]): DocumentRecord<RankedRow<Row>>[] {
    return super.listDataToDocuments(
      rows.map((row) => {
        const place = this.toPlace(row);
        return {...row, place, valueText: this.toValueText(place.value)};
      }),
    );
  }
}

export function RankingListItem({item, pressable, onPress}: DocumentListItemProps<RankedRow<RankRow>>) {
  const {place, rankNumber, valueText} = item;
  return (
    <TLRankListItem
      rank={rankNumber}
      title={place.title}
      desc={valueText}
      onPress={pressable ? onPress : undefined}
    />
  );
}
