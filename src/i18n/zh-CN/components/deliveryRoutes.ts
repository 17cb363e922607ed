import type {deliveryRouteTextsEnUS} from '../../en-US/components/deliveryRoutes';
import type {Translation} from '../../TextKey';

/** Delivery routes: how they are made, their stops, and the orders on them. */
export const deliveryRouteTextsZhCN: Translation<typeof deliveryRouteTextsEnUS> = {
  'delivery_route.map_open_fail': '无法在{{mapName}}中打开！',
  'delivery_route.map_open_fail_desc': '请确认您的手机是否安装了{{mapName}}',
  'delivery_route.generating_route': '正在生成配送路线',
  'delivery_route.generate_route_success': '生成配送路线成功',
  'delivery_route.generate_route_fail': '生成配送路线失败',
  'delivery_route.canceling_route': '正在取消配送路线',
  'delivery_route.cancel_route_success': '取消配送路线成功',
  'delivery_route.cancel_route_fail': '取消配送路线失败',
  'delivery_route.adding_to_route': '正在添加到配送路线',
  'delivery_route.add_to_route_success': '添加到配送路线成功',
  'delivery_route.add_to_route_fail': '添加到配送路线失败',
  'delivery_route.smart_planning_title': '什么是智能规划？',
  'delivery_route.smart_planning_desc': '智能规划可以帮你计算出最快的配送路线。',
  'delivery_route.cancel_route_confirm': '取消配送路线？',
  'delivery_route.completed_routes_count': '已完成配送路线：{{count}}',
  'delivery_route.unjoined_routes_count': '未加入配送路线：{{count}}',
  'delivery_route.invalid_routes_count': '无法加入配送路线：{{count}}',

  'create_route_section_header.delivery_orders': '送货单',
  'create_route_section_header.delivery_orders_count': '送货单：{{count}}',
  'create_route_section_header.select_all': '全选',
  'create_route_section_header.selected_all': '已全选',
  'create_route_section_header.smart_planning_enabled': '已开启智能规划',
  'create_route_section_header.quota_remaining': '今日剩余额度：{{percentage}}',
  'create_route_section_header.generate_delivery_route': '生成配送路线',

  'route_section_header.completed_route': '已完成配送路线',
  'route_section_header.current_route': '当前配送路线',
  'route_section_header.adjust_sequence': '调整顺序',
  'route_section_header.cancel': '取消',
  'route_section_header.sorting.picking_order': '排序：拣货顺序',
  'route_section_header.sorting.navigation_order': '排序：导航顺序',

  'route_base_info.delivery_points': '{{count}}个送货点',
  'route_base_info.delivery_bills': '{{count}}张送货单',
  'route_base_info.total_prefix': '合计：',
  'route_base_info.start_point': '送货起点：{{address}}',
  'route_base_info.route_preference': '路线偏好：{{preference}}',
  'route_base_info.empty_preference': '无',

  'delivery_bill_view.add_to_delivery_route': '加入配送路线',
  'delivery_bill_view.remark': '备注：',

  'delivery_point_item_view.navigation': '导航',

  'package_view.picked': '已拣货',
  'package_view.signed': '已签收',
  'package_view.logistics_number_filled': '已填物流单号',
  'package_view.pick': '拣货',
  'package_view.sign': '签收',
  'package_view.logistics_number': '物流单号',
  'package_view.remark_prefix': '备注：',
};
