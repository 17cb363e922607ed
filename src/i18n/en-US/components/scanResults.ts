/** What follows a scan: the progress of an order, start and completion at a work center, and the signing of a delivery. */
export const scanResultTextsEnUS = {
  'scan_progress_result.select_work_center': 'Select Work Center',
  'scan_progress_result.continue_scan': 'Continue Scanning',

  'song_huo_list_smqs.continue_scan': 'Continue Scanning',

  'sao_ma_kai_gong_result.loading': 'Loading',
  'sao_ma_kai_gong_result.success': '{{action}} Successful',
  'sao_ma_kai_gong_result.fail': '{{action}} Failed!',
  'sao_ma_kai_gong_result.work_center_title': 'Please Select Work Center',
  'sao_ma_kai_gong_result.manual_dispatch': 'Manual Dispatch',
  'sao_ma_kai_gong_result.auto_dispatch': 'Auto Dispatch',
  'sao_ma_kai_gong_result.no_work_center': 'No Work Center Available for {{action}}!',
  'sao_ma_kai_gong_result.continue_scan': 'Continue Scan',
  'sao_ma_kai_gong_result.already_completed': 'Already Completed!',
  'sao_ma_kai_gong_result.need_reverse_complete': 'Do you need to reverse completion?',
  'sao_ma_kai_gong_result.reversing_complete': 'Reversing Completion',
  'sao_ma_kai_gong_result.reverse_complete_success': 'Reverse Completion Successful',
  'sao_ma_kai_gong_result.reverse_complete_fail': 'Reverse Completion Failed!',
  'sao_ma_kai_gong_result.complete': 'Complete',
  'sao_ma_kai_gong_result.start': 'Start',

  'song_huo_qian_shou_view.sign': 'Sign',
  'song_huo_qian_shou_view.signing': 'Signing',
  'song_huo_qian_shou_view.sign_success': 'Sign Successful',
  'song_huo_qian_shou_view.sign_fail': 'Sign Failed!',
  'song_huo_qian_shou_view.return_to_scan': 'Return to Scan',
  'song_huo_qian_shou_view.customer': 'Customer',
  'song_huo_qian_shou_view.delivery_number': 'Delivery Number',
  'song_huo_qian_shou_view.sign_description': 'Sign Description',
  'song_huo_qian_shou_view.sign_image': 'Sign Image',
} as const;
