/** Top of the home screen, for each role: output and achievement, and the department and account sets asked about. */
export const roleSummaryTextsEnUS = {
  'role_summary_lb.current_query_tallyset': 'Current Query Tallyset: {{tallyset}}',

  'role_summary_gdy.current_query_department': 'Current Query Department: {{department}}',
  'role_summary_gdy.current_query_tallyset': 'Current Query Tallyset: {{tallyset}}',
  'role_summary_gdy.query_department': 'Department',

  'role_summary_xsy.personal_output.month': 'Personal Output (Monthly)',
  'role_summary_xsy.personal_output.today': 'Personal Output (Today)',
  'role_summary_xsy.personal_achievement.title': 'Personal Achievement',
  'role_summary_xsy.personal_achievement.month': 'Personal Achievement (Monthly)',
  'role_summary_xsy.personal_achievement.today': 'Personal Achievement (Today)',
  'role_summary_xsy.current_tally_set': 'Current Query Account Set: {{info}}',

  'role_summary_xsfzr.department_output.month': 'Department Output (This Month)',
  'role_summary_xsfzr.department_output.today': 'Department Output (Today)',
  'role_summary_xsfzr.current_department': 'Current Query Department: ',
  'role_summary_xsfzr.current_tally_set': 'Current Query Account Set: ',
  'role_summary_xsfzr.select_department': 'Query Department',

  'role_summary_scy.personal_output_month': 'Personal Output (This Month)',
  'role_summary_scy.personal_output_today': 'Personal Output (Today)',

  'role_summary_scfzr.current_query_department': 'Current Query Department: {{department}}',
  'role_summary_scfzr.current_query_tallyset': 'Current Query Tallyset: {{tallyset}}',
  'role_summary_scfzr.department_output_month': 'Department Output (This Month)',
  'role_summary_scfzr.department_output_today': 'Department Output (Today)',
  'role_summary_scfzr.query_department': 'Query Department',

  'role_summary_shy.monthly_output': 'Personal Output (This Month)',
  'role_summary_shy.daily_output': 'Personal Output (Today)',

  'role_summary_shfzr.current_query_department': 'Current Query Department: {{department}}',
  'role_summary_shfzr.current_query_tallyset': 'Current Query Tallyset: {{tallyset}}',
  'role_summary_shfzr.department_value_placeholder': '--',
  'role_summary_shfzr.monthly_output': 'Department Output (This Month)',
  'role_summary_shfzr.daily_output': 'Department Output (Today)',
  'role_summary_shfzr.query_department': 'Query Department',

  'role_summary_azy.monthly_output': 'Personal Output (This Month)',
  'role_summary_azy.daily_output': 'Personal Output (Today)',

  'role_summary_azfzr.current_query_department': 'Current Query Department: {{department}}',
  'role_summary_azfzr.current_query_tallyset': 'Current Query Tallyset: {{tallyset}}',
  'role_summary_azfzr.department_output_month': 'Department Output (This Month)',
  'role_summary_azfzr.department_output_today': 'Department Output (Today)',
  'role_summary_azfzr.query_department': 'Query Department',
} as const;
