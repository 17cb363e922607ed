import type {stockAndPurchaseCardTextsEnUS} from '../../en-US/components/stockAndPurchaseCards';
import type {Translation} from '../../TextKey';

/** Cards of stock counts, stock-out orders, stock, purchase orders and purchase returns. */
export const stockAndPurchaseCardTextsZhCN: Translation<typeof stockAndPurchaseCardTextsEnUS> = {
  'pan_dian_item.check_date': '盘点日期：',
  'pan_dian_item.warehouse': '仓库：',
  'pan_dian_item.manager': '经办人：',
  'pan_dian_item.remark': '备注：',
  'pan_dian_item.completed': '已完成',

  'document_chu_ku_item.out_date': '出库日期：',
  'document_chu_ku_item.warehouse': '仓库：',
  'document_chu_ku_item.out_type': '出库类型：',
  'document_chu_ku_item.business_bill_code': '业务单号：',
  'document_chu_ku_item.amount': '金额：',

  'ku_cun_item.amount': '数量',
  'ku_cun_item.unit_price': '单价',
  'ku_cun_item.total_amount': '金额',
  'ku_cun_item.material_category': '材料分类',
  'ku_cun_item.control_index': '控制指标',
  'ku_cun_item.safety_stock': '安全库存',
  'ku_cun_item.max_stock': '最高库存',
  'ku_cun_item.no_safety_stock': '无安全库存',
  'ku_cun_item.no_max_stock': '无最高库存',

  'purchase_return_item.purchase_date': '采购日期：',
  'purchase_return_item.return_date': '退货日期：',
  'purchase_return_item.summary': '摘要：',
  'purchase_return_item.contract_number': '合同号：',
  'purchase_return_item.amount': '金额：',
  'purchase_return_item.adjustment': '调账：',
  'purchase_return_item.debt': '欠款：',
};
