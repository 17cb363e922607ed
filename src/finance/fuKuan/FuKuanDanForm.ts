import {textsBelow} from '@/i18n/textsBelow';
import {
  billAccount,
  billDate,
  billDepartment,
  billNumber,
  billTallySetUnlessGiven,
} from '@/forms/fields/billFields';
import {person, typed} from '@/forms/fields/commonFields';
import {fact, hidden, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {FormFieldFuKuanItems} from './FormFieldFuKuanItems';
import type {PaymentFormValues} from './fuKuanDanValues';

const text = textsBelow('business:fu_kuan_dan_form');

/** Creates and edits a payment, to a supplier or an outsourcing supplier. */
export class FuKuanDanForm extends Form<PaymentFormValues> {
  constructor(
    values?: PaymentFormValues,
    private readonly canInputBillCode = false,
  ) {
    super(values);
  }

  override getFields() {
    const {billCode, tallySetId, payType} = this.initialValues;
    const isOutsourcing = payType === 'COOPER';
    return sections(
      [
        ...hidden('id', 'payType', 'receiverId', 'currentAccessories'),
        ...billNumber(text('fu_kuan_dan_hao'), billCode, this.canInputBillCode),
        fact(text('shou_kuan_dan_wei'), 'receiverName'),
      ],
      [
        billDate(text('fu_kuan_ri_qi'), 'payDate'),
        billAccount(text('fu_kuan_zhang_hu'), 'accountId', tallySetId, {required: true}),
      ],
      [
        new FormFieldFuKuanItems({
          fieldName: 'items',
          title: isOutsourcing ? text('wai_xie_fu_kuan_ming_xi') : text('cai_gou_fu_kuan_ming_xi'),
          required: true,
        }),
      ],
      [
        new FormFieldImagePicker({
          fieldName: 'accessories',
          title: text('fu_kuan_ping_zheng'),
          canInputRemark: true,
        }),
      ],
      [
        billDepartment(text('bu_men'), {required: true}),
        person(text('jing_ban_ren'), 'managerId', {required: true}),
        typed(text('zhai_yao'), 'description'),
        typed(text('bei_zhu'), 'remark'),
        typed(isOutsourcing ? text('wai_xie_shang_zhang_hu') : text('gong_ying_shang_zhang_hu'), 'estaBa'),
      ],
      billTallySetUnlessGiven(text('kai_dan_zhang_tao'), tallySetId),
    );
  }
}
