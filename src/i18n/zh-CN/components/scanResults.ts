import type {scanResultTextsEnUS} from '../../en-US/components/scanResults';
import type {Translation} from '../../TextKey';

/** What follows a scan: the progress of an order, start and completion at a work center, and the signing of a delivery. */
export const scanResultTextsZhCN: Translation<typeof scanResultTextsEnUS> = {
  'scan_progress_result.select_work_center': '选择工作中心',
  'scan_progress_result.continue_scan': '继续扫码',

  'song_huo_list_smqs.continue_scan': '继续扫码',

  'sao_ma_kai_gong_result.loading': '正在提交',
  'sao_ma_kai_gong_result.success': '{{action}}成功',
  'sao_ma_kai_gong_result.fail': '{{action}}失败！',
  'sao_ma_kai_gong_result.work_center_title': '请选择工作中心',
  'sao_ma_kai_gong_result.manual_dispatch': '手动派单',
  'sao_ma_kai_gong_result.auto_dispatch': '自动派单',
  'sao_ma_kai_gong_result.no_work_center': '没有可以{{action}}的工作中心！',
  'sao_ma_kai_gong_result.continue_scan': '继续扫码',
  'sao_ma_kai_gong_result.already_completed': '已经完工！',
  'sao_ma_kai_gong_result.need_reverse_complete': '是否需要反完工？',
  'sao_ma_kai_gong_result.reversing_complete': '正在反完工',
  'sao_ma_kai_gong_result.reverse_complete_success': '反完工成功',
  'sao_ma_kai_gong_result.reverse_complete_fail': '反完工失败！',
  'sao_ma_kai_gong_result.complete': '完工',
  'sao_ma_kai_gong_result.start': '开工',

  'song_huo_qian_shou_view.sign': '签收',
  'song_huo_qian_shou_view.signing': '正在签收',
  'song_huo_qian_shou_view.sign_success': '签收成功',
  'song_huo_qian_shou_view.sign_fail': '签收失败！',
  'song_huo_qian_shou_view.return_to_scan': '返回扫码',
  'song_huo_qian_shou_view.customer': '客户',
  'song_huo_qian_shou_view.delivery_number': '送货单号',
  'song_huo_qian_shou_view.sign_description': '签收说明',
  'song_huo_qian_shou_view.sign_image': '签收照片',
};
