import {useTranslation} from '@/i18n/useTranslation';
import {DocumentCard} from '@/documents/cards/DocumentCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {DocumentListItemProps} from '@/documents/lists/DocumentListItemProps';
import {ProcessTable} from './ProcessTable';
import type {ShengChanRenYuanZhiXingModel} from './ShengChanRenYuanZhiXingModel';

const badges = {
  Y: ['accepting_orders', 'success'],
  N: ['stopped_accepting', 'muted'],
  F: ['idle', 'primary'],
} as const;

/** A staffer with their processes. */
export function ShengChanRenYuanZhiXingListItem(props: DocumentListItemProps<ShengChanRenYuanZhiXingModel>) {
  const {stafferName, possie, departmentName, procStat, procItem} = props.item;
  const {t} = useTranslation('components');
  const [status, colorScheme] = (procStat && badges[procStat]) || [];
  return (
    <DocumentCard
      itemProps={props}
      content={{
        heading:
          DocumentContentUtils.nameWithPosition(stafferName, possie) ??
          t('sheng_chan_ren_yuan_zhi_xing_item.no_info'),
        rows: [{title: t('sheng_chan_ren_yuan_zhi_xing_item.department'), desc: departmentName}],
        badges: status && [{value: t(`sheng_chan_ren_yuan_zhi_xing_item.status.${status}`), colorScheme}],
      }}
    >
      {procItem?.length ? <ProcessTable staffer={props.item} processes={procItem} /> : null}
    </DocumentCard>
  );
}
