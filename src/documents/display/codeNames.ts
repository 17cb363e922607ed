import {type StatusKey, statusText} from './statusText';

type Names = Readonly<Record<string, StatusKey>>;

/** The name of a code; one that isn't listed has none. */
const name = (names: Names) => (code?: string | null) => {
  const key = names[code ?? ''];
  return key && statusText(key);
};

/** A code that isn't listed shows as it is: companies add their own. */
export const nameOrCode = (names: Names) => (code?: string | null) =>
  name(names)(code) ?? (code || undefined);

const priceTypeName = nameOrCode({
  AMOUNT: 'price_type.product',
  AREA: 'price_type.area',
  LENG_M: 'price_type.length_long',
  LENG_W: 'price_type.length_width',
  LENG_H: 'price_type.length_height',
  LENG_C: 'price_type.perimeter',
});

export const codeNames = {
  getPriceTypeName: (code?: string | null) => priceTypeName(code) ?? statusText('price_type.unknown'),
  getLadiTypeName: nameOrCode({
    SH: 'delivery_type.delivery',
    ZT: 'delivery_type.self_pickup',
    AZ: 'delivery_type.installation',
    KD: 'delivery_type.express',
    WL: 'delivery_type.logistics',
    7: 'delivery_type.jitu',
    JD: 'delivery_type.jd',
  }),
  getAdjustTypeName: nameOrCode({
    COLLECT_ADD: 'adjust_type.collect_add',
    COLLECT_ABATE: 'adjust_type.collect_abate',
    BUSI: 'adjust_type.business',
    PAY_ADD: 'adjust_type.pay_add',
    PAY_ABATE: 'adjust_type.pay_abate',
    PUR_BACK_ADD: 'adjust_type.pur_back_add',
    PUR_BACK_ABATE: 'adjust_type.pur_back_abate',
    PURC: 'adjust_type.purchase',
    COO_ADD: 'adjust_type.coop_add',
    COO_ABATE: 'adjust_type.coop_abate',
    COOP: 'adjust_type.outsourcing',
  }),
  getRelTypeName: name({
    BUSINESS_BILL: 'rel_type.business_bill',
    COOPER_BILL: 'rel_type.cooper_bill',
    PURCHASE_BILL: 'rel_type.purchase_bill',
  }),
  getDesignTypeName: nameOrCode({SELF: 'design_type.company', CLIENT: 'design_type.client'}),
  getPayTypeName: name({COOPER: 'payment_type.outsourcing', PURCHASE: 'payment_type.purchase'}),
  getKaiPiaoBillTypeName: name({BUSI: 'invoice_type.business', OTHE: 'invoice_type.other'}),
};
