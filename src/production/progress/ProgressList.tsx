import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {SimpleHTTPError} from '@/core/net/SimpleHTTPService';
import {untilAborted} from '@/core/query/untilAborted';
import {usePages, type Page} from '@/core/query/usePages';
import {textsBelow} from '@/i18n/textsBelow';
import type {WorkCenter} from '@/orders/getWorkCentersOfOrder';
import {TLNoData} from '@/ui/lists/TLNoData';
import {TLPagedList} from '@/ui/lists/TLPagedList';
import {SimpleScreenLoadingView} from '@/ui/SimpleScreenLoadingView';
import {addMoreProgressInfo, type TaskProgress} from './TaskProgress';
import {TaskProgressItem} from './TaskProgressItem';

const text = textsBelow('components:check_task_progress_view.error');

const PAGE_SIZE = 50;

/** What the server answers where nobody has chosen what is to be done at the work centre. */
const NO_PROCESS_SELECTED = 10009;

type ProgressListProps = {billId: number; billCode: string; workCenter: WorkCenter};

/** The processes of an order at one work centre. */
export function ProgressList({billId, billCode, workCenter: {id, wcName}}: ProgressListProps) {
  const pages = usePages({
    queryKey: ['TaskProgressData', billId, id],
    load: async (pageNum, _, signal): Promise<Page<TaskProgress>> => {
      const page = {billIds: `${billId}`, wcIds: `${id}`, pageSize: PAGE_SIZE, pageNum};
      const task = createHTTPTask<Answer | null>(ServerEndpoints.queryTaskProgress, page);
      const answer = await untilAborted(task, signal()).catch((error) => {
        const isUnplanned = error instanceof SimpleHTTPError && error.code === NO_PROCESS_SELECTED;
        throw isUnplanned ? new Error(text('no_process_selected', {billCode, wcName})) : error;
      });
      return {data: (answer?.rows ?? []).map(addMoreProgressInfo), hasNextPage: answer?.hasNextPage === true};
    },
  });
  return (
    <TLPagedList
      pages={pages}
      keyOf={({procId}, index) => `${procId}-${index}`}
      renderRow={(progress) => <TaskProgressItem progress={progress} />}
      skeleton={<SimpleScreenLoadingView />}
      emptyView={<TLNoData message={text('no_task_progress')} />}
    />
  );
}

type Answer = {rows?: TaskProgress[] | null; hasNextPage?: boolean};
