import type {roleSummaryTextsEnUS} from '../../en-US/components/roleSummaries';
import type {Translation} from '../../TextKey';

/** Top of the home screen, for each role: output and achievement, and the department and account sets asked about. */
export const roleSummaryTextsZhCN: Translation<typeof roleSummaryTextsEnUS> = {
  'role_summary_lb.current_query_tallyset': '当前查询账套：{{tallyset}}',

  'role_summary_gdy.current_query_department': '当前查询部门：{{department}}',
  'role_summary_gdy.current_query_tallyset': '当前查询账套：{{tallyset}}',
  'role_summary_gdy.query_department': '部门',

  'role_summary_xsy.personal_output.month': '个人产值（本月）',
  'role_summary_xsy.personal_output.today': '个人产值（今天）',
  'role_summary_xsy.personal_achievement.title': '个人业绩',
  'role_summary_xsy.personal_achievement.month': '个人业绩（本月）',
  'role_summary_xsy.personal_achievement.today': '个人业绩（今天）',
  'role_summary_xsy.current_tally_set': '当前查询账套：{{info}}',

  'role_summary_xsfzr.department_output.month': '部门产值（本月）',
  'role_summary_xsfzr.department_output.today': '部门产值（今天）',
  'role_summary_xsfzr.current_department': '当前查询部门：',
  'role_summary_xsfzr.current_tally_set': '当前查询账套：',
  'role_summary_xsfzr.select_department': '查询部门',

  'role_summary_scy.personal_output_month': '个人产值（本月）',
  'role_summary_scy.personal_output_today': '个人产值（今天）',

  'role_summary_scfzr.current_query_department': '当前查询部门：{{department}}',
  'role_summary_scfzr.current_query_tallyset': '当前查询账套：{{tallyset}}',
  'role_summary_scfzr.department_output_month': '部门产值（本月）',
  'role_summary_scfzr.department_output_today': '部门产值（今天）',
  'role_summary_scfzr.query_department': '查询部门',

  'role_summary_shy.monthly_output': '个人产值（本月）',
  'role_summary_shy.daily_output': '个人产值（今天）',

  'role_summary_shfzr.current_query_department': '当前查询部门：{{department}}',
  'role_summary_shfzr.current_query_tallyset': '当前查询账套：{{tallyset}}',
  'role_summary_shfzr.department_value_placeholder': '--',
  'role_summary_shfzr.monthly_output': '部门产值（本月）',
  'role_summary_shfzr.daily_output': '部门产值（今天）',
  'role_summary_shfzr.query_department': '查询部门',

  'role_summary_azy.monthly_output': '个人产值（本月）',
  'role_summary_azy.daily_output': '个人产值（今天）',

  'role_summary_azfzr.current_query_department': '当前查询部门：{{department}}',
  'role_summary_azfzr.current_query_tallyset': '当前查询账套：{{tallyset}}',
  'role_summary_azfzr.department_output_month': '部门产值（本月）',
  'role_summary_azfzr.department_output_today': '部门产值（今天）',
  'role_summary_azfzr.query_department': '查询部门',
};
