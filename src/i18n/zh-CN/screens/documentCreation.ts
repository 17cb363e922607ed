import type {documentCreationTextsEnUS} from '../../en-US/screens/documentCreation';
import type {Translation} from '../../TextKey';

/**
 * The screens that create a document or a line of one, step by step.
 *
 * The step that a user taps is found by its label, so the labels of one wizard must differ from each other. The first
 * seven texts make titles: the prefix stands directly before the name.
 */
export const documentCreationTextsZhCN: Translation<typeof documentCreationTextsEnUS> = {
  'create_document.title_prefix': '新增',
  'create_document.ru_ku_dan.title': '入库单',
  'create_document.ling_liao_dan.title': '领料单',
  'create_document.fei_yong_dan.title': '费用单',
  'create_document.chu_ku_dan.title': '出库单',
  'create_document.chan_zhi_dan.title': '产值单',
  'create_document.diao_bo_dan.title': '调拨单',
  'create_document.quote_sheet.title': '新增报价单',
  'create_document.diao_bo_dan.steps.from_storehouse': '调出仓库',
  'create_document.diao_bo_dan.steps.to_storehouse': '调入仓库',
  'create_document.diao_bo_dan.steps.confirm_info': '确认信息',

  'create_ye_wu_dan.title': '新增业务单',
  'create_ye_wu_dan.steps.select_customer': '选择客户',
  'create_ye_wu_dan.steps.confirm_info': '确认信息',

  'create_caigou_tuihuo_dan.title_buy': '新增采购单',
  'create_caigou_tuihuo_dan.title_return': '新增采购退货单',
  'create_caigou_tuihuo_dan.steps.select_provider': '选择供应商',
  'create_caigou_tuihuo_dan.steps.confirm_info': '确认信息',

  'create.song_huo_dan.title': '新增送货单',
  'create.song_huo_dan.steps.select_business': '选择业务单',
  'create.song_huo_dan.steps.confirm_info': '确认信息',
  'create.song_huo_dan.errors.no_delivery_items': '业务单{{billCode}}没有需要送货的项目了',

  'create_an_zhuang_dan.title': '新增安装单',
  'create_an_zhuang_dan.steps.select_business': '选择业务单',
  'create_an_zhuang_dan.steps.confirm_info': '确认信息',
  'create_an_zhuang_dan.errors.no_installation_items': '业务单{{billCode}}没有需要安装的项目了',

  'create.wai_xie_dan.title': '新增外协单',
  'create.wai_xie_dan.steps.get_business_data': '读取业务单',
  'create.wai_xie_dan.steps.select_business': '选择业务单',
  'create.wai_xie_dan.steps.select_partner': '选择外协商',
  'create.wai_xie_dan.steps.confirm_info': '确认信息',

  'create_wai_xie_shou_huo_dan.title': '新增外协收货单',
  'create_wai_xie_shou_huo_dan.steps.select_wai_xie_dan': '选择外协单',
  'create_wai_xie_shou_huo_dan.steps.confirm_info': '确认信息',
  'create_wai_xie_shou_huo_dan.errors.already_received': '外协单{{billCode}}已完成收货',

  'create.shou_kuan_dan.title': '新增收款单',
  'create.shou_kuan_dan.steps.payer': '付款单位',
  'create.shou_kuan_dan.steps.select_business_order': '选择业务单',
  'create.shou_kuan_dan.steps.confirm_info': '确认信息',

  'kai_piao_dan.title': '新增开票单',
  'kai_piao_dan.steps.register_type': '登记类型',
  'kai_piao_dan.steps.customer': '客户',
  'kai_piao_dan.steps.business_order': '业务单',
  'kai_piao_dan.steps.invoice_amount': '开票金额',
  'kai_piao_dan.steps.confirm_info': '确认信息',
  'kai_piao_dan.amount.title': '开票金额',

  'create_tiaozhangdan.title': '新增调账单',
  'create_tiaozhangdan.steps.select_type': '选择调账类型',
  'create_tiaozhangdan.steps.select_unit': '选择调账单位',
  'create_tiaozhangdan.steps.select_document': '选择单据',
  'create_tiaozhangdan.steps.confirm_info': '确认信息',

  'create.qi_ta_shou_ru_dan.title': '新增其他收入单',
  'create.qi_ta_shou_ru_dan.payment_amount': '收款金额',
  'create.qi_ta_shou_ru_dan.steps.income_type': '收入类型',
  'create.qi_ta_shou_ru_dan.steps.payment_amount': '收款金额',
  'create.qi_ta_shou_ru_dan.steps.confirm_info': '确认信息',

  'create.zi_jin_jie_chu_jie_ru_dan.title_out': '新增资金借出单',
  'create.zi_jin_jie_chu_jie_ru_dan.title_in': '新增资金借入单',

  'create_transfer_withdrawal.title': '新增转账取款单',
  'create_transfer_withdrawal.steps.get_tally_set': '读取账套',
  'create_transfer_withdrawal.steps.withdrawal_account': '取出账户',
  'create_transfer_withdrawal.steps.deposit_account': '存入账户',
  'create_transfer_withdrawal.steps.confirm_info': '确认信息',

  'create.pandian.title': '盘点单',

  'ku_cun_chu_ku.title': '出库',
  'ku_cun_chu_ku.steps.chu_ku_ming_xi': '出库明细',
  'ku_cun_chu_ku.steps.chu_ku_cang_ku': '出库仓库',
  'ku_cun_chu_ku.steps.que_ren_xin_xi': '确认信息',

  'create.product_item.steps.select_storehouse': '选择仓库',
  'create.product_item.steps.select_material': '选择材料',
  'create.product_item.steps.confirm_info': '{{title}}',

  'ye_wu_dan_item.steps.make_type': '项目类型',
  'ye_wu_dan_item.steps.transaction_history': '交易历史',
  'ye_wu_dan_item.steps.standard_price': '标准价格',
  'ye_wu_dan_item.steps.customer_price': '客户价格',
  'ye_wu_dan_item.steps.pricing_type': '计价类型',
  'ye_wu_dan_item.steps.specification': '规格',
  'ye_wu_dan_item.steps.amount_and_price': '数量和价格',
  'ye_wu_dan_item.steps.confirm_info': '确认信息',
  'ye_wu_dan_item.no_standard_price_book': '没有找到标准价格手册',

  'create_waixiedan_item.title': '外协明细',
  'create_waixiedan_item.steps.project_type': '项目类型',
  'create_waixiedan_item.steps.transaction_history': '交易历史',
  'create_waixiedan_item.steps.standard_price': '标准价格',
  'create_waixiedan_item.steps.outsourcing_price': '外协价格',
  'create_waixiedan_item.steps.pricing_type': '计价类型',
  'create_waixiedan_item.steps.specification': '规格',
  'create_waixiedan_item.steps.quantity_and_price': '数量和价格',
  'create_waixiedan_item.steps.confirm_info': '确认信息',

  'create_fei_yong_dan_item.title': '费用明细',
  'create_fei_yong_dan_item.steps.fee_type': '费用类型',
  'create_fei_yong_dan_item.steps.confirm_info': '确认信息',

  'create_chan_zhi_dan_item.title': '产值项目',
  'create_chan_zhi_dan_item.steps.staffer': '产值人员',
  'create_chan_zhi_dan_item.steps.type': '产值类型',
  'create_chan_zhi_dan_item.steps.project': '产值项目',
  'create_chan_zhi_dan_item.steps.confirm': '确认',
};
