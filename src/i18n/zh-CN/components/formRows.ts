import type {formRowTextsEnUS} from '../../en-US/components/formRows';
import type {Translation} from '../../TextKey';

/** Rows and buttons of forms, and what people, materials and labels are picked from. */
export const formRowTextsZhCN: Translation<typeof formRowTextsEnUS> = {
  'form_view.item_specification.width': '宽',
  'form_view.item_specification.height': '高',
  'form_view.base.heading_switch.none': '无',
  'form_view.text_input_area.placeholder': '请输入',
  'form_view.image_add_button.camera': '拍照',
  'form_view.image_add_button.album': '相册',
  'form_view.customer_label.please_select': '请选择',
  'form_view.customer_bank.please_edit': '请编辑',
  'form_view.contact_picker.please_input': '请输入',
  'form_view.item_staffer.placeholder': '请选择',
  'form_view.requirer.please_select': '请选择',
  'form_view.date_item.please_select': '请选择',
  'form_view.date_item.none': '无',
  'form_view.date_item.completion_time': '完成时间：',
  'form_view.wai_xie_shou_huo_items.title': '外协收货明细',
  'form_view.wai_xie_shou_huo_items.content': '内容',
  'form_view.wai_xie_shou_huo_items.material': '材质',
  'form_view.wai_xie_shou_huo_items.specification': '规格',
  'form_view.wai_xie_shou_huo_items.make_requirement': '制作要求',
  'form_view.wai_xie_shou_huo_items.outsource_amount': '外协数量',
  'form_view.wai_xie_shou_huo_items.current_receipt': '本次收货',
  'form_view.number_range.min_amount': '最小值',
  'form_view.number_range.max_amount': '最大值',
  'form_view.inner_busi.none': '无',
  'form_view.song_huo_items.title': '送货明细',
  'form_view.song_huo_items.no_delivery': '暂不送货',
  'form_view.song_huo_items.content': '内容',
  'form_view.song_huo_items.material': '材质',
  'form_view.song_huo_items.specification': '规格',
  'form_view.song_huo_items.make_requirement': '制作要求',
  'form_view.song_huo_items.order_quantity': '订单数量',
  'form_view.song_huo_items.current_delivery': '本次送货',
  'form_view.please_input': '请输入',
  'form_view.not_editable': '不允许编辑',
  'form_view.scan_qr_code': '识别二维码内容',
  'form_view.no_heading': '无标题',

  'form.empty_value': '无',

  'form_item_list_item_heading.none': '无',

  'form_item_list_item_images.no_images': '无',

  'form_view_item_images.no_images': '没有图片',

  'form_view_item_address.placeholder': '请输入',
  'form_view_item_address.address_picker_title': '地址',

  'form_view_item_staffer_and_ratio.please_select': '请选择',

  'form_picker.please_select': '请选择',
  'form_picker.not_editable': '不允许编辑',
  'form_picker.manual_input': '手工输入',
  'form_picker.material': '材质',

  'time_interval.start_time': '开始时间',
  'time_interval.end_time': '结束时间',

  'form_view_submit_button.submit': '提交',

  'form_view_submit_button_filter.reset': '重置',
  'form_view_submit_button_filter.submit': '确定',

  'bottom_toolbar.selected': '已选择：',
  'bottom_toolbar.confirm': '确定',
  'bottom_toolbar.skip': '跳过',

  'customer_labels.group_name': '{{groupName}}',

  'staffer_picker.anonymous': '佚名',
  'staffer_picker.back_to_previous': '返回上一级',
  'staffer_picker.history.expand': '展开历史记录',
  'staffer_picker.history.collapse': '收起历史记录',
  'staffer_picker.search.placeholder': '搜索',

  'product_picker.search_placeholder': '搜索',
  'product_picker.stock_filter': '只显示有库存的材料',

  'picker_view.price_handbook.no_mark': '无',

  'picker_view_item_product.inventory': '库存：{{amount}}',
};
