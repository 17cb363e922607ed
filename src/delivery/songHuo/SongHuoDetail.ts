import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import type {BaseInfoItem, ImageModel} from '@/documents/details/GenericDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {accessoriesToImageModels, imageBigImageSmallToImageModel} from '@/documents/details/ImageModelUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import {linkManText} from '@/documents/details/rows/TLGenericDetailBaseInfo';
import {TLThemeManager} from '@/ui/theme/TLThemeManager';
import {deliveryBadges, getRouteText} from './deliveryTexts';
import type {SongHuoDanModel} from './SongHuoDanModel';

const {Accessories, BaseInfo, TitleDesc} = GenericDetailItemUtils;
const text = textsBelow('business:song_huo');

export class SongHuoDetail extends DocumentDetail<SongHuoDanModel> {
  protected override readonly endPoint = ServerEndpoints.SongHuoDanDetail;

  protected override getSections(delivery: SongHuoDanModel) {
    const {currentDeliveryProjectTotalQuantity: total, signHand} = delivery;
    return [
      cardSection([getHeader(delivery)]),
      cardSection([photos(accessoriesToImageModels(delivery.pickImages))], {title: text('pick_info')}),
      cardSection(
        [
          photos([...accessoriesToImageModels(delivery.signImages), ...getSignature(signHand)]),
          TitleDesc(text('sign_description'), delivery.signMark),
          TitleDesc(text('sign_time'), signHand && delivery.signTime),
        ],
        {title: text('sign_info')},
      ),
      cardSection(DocumentItemsDetailUtil.songHuo(delivery.items), {
        title: text('delivery_details'),
        desc: typeof total === 'number' ? `${text('total_quantity')}: ${total}` : undefined,
      }),
      cardSection([
        TitleDesc(text('area'), delivery.areaName),
        TitleDesc(text('logistics_company'), delivery.deliComp),
        TitleDesc(text('logistics_code'), delivery.deliCode, {capability: 'copy'}),
        TitleDesc(text('remark'), delivery.remark),
        TitleDesc(text('summary'), delivery.description),
        TitleDesc(text('contract_code'), delivery.contractCode, {capability: 'copy'}),
      ]),
      cardSection(Accessories([...(delivery.accessories ?? []), ...(delivery.logiImages ?? [])]), {
        title: text('attachments'),
      }),
      historySection(delivery, {
        created: text('create_time'),
        examined: text('audit_time'),
        updated: text('update_time'),
        tallySet: text('tally_set'),
      }),
    ];
  }
}

const photos = (images: ImageModel[]) => ({type: 'images' as const, images});

/** The customer's, which has no smaller preview. */
function getSignature(path?: string) {
  const signature = imageBigImageSmallToImageModel(path, path);
  return signature ? [signature] : [];
}

/** What it is, where it goes, and whom to ask. */
function getHeader(delivery: SongHuoDanModel): BaseInfoItem {
  return BaseInfo(
    delivery.billCode,
    delivery.customerName,
    [
      {
        value: getRouteText(delivery, text('area_unspecified')),
        fontSize: TLThemeManager.theme.fontSizes.md,
        fontWeight: 'bold',
      },
      linkManText(delivery.linkman, delivery.phone),
      {value: delivery.address, capability: 'openInMapApp'},
    ],
    [...deliveryBadges(delivery), {value: delivery.modeName}],
    [
      {title: `${text('delivery_date')}：`, desc: delivery.deliverDate},
      {title: `${text('delivery_person')}：`, desc: delivery.sendId ? delivery.sendName : undefined},
      {title: `${text('business_code')}：`, desc: delivery.businessBillCode},
    ],
  );
}
