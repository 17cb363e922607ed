import {NumberUtils} from '@/core/util/NumberUtils';
import {useLanguage} from '@/i18n/Localization';
import {textsBelow} from '@/i18n/textsBelow';
import {DocumentCard} from '@/documents/cards/DocumentCard';
import {TLGenericListItemTitleDesc} from '@/documents/cards/TLGenericListItemTitleDesc';
import {imageBigImageSmallToImageModel} from '@/documents/details/ImageModelUtils';
import type {DocumentListItemProps} from '@/documents/lists/DocumentListItemProps';
import type {ChanZhiMingXiModel} from './ChanZhiMingXiModel';
import {OutputValueLine} from './OutputValueLine';
import {SongHuoChanZhiMingXiListItem} from './SongHuoChanZhiMingXiListItem';

const text = textsBelow('business:an_zhuang_chan_zhi.fields');

export function AnZhuangChanZhiMingXiListItem(props: DocumentListItemProps<ChanZhiMingXiModel>) {
  return props.item.eventType === 'MANUAL_ASSIGN' ? (
    <SongHuoChanZhiMingXiListItem {...props} />
  ) : (
    <ShareOfOrder {...props} />
  );
}

/** Earned by a share of what the order costs. */
function ShareOfOrder(props: DocumentListItemProps<ChanZhiMingXiModel>) {
  useLanguage();
  const {item: row} = props;
  const {cost, setupOutputValue, percent, imageSmall} = row;
  const content = {
    code: row.businessBillCode,
    heading: row.estName,
    rows: [
      {title: `${text('installation_staff')}：`, desc: row.setupStafferName},
      {title: `${text('completion_date')}：`, desc: row.completedDate},
      {title: `${text('content')}：`, desc: row.description},
    ],
    image: imageBigImageSmallToImageModel(imageSmall, imageSmall),
  };
  const title = `${text('output_ratio')}：`;
  return (
    <DocumentCard itemProps={props} content={content}>
      {cost && setupOutputValue && percent ? (
        <OutputValueLine
          title={title}
          value={row.outputValue}
          factors={[cost, setupOutputValue, NumberUtils.toPercentageString(percent, 2)]}
          help={{title: text('help.title'), text: text('help.output_ratio_desc')}}
        />
      ) : (
        <TLGenericListItemTitleDesc title={title} />
      )}
    </DocumentCard>
  );
}
