import type {stockQueryTextsEnUS} from '../../en-US/business/stockQuery';
import type {Translation} from '../../TextKey';

/** The stock query, its lists of low and high stock, the warehouse drop-down, and one material line of a form. */
export const stockQueryTextsZhCN: Translation<typeof stockQueryTextsEnUS> = {
  'ku_cun_cha_xun.name': '库存查询',
  'ku_cun_cha_xun.search_placeholder': '材料编号/名称',
  'ku_cun_cha_xun.filter.all_stock': '全部库存',
  'ku_cun_cha_xun.filter.cost': '成本',
  'ku_cun_cha_xun.filter.hide_cost': '隐藏成本',
  'ku_cun_cha_xun.filter.material_category': '材料分类',
  'ku_cun_cha_xun.filter.merge_warehouse': '合并仓库',
  'ku_cun_cha_xun.filter.quantity': '库存数量',
  'ku_cun_cha_xun.filter.separate_warehouse': '区分仓库',
  'ku_cun_cha_xun.filter.show_cost': '显示成本',
  'ku_cun_cha_xun.filter.stock_type': '库存类型',
  'ku_cun_cha_xun.filter.storehouse': '仓库',
  'ku_cun_cha_xun.sort.default': '默认',
  'ku_cun_cha_xun.sort.material_code': '材料编号',
  'ku_cun_cha_xun.sort.material_name_spec': '材料名称',
  'ku_cun_cha_xun.sort.stock_quantity': '库存数量',
  'ku_cun_cha_xun.summary.material_count': '材料数',
  'ku_cun_cha_xun.summary.quantity_total': '总数量',
  'ku_cun_cha_xun.summary.sub_quantity_total': '辅助总数量',
  'ku_cun_cha_xun.summary.total_amount': '总金额',

  'stock_type.lower_min': '低于安全库存',
  'stock_type.upper_max': '高于最高库存',
  'stock_type.upper_zero': '库存大于0',

  'product_item_form.amount': '数量',
  'product_item_form.mark': '备注',
  'product_item_form.product_code': '材料编号',
  'product_item_form.product_name': '材料名称',
  'product_item_form.remaining_stock': '剩余库存：{{amount}}',
  'product_item_form.unit': '单位',
  'product_item_form.unit_price': '单价',

  'dropdown_menu.storehouse.title': '仓库',
  'dropdown_menu.storehouse.unlimited': '不限',
};
