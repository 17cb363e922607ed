import {useState} from 'react';
import {textsBelow} from '@/i18n/textsBelow';
import {MultipleDocumentListScreenView} from '@/documents/lists/MultipleDocumentListScreenView';
import {YaoZhiZuoDeYeWuDanList} from './YaoZhiZuoDeYeWuDanList';
import {YaoZhiZuoDeYeWuDanListYWG} from './YaoZhiZuoDeYeWuDanListYWG';

const text = textsBelow('screens:yao_zhi_zuo_ye_wu_dan.tabs');

/** The orders that the user's work centres make: those still to be made, and those that are done. */
export function YaoZhiZuoDeYeWuDanScreen() {
  const [tabs] = useState(() => [
    {title: text('unfinished'), documentList: new YaoZhiZuoDeYeWuDanList('YZZDYWD')},
    {title: text('finished'), documentList: new YaoZhiZuoDeYeWuDanListYWG('YZZDYWD_YWG')},
  ]);
  return <MultipleDocumentListScreenView initialData={tabs} />;
}
