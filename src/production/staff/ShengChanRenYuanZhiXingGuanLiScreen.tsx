import {useMemo, useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {useTranslation} from '@/i18n/useTranslation';
import {DocumentListView} from '@/documents/lists/DocumentListView';
import {TLNavigationBarSegmented} from '@/ui/bars/TLNavigationBarSegmented';
import {TLScreen} from '@/ui/TLScreen';
import type {ProductionRoutes} from '../routes';
import {ShengChanRenYuanZhiXingList} from './ShengChanRenYuanZhiXingList';

const tabs = ['accepting_orders', 'stop_accepting', 'idle'] as const;
export type StaffTab = (typeof tabs)[number];

/** What the server calls the tabs. */
const procStats = {accepting_orders: 'Y', stop_accepting: 'N', idle: 'F'};

/** The staff of the workshop: who takes tasks, who has stopped that, and who has none. */
export function ShengChanRenYuanZhiXingGuanLiScreen({
  route,
}: ScreenProps<ProductionRoutes, 'ShengChanRenYuanZhiXingGuanLi'>) {
  const {initialStatus, initialParams, originType} = route.params;
  const {t} = useTranslation('screens');
  const [documentList] = useState(
    () => new ShengChanRenYuanZhiXingList('SCRYZXGL', {...initialParams, originType}),
  );
  // Not among the parameters: a reset of the filter would go back to the first tab.
  const [tab, setTab] = useState(initialStatus);
  const [params, setParams] = useState(() => documentList.getListDefaultParams());
  const listParams = useMemo(() => ({...params, procStat: tab && procStats[tab]}), [params, tab]);
  return (
    <TLScreen
      bar={
        <TLNavigationBarSegmented
          values={tabs.map((name) => t(`production_staff_execution.status.${name}`))}
          selectedIndex={tabs.findIndex((name) => name === tab)}
          onChangedIndex={(index) => setTab(tabs[index])}
        />
      }
    >
      <DocumentListView documentList={documentList} params={listParams} onChangeParams={setParams} />
    </TLScreen>
  );
}
