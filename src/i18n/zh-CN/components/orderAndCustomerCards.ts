import type {orderAndCustomerCardTextsEnUS} from '../../en-US/components/orderAndCustomerCards';
import type {Translation} from '../../TextKey';

/**
 * Cards of business orders and their items, of prices and of customers.
 *
 * `yewu_item_simple.debt` follows the amount on its line, hence the blank.
 */
export const orderAndCustomerCardTextsZhCN: Translation<typeof orderAndCustomerCardTextsEnUS> = {
  'yewu_item_simple.amount': '金额：{{amount}}',
  'yewu_item_simple.debt': ' 欠款：{{amount}}',
  'yewu_item_simple.order_date': '订单日期：',
  'yewu_item_simple.summary': '摘要：',

  'ye_wu_item.order_date': '订单日期：',
  'ye_wu_item.delivery_date': '交货日期：',
  'ye_wu_item.summary': '摘要：',
  'ye_wu_item.amount': '金额：',
  'ye_wu_item.debt': '欠款：',

  'business_bill.order_date': '订单日期',
  'business_bill.deliver_date': '交货日期',
  'business_bill.summary': '摘要',
  'business_bill.contact_person': '联系人',
  'business_bill.delivery_area': '配送区域',
  'business_bill.address': '地址',
  'business_bill.pickup_requirements': '提货要求',

  'tl_ye_wu_item_shy.order_date': '订单日期：',
  'tl_ye_wu_item_shy.delivery_date': '交货日期：',
  'tl_ye_wu_item_shy.summary': '摘要：',
  'tl_ye_wu_item_shy.contact': '联系人：',
  'tl_ye_wu_item_shy.delivery_area': '配送区域：',
  'tl_ye_wu_item_shy.address': '地址：',
  'tl_ye_wu_item_shy.pickup_requirements': '提货要求：',

  'business_item.order_date': '订单日期：',
  'business_item.content': '内容：',
  'business_item.material': '材质：',
  'business_item.specification': '规格：',
  'business_item.total_amount': '总数量：',
  'business_item.make_requirements': '制作要求：',

  'price_item.material': '材质：',
  'price_item.specification': '规格：',

  'price_item_jgsc.unit_price': '单价：',

  'customer_item.address': '地址：',
  'customer_item.last_contact': '最近联系：',
  'customer_item.last_transaction': '最近交易：',
  'customer_item.first_transaction': '首次交易：',
  'customer_item.label': '标签：',
  'customer_item.manager': '客户归属人：',
  'customer_item.former_manager': '客户前归属人：',
  'customer_item.status.disabled': '已停用',
};
