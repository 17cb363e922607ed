import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import type {ChanZhiMingXiModel} from './ChanZhiMingXiModel';

const text = textsBelow('components:document_list.items.sales_output_detail');

/** Earned by a share of what the order costs. */
export const XiaoShouChanZhiMingXiListItem = createDocumentCard<ChanZhiMingXiModel>((row) => ({
  rows: [
    {title: text('order_date'), desc: row.orderDate},
    {title: text('close_date'), desc: row.closeDate},
    {title: text('customer'), desc: StringUtils.join(' / ', row.estName, row.businessBillCode)},
    {title: text('business_summary'), desc: row.description},
    {title: text('business_manager'), desc: row.businessManagerName},
    {title: text('output_value'), desc: row.outputValue, descColor: colorSchemeToColor('primary', 500)},
  ],
}));
