import {DateUtils} from '@/core/dates/DateUtils';
import {TLRoleService} from '@/core/state/TLRoleService';
import type {FigureDetailsOpener} from '@/modules/figureDetails';
import type {ModuleOpener} from '@/modules/registerModules';
import {SongHuoChanZhiMingXiList} from './SongHuoChanZhiMingXiList';

/** How the output details of each trade open, from the figures of the home screen and from their modules. */
export const outputDetails = {
  ChanZhiMingXi: (navigation, {roleCode, initialParams}) =>
    navigation.navigate('ChanZhiMingXi', {roleCode, initialParams}),
  AnZhuangChanZhiMingXi: (navigation, {roleCode, initialParams}) =>
    navigation.navigate('AnZhuangChanZhiMingXi', {roleCode, initialParams}),
  XiaoShouChanZhiMingXi: (navigation, {roleCode, initialParams}) =>
    navigation.navigate('XiaoShouChanZhiMingXi', {roleCode, initialParams}),
  // A ranking is a list itself: it stays below.
  SongHuoChanZhiMingXi: (navigation, {roleCode, initialParams}) =>
    navigation.push('DocumentList', {
      documentList: new SongHuoChanZhiMingXiList(roleCode),
      initialParams,
    }),
} satisfies Record<string, FigureDetailsOpener>;

/** This month, as a head sees it if the user is one, else as the staff do. Nobody else has such details. */
export const opensAs =
  (openDetails: FigureDetailsOpener, headRole: string, staffRole: string): ModuleOpener =>
  (navigation, {name}) => {
    const held = TLRoleService.allRoles.map(({code}) => code);
    const roleCode = [headRole, staffRole].find((code) => held.includes(code));
    const initialParams = {originType: 'HOME', ...DateUtils.dateFlagToTimeInterval('this_month')};
    if (roleCode) openDetails(navigation, {roleCode, initialParams, title: name});
  };
