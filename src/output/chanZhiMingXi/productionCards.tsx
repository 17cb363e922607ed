import {DateUtils} from '@/core/dates/DateUtils';
import {StringUtils} from '@/core/util/StringUtils';
import {useLanguage} from '@/i18n/Localization';
import {textsBelow} from '@/i18n/textsBelow';
import {DocumentCard} from '@/documents/cards/DocumentCard';
import {imageBigImageSmallToImageModel} from '@/documents/details/ImageModelUtils';
import type {DocumentListItemProps} from '@/documents/lists/DocumentListItemProps';
import type {ChanZhiMingXiModel} from './ChanZhiMingXiModel';
import {OutputValueLine, type OutputValue} from './OutputValueLine';

const text = textsBelow('components:shengchan_chanzhi_mingxi_item');
const pieceText = textsBelow('components:sheng_chan_chan_zhi_ming_xi_item_sl_jj');

/** Work in production reads the same however it is paid; what it earns comes about in different ways. */
const productionCard = (getOutput: (row: ChanZhiMingXiModel) => OutputValue) =>
  function ProductionCard(props: DocumentListItemProps<ChanZhiMingXiModel>) {
    useLanguage();
    const {item: row} = props;
    const hours = DateUtils.getTakeTime(row.distTime, row.makeDate);
    const content = {
      code: row.billCode,
      heading: row.makeTypeName,
      rows: [
        Boolean(row.makeDate) && {title: text('completion_date'), desc: row.makeDate},
        Boolean(row.distTime) && {title: text('receive_time'), desc: row.distTime},
        {title: text('output_value_person'), desc: row.makerName},
        {title: text('content'), desc: row.content},
        {title: text('material'), desc: StringUtils.join(' / ', row.proName, row.specification)},
        {title: text('requirement'), desc: row.makeRequire},
        {title: text('process'), desc: StringUtils.join(' / ', row.processName, row.wcName)},
      ],
      image: imageBigImageSmallToImageModel(row.imageBig || row.imageSmall, row.imageSmall || row.imageBig),
    };
    return (
      <DocumentCard itemProps={props} content={content}>
        <OutputValueLine {...getOutput(row)} note={hours && text('work_hours') + hours} />
      </DocumentCard>
    );
  };

/** Earned by a share of what the work costs. */
export const ShengChanChanZhiMingXiListItem = productionCard((row) => ({
  title: text('output_value_title'),
  value: row.outputValue,
  factors: [
    row.innerTsId ? row.innerCost : row.cost,
    row.times,
    row.makePercent,
    row.procPerc,
    `${row.percent ?? 0}%`,
  ],
  help: {title: text('help_title'), text: text('help_content')},
}));

/** Earned by the piece. */
export const ShengChanChanZhiMingXiListItemSLJJ = productionCard((row) => ({
  title: pieceText('piecework_output_value'),
  value: row.outputValue,
  factors: [row.amount, row.price, row.times],
  help: {title: pieceText('help'), text: pieceText('piecework_formula')},
}));
