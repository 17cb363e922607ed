import {toText} from '@/core/util/recordValues';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {ChanZhiDanModel} from './ChanZhiDanModel';

const text = textsBelow('components:document_list.output_value');

export const ChanZhiListItem = createDocumentCard<ChanZhiDanModel>((bill) => ({
  code: bill.billCode,
  rows: [
    {title: text('date'), desc: bill.outDate},
    {title: text('department'), desc: bill.departmentName},
    {title: text('output_staff'), desc: getStaff(bill)},
  ],
  amounts: [{title: text('amount'), desc: toText(bill.cost ?? 0)}],
  badges: [DocumentContentUtils.createExaminedBadge(bill.examined)],
}));

/** Lists tell the names. Once a record has been read whole, its items know better. */
const getStaff = ({items, outputStaffer}: ChanZhiDanModel) =>
  items ? [...new Set(items.map(({stafferName}) => stafferName))].join(',') : outputStaffer;
