import type {AppNavigation} from '@/core/navigation/routes';
import type {Params} from '@/core/net/SimpleHTTPService';
import {Registry} from '@/core/util/Registry';

/** The lists behind the figures at the top of the home screen. */
export type FigureDetails =
  | 'ChanZhiMingXi'
  | 'SongHuoChanZhiMingXi'
  | 'AnZhuangChanZhiMingXi'
  | 'XiaoShouChanZhiMingXi'
  | 'KeHuXiaoShouPaiHang';

/** `initialParams` name the days and whose figure it is. */
export type FigureDetailsOpener = (
  navigation: AppNavigation,
  figure: {roleCode: string; title: string; initialParams: Params},
) => void;

const openers = new Registry<FigureDetailsOpener>('What shows the details');

/**
 * Each room tells how its details open:
 * `{ChanZhiMingXi: (navigation, {roleCode, initialParams}) => navigation.navigate('ChanZhiMingXi', …)}`.
 */
export function registerFigureDetails(entries: Partial<Record<FigureDetails, FigureDetailsOpener>>) {
  openers.add(entries);
}

export const getFigureDetailsOpener = (details: FigureDetails) => openers.get(details);
