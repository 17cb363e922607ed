/** Cards of stock counts, stock-out orders, stock, purchase orders and purchase returns. */
export const stockAndPurchaseCardTextsEnUS = {
  'pan_dian_item.check_date': 'Inventory Date: ',
  'pan_dian_item.warehouse': 'Warehouse: ',
  'pan_dian_item.manager': 'Manager: ',
  'pan_dian_item.remark': 'Remark: ',
  'pan_dian_item.completed': 'Completed',

  'document_chu_ku_item.out_date': 'Out Date: ',
  'document_chu_ku_item.warehouse': 'Warehouse: ',
  'document_chu_ku_item.out_type': 'Out Type: ',
  'document_chu_ku_item.business_bill_code': 'Business Order Number: ',
  'document_chu_ku_item.amount': 'Amount: ',

  'ku_cun_item.amount': 'Quantity',
  'ku_cun_item.unit_price': 'Unit Price',
  'ku_cun_item.total_amount': 'Total Amount',
  'ku_cun_item.material_category': 'Material Category',
  'ku_cun_item.control_index': 'Control Index',
  'ku_cun_item.safety_stock': 'Safety Stock',
  'ku_cun_item.max_stock': 'Max Stock',
  'ku_cun_item.no_safety_stock': 'No Safety Stock',
  'ku_cun_item.no_max_stock': 'No Max Stock',

  'purchase_return_item.purchase_date': 'Purchase Date: ',
  'purchase_return_item.return_date': 'Return Date: ',
  'purchase_return_item.summary': 'Summary: ',
  'purchase_return_item.contract_number': 'Contract Number: ',
  'purchase_return_item.amount': 'Amount: ',
  'purchase_return_item.adjustment': 'Adjustment: ',
  'purchase_return_item.debt': 'Debt: ',
} as const;
