import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import type {ChanZhiMingXiModel} from './ChanZhiMingXiModel';

const text = textsBelow('business:an_zhuang_chan_zhi.fields');

/** How work reads, whatever its trade, that an output record has credited by hand. */
export const getManualOutputContent = (row: ChanZhiMingXiModel) => ({
  code: row.billCode,
  rows: [
    {
      title: `${text('output_person')}：`,
      desc: DocumentContentUtils.nameWithDate(row.outDate, row.stafferName),
    },
    {title: `${text('customer')}：`, desc: StringUtils.join(' / ', row.customerName, row.businessBillCode)},
    {title: `${text('output_type')}：`, desc: row.ovType},
    {title: `${text('output_project')}：`, desc: row.ovStandard},
    {title: `${text('remarks')}：`, desc: row.mark},
    {
      title: `${text('output_value')}：`,
      desc: row.outputValue || 0,
      descColor: colorSchemeToColor('primary', 500),
    },
  ],
});

export const SongHuoChanZhiMingXiListItem = createDocumentCard(getManualOutputContent);
