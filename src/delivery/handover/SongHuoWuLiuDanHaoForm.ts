import type {TLImageData} from '@/core/files/TLImageData';
import {accessoriesToImageDatas} from '@/core/files/toImageData';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {textsBelow} from '@/i18n/textsBelow';
import {typed} from '@/forms/fields/commonFields';
import {fact, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {getLogisticsCompany} from '../songHuo/editSongHuoDan';
import type {SongHuoDanModel} from '../songHuo/SongHuoDanModel';

export type LogisticsNumber = Pick<
  SongHuoDanModel,
  'businessBillCode' | 'customerName' | 'deliComp' | 'deliCode'
> & {billCode?: string; accessories?: TLImageData[]};

const text = textsBelow('business:song_huo_wu_liu_dan_hao_form');

/** Which logistics company has the goods, and under which number. */
export class SongHuoWuLiuDanHaoForm extends Form<LogisticsNumber> {
  override submitButtonPosition = 'endOfContent' as const;

  constructor(delivery: SongHuoDanModel, scannedCode?: string) {
    const {businessBillCode, customerName, billCode, deliCode, logiImages} = delivery;
    super({
      businessBillCode,
      customerName,
      billCode,
      deliComp: getLogisticsCompany(delivery),
      deliCode: scannedCode ?? deliCode,
      accessories: accessoriesToImageDatas(logiImages),
    });
  }

  override getFields() {
    return sections(
      [
        fact(text('business_bill_code'), 'businessBillCode'),
        fact(text('customer_name'), 'customerName'),
        fact(text('delivery_bill_code'), 'billCode'),
        typed(text('logistics_company'), 'deliComp'),
        typed(text('logistics_code.title'), 'deliCode', {
          scanner: true,
          scannerTitle: text('logistics_code.scan_title'),
        }),
      ],
      [
        new FormFieldImagePicker({
          title: text('logistics_photo'),
          fieldName: 'accessories',
          // Small print on a waybill stays readable unless the company wants to save space.
          useCompress: SystemConfigService.data?.deliImgZip === 'Y',
        }),
      ],
    );
  }
}
