/**
 * The screens that create a document or a line of one, step by step.
 *
 * The step that a user taps is found by its label, so the labels of one wizard must differ from each other. The first
 * seven texts make titles: the prefix stands directly before the name.
 */
export const documentCreationTextsEnUS = {
  'create_document.title_prefix': 'New ',
  'create_document.ru_ku_dan.title': 'Stock In Order',
  'create_document.ling_liao_dan.title': 'Material Requisition Order',
  'create_document.fei_yong_dan.title': 'Expense Order',
  'create_document.chu_ku_dan.title': 'Stock Out Order',
  'create_document.chan_zhi_dan.title': 'Production Value Order',
  'create_document.diao_bo_dan.title': 'Transfer Order',
  'create_document.quote_sheet.title': 'New Quote Sheet',
  'create_document.diao_bo_dan.steps.from_storehouse': 'From Warehouse',
  'create_document.diao_bo_dan.steps.to_storehouse': 'To Warehouse',
  'create_document.diao_bo_dan.steps.confirm_info': 'Confirm Information',

  'create_ye_wu_dan.title': 'New Business Order',
  'create_ye_wu_dan.steps.select_customer': 'Select Customer',
  'create_ye_wu_dan.steps.confirm_info': 'Confirm Information',

  'create_caigou_tuihuo_dan.title_buy': 'New Purchase Order',
  'create_caigou_tuihuo_dan.title_return': 'New Purchase Return',
  'create_caigou_tuihuo_dan.steps.select_provider': 'Select Provider',
  'create_caigou_tuihuo_dan.steps.confirm_info': 'Confirm Information',

  'create.song_huo_dan.title': 'New Delivery Order',
  'create.song_huo_dan.steps.select_business': 'Select Business Order',
  'create.song_huo_dan.steps.confirm_info': 'Confirm Information',
  'create.song_huo_dan.errors.no_delivery_items': 'Business order {{billCode}} has no items for delivery',

  'create_an_zhuang_dan.title': 'New Installation Order',
  'create_an_zhuang_dan.steps.select_business': 'Select Business Order',
  'create_an_zhuang_dan.steps.confirm_info': 'Confirm Information',
  'create_an_zhuang_dan.errors.no_installation_items': 'Business order {{billCode}} has no items to install',

  'create.wai_xie_dan.title': 'New Outsourcing Order',
  'create.wai_xie_dan.steps.get_business_data': 'Load Business Order',
  'create.wai_xie_dan.steps.select_business': 'Select Business Order for Outsourcing',
  'create.wai_xie_dan.steps.select_partner': 'Select Outsourcing Partner',
  'create.wai_xie_dan.steps.confirm_info': 'Confirm Information',

  'create_wai_xie_shou_huo_dan.title': 'New Outsourcing Receipt',
  'create_wai_xie_shou_huo_dan.steps.select_wai_xie_dan': 'Select Outsourcing Order',
  'create_wai_xie_shou_huo_dan.steps.confirm_info': 'Confirm Information',
  'create_wai_xie_shou_huo_dan.errors.already_received':
    'Outsourcing order {{billCode}} has been fully received',

  'create.shou_kuan_dan.title': 'New Collection Order',
  'create.shou_kuan_dan.steps.payer': 'Payer',
  'create.shou_kuan_dan.steps.select_business_order': 'Select Business Order',
  'create.shou_kuan_dan.steps.confirm_info': 'Confirm Information',

  'kai_piao_dan.title': 'New Invoice',
  'kai_piao_dan.steps.register_type': 'Registration Type',
  'kai_piao_dan.steps.customer': 'Customer',
  'kai_piao_dan.steps.business_order': 'Business Order',
  'kai_piao_dan.steps.invoice_amount': 'Invoice Amount',
  'kai_piao_dan.steps.confirm_info': 'Confirm Information',
  'kai_piao_dan.amount.title': 'Invoice Amount',

  'create_tiaozhangdan.title': 'New Adjustment Bill',
  'create_tiaozhangdan.steps.select_type': 'Select Adjustment Type',
  'create_tiaozhangdan.steps.select_unit': 'Select Adjustment Unit',
  'create_tiaozhangdan.steps.select_document': 'Select Document',
  'create_tiaozhangdan.steps.confirm_info': 'Confirm Information',

  'create.qi_ta_shou_ru_dan.title': 'New Other Income Order',
  'create.qi_ta_shou_ru_dan.payment_amount': 'Payment Amount',
  'create.qi_ta_shou_ru_dan.steps.income_type': 'Income Type',
  'create.qi_ta_shou_ru_dan.steps.payment_amount': 'Payment Amount',
  'create.qi_ta_shou_ru_dan.steps.confirm_info': 'Confirm Information',

  'create.zi_jin_jie_chu_jie_ru_dan.title_out': 'New Fund Lending Order',
  'create.zi_jin_jie_chu_jie_ru_dan.title_in': 'New Fund Borrowing Order',

  'create_transfer_withdrawal.title': 'New Transfer Withdrawal Order',
  'create_transfer_withdrawal.steps.get_tally_set': 'Load Account Set',
  'create_transfer_withdrawal.steps.withdrawal_account': 'Withdrawal Account',
  'create_transfer_withdrawal.steps.deposit_account': 'Deposit Account',
  'create_transfer_withdrawal.steps.confirm_info': 'Confirm Information',

  'create.pandian.title': 'Inventory Check Order',

  'ku_cun_chu_ku.title': 'Stock Out',
  'ku_cun_chu_ku.steps.chu_ku_ming_xi': 'Stock Out Details',
  'ku_cun_chu_ku.steps.chu_ku_cang_ku': 'Stock Out Warehouse',
  'ku_cun_chu_ku.steps.que_ren_xin_xi': 'Confirm Information',

  'create.product_item.steps.select_storehouse': 'Select Warehouse',
  'create.product_item.steps.select_material': 'Select Material',
  'create.product_item.steps.confirm_info': '{{title}}',

  'ye_wu_dan_item.steps.make_type': 'Project Type',
  'ye_wu_dan_item.steps.transaction_history': 'Transaction History',
  'ye_wu_dan_item.steps.standard_price': 'Standard Price',
  'ye_wu_dan_item.steps.customer_price': 'Customer Price',
  'ye_wu_dan_item.steps.pricing_type': 'Pricing Type',
  'ye_wu_dan_item.steps.specification': 'Specification',
  'ye_wu_dan_item.steps.amount_and_price': 'Quantity & Price',
  'ye_wu_dan_item.steps.confirm_info': 'Confirm Info',
  'ye_wu_dan_item.no_standard_price_book': 'No Standard Price Book Found',

  'create_waixiedan_item.title': 'Outsourcing Details',
  'create_waixiedan_item.steps.project_type': 'Project Type',
  'create_waixiedan_item.steps.transaction_history': 'Transaction History',
  'create_waixiedan_item.steps.standard_price': 'Standard Price',
  'create_waixiedan_item.steps.outsourcing_price': 'Outsourcing Price',
  'create_waixiedan_item.steps.pricing_type': 'Pricing Type',
  'create_waixiedan_item.steps.specification': 'Specification',
  'create_waixiedan_item.steps.quantity_and_price': 'Quantity & Price',
  'create_waixiedan_item.steps.confirm_info': 'Confirm Info',

  'create_fei_yong_dan_item.title': 'Fee Details',
  'create_fei_yong_dan_item.steps.fee_type': 'Fee Type',
  'create_fei_yong_dan_item.steps.confirm_info': 'Confirm Information',

  'create_chan_zhi_dan_item.title': 'Production Value Item',
  'create_chan_zhi_dan_item.steps.staffer': 'Staff',
  'create_chan_zhi_dan_item.steps.type': 'Type',
  'create_chan_zhi_dan_item.steps.project': 'Project',
  'create_chan_zhi_dan_item.steps.confirm': 'Confirm',
} as const;
