/** Picking, tracking numbers and delivery routes. */
export const deliveryTextsEnUS = {
  'picking.title': 'Picking',
  'picking.loading': 'Picking in progress',
  'picking.success': 'Picking successful',
  'picking.fail': 'Picking failed',
  'picking.image': 'Picking image',
  'picking.billCode': 'Delivery Order No.',
  'picking.customerName': 'Customer',
  'picking.view_complete_images': 'View Completed Images',
  'picking.no_complete_images': 'No completed images',
  'picking.loading_images': 'Loading...',

  'song_huo_wu_liu_dan_hao.title': 'Logistics Tracking Number',
  'song_huo_wu_liu_dan_hao.loading.submitting': 'Submitting',
  'song_huo_wu_liu_dan_hao.loading.success': 'Submit Success',
  'song_huo_wu_liu_dan_hao.loading.failure': 'Submit Failed',
  'song_huo_wu_liu_dan_hao.scan.title': 'Scan QR Code for Tracking Number',

  'delivery_route.title': 'My Delivery Tasks',
  'delivery_route.detail.title': 'Delivery Route',

  'edit_delivery_route_sorting.title': 'Edit Delivery Route Order',
  'edit_delivery_route_sorting.drag_hint': 'Long press and drag to change delivery order:',
  'edit_delivery_route_sorting.saving': 'Saving',
  'edit_delivery_route_sorting.save_success': 'Save successful',
  'edit_delivery_route_sorting.save_fail': 'Save failed',
  'edit_delivery_route_sorting.save': 'Save',
} as const;
