import type {ComponentType} from 'react';
import type {DateFlag} from '@/core/dates/dateFlags';
import type {Params} from '@/core/net/SimpleHTTPService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import type {FigureDetails} from '@/modules/figureDetails';
import {NewVersionTipsView} from '../start/NewVersionTipsView';
import {TLReceiveOrderStatus} from '../start/TLReceiveOrderStatus';

/** The labels of two figures, for this month and today, and the list that a press on them opens. */
export type FigurePair = {
  month: string;
  today: string;
  details: FigureDetails;
  /** What the list asks for; by default the days alone. */
  getParams?: (period: DateFlag) => Params;
};

export type RoleSummaryContent = {
  output?: FigurePair;
  achievement?: FigurePair;
  /** In whole numbers. */
  isRounded?: boolean;
  /** The user chooses the department, and the output is that of the department. */
  department?: {text: string; title: string};
  tallySets?: string;
  Footer?: ComponentType;
};

/** Sales lists go no further back than the user may look. */
const salesPeriod = (period: DateFlag) => RequestParamsUtils.getDocumentListTimeIntervalParams(period);

/** What each role finds at the top of the home screen. Roles that aren't listed find nothing there. */
export const roleSummaries: Record<
  string,
  (chosen: {department: string; tallyset: string}) => RoleSummaryContent
> = {
  LB: ({tallyset}) => ({
    tallySets: t('components:role_summary_lb.current_query_tallyset', {tallyset}),
    Footer: NewVersionTipsView,
  }),
  GDY: ({department, tallyset}) => ({
    department: {
      text: t('components:role_summary_gdy.current_query_department', {department}),
      title: t('components:role_summary_gdy.query_department'),
    },
    tallySets: t('components:role_summary_gdy.current_query_tallyset', {tallyset}),
  }),
  SCFZR: ({department, tallyset}) => ({
    output: {
      month: t('components:role_summary_scfzr.department_output_month'),
      today: t('components:role_summary_scfzr.department_output_today'),
      details: 'ChanZhiMingXi',
    },
    department: {
      text: t('components:role_summary_scfzr.current_query_department', {department}),
      title: t('components:role_summary_scfzr.query_department'),
    },
    tallySets: t('components:role_summary_scfzr.current_query_tallyset', {tallyset}),
  }),
  SCY: () => ({
    output: {
      month: t('components:role_summary_scy.personal_output_month'),
      today: t('components:role_summary_scy.personal_output_today'),
      details: 'ChanZhiMingXi',
    },
    Footer: TLReceiveOrderStatus,
  }),
  SHFZR: ({department, tallyset}) => ({
    output: {
      month: t('components:role_summary_shfzr.monthly_output'),
      today: t('components:role_summary_shfzr.daily_output'),
      details: 'SongHuoChanZhiMingXi',
    },
    department: {
      text: t('components:role_summary_shfzr.current_query_department', {department}),
      title: t('components:role_summary_shfzr.query_department'),
    },
    tallySets: t('components:role_summary_shfzr.current_query_tallyset', {tallyset}),
  }),
  SHY: () => ({
    output: {
      month: t('components:role_summary_shy.monthly_output'),
      today: t('components:role_summary_shy.daily_output'),
      details: 'SongHuoChanZhiMingXi',
    },
  }),
  AZFZR: ({department, tallyset}) => ({
    output: {
      month: t('components:role_summary_azfzr.department_output_month'),
      today: t('components:role_summary_azfzr.department_output_today'),
      details: 'AnZhuangChanZhiMingXi',
    },
    department: {
      text: t('components:role_summary_azfzr.current_query_department', {department}),
      title: t('components:role_summary_azfzr.query_department'),
    },
    tallySets: t('components:role_summary_azfzr.current_query_tallyset', {tallyset}),
  }),
  AZY: () => ({
    output: {
      month: t('components:role_summary_azy.monthly_output'),
      today: t('components:role_summary_azy.daily_output'),
      details: 'AnZhuangChanZhiMingXi',
    },
  }),
  XSFZR: ({department, tallyset}) => ({
    output: {
      month: t('components:role_summary_xsfzr.department_output.month'),
      today: t('components:role_summary_xsfzr.department_output.today'),
      details: 'XiaoShouChanZhiMingXi',
      getParams: (period) => ({...salesPeriod(period), ...RequestParamsUtils.getMyDepartmentParams()}),
    },
    department: {
      text: t('components:role_summary_xsfzr.current_department') + department,
      title: t('components:role_summary_xsfzr.select_department'),
    },
    tallySets: t('components:role_summary_xsfzr.current_tally_set') + tallyset,
  }),
  XSY: ({tallyset}) => ({
    output: {
      month: t('components:role_summary_xsy.personal_output.month'),
      today: t('components:role_summary_xsy.personal_output.today'),
      details: 'XiaoShouChanZhiMingXi',
      getParams: salesPeriod,
    },
    achievement: {
      month: t('components:role_summary_xsy.personal_achievement.month'),
      today: t('components:role_summary_xsy.personal_achievement.today'),
      details: 'KeHuXiaoShouPaiHang',
      getParams: (period) => ({...salesPeriod(period), roleType: 'XSY', eventType: 'ORDER_CUSTOMER_COUNT'}),
    },
    isRounded: true,
    tallySets: t('components:role_summary_xsy.current_tally_set', {info: tallyset}),
  }),
};
