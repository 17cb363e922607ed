import type {deliveryTextsEnUS} from '../../en-US/screens/deliveries';
import type {Translation} from '../../TextKey';

/** Picking, tracking numbers and delivery routes. */
export const deliveryTextsZhCN: Translation<typeof deliveryTextsEnUS> = {
  'picking.title': '拣货',
  'picking.loading': '正在拣货',
  'picking.success': '拣货成功',
  'picking.fail': '拣货失败',
  'picking.image': '拣货图',
  'picking.billCode': '送货单号',
  'picking.customerName': '客户',
  'picking.view_complete_images': '查看完工图',
  'picking.no_complete_images': '暂无完工图',
  'picking.loading_images': '加载中...',

  'song_huo_wu_liu_dan_hao.title': '物流单号',
  'song_huo_wu_liu_dan_hao.loading.submitting': '正在提交',
  'song_huo_wu_liu_dan_hao.loading.success': '提交成功',
  'song_huo_wu_liu_dan_hao.loading.failure': '提交失败',
  'song_huo_wu_liu_dan_hao.scan.title': '扫码获取物流单号',

  'delivery_route.title': '我的送货任务',
  'delivery_route.detail.title': '配送路线',

  'edit_delivery_route_sorting.title': '配送路线调序',
  'edit_delivery_route_sorting.drag_hint': '长按拖拽改变送货顺序：',
  'edit_delivery_route_sorting.saving': '正在保存',
  'edit_delivery_route_sorting.save_success': '保存成功',
  'edit_delivery_route_sorting.save_fail': '保存失败',
  'edit_delivery_route_sorting.save': '保存',
};
