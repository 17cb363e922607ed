import type {AppNavigation} from '@/core/navigation/routes';
import type {Params} from '@/core/net/SimpleHTTPService';
import {Registry} from '@/core/util/Registry';

/** The lists and screens behind the figures of the home screen. */
export type FigureDetails =
  | 'ChanZhiMingXi'
  | 'SongHuoChanZhiMingXi'
  | 'AnZhuangChanZhiMingXi'
  | 'XiaoShouChanZhiMingXi'
  | 'KeHuXiaoShouPaiHang'
  | 'KeHuHuiKuanPaiHang'
  | 'YeWuList'
  | 'CustomerListXSZB_XZKH'
  | 'BaoJiaList'
  | 'TaskManage'
  | 'ShengChanRenYuanZhiXingGuanLi'
  | 'MyTask'
  | 'LingLiaoListCJLLCK'
  | 'LingLiaoListCJLLSH'
  | 'SongHuoListSHRWKB'
  | 'SongHuoListWDSHRWQS'
  | 'SongHuoListWDSHRWWQS'
  | 'SongHuoListSHRW'
  | 'AnZhuangListAZRWKB'
  | 'AnZhuangListYWG'
  | 'AnZhuangListWDAZRW'
  | 'AnZhuangRenYuanList';

export type Figure = {
  roleCode: string;
  title: string;
  /** They name the days and whose figure it is. */
  initialParams: Params;
  /** Of a screen with tabs the one to open, of a list with several uses the one that is meant. */
  tag?: string | number;
};

export type FigureDetailsOpener = (navigation: AppNavigation, figure: Figure) => void;

const openers = new Registry<FigureDetailsOpener>('What shows the details');

/**
 * Each room tells how its details open:
 * `{ChanZhiMingXi: (navigation, {roleCode, initialParams}) => navigation.navigate('ChanZhiMingXi', …)}`.
 */
export function registerFigureDetails(entries: Partial<Record<FigureDetails, FigureDetailsOpener>>) {
  openers.add(entries);
}

export const getFigureDetailsOpener = (details: FigureDetails) => openers.get(details);
