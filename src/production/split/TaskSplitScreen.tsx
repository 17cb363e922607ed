import {useQuery} from '@tanstack/react-query';
import {useState} from 'react';
import {View} from 'react-native';
import type {ScreenProps} from '@/core/navigation/routes';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import {getRows, type StafferRecord} from '@/core/state/referenceLists';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import type {PickerValue} from '@/core/util/PickerValue';
import {useTranslation} from '@/i18n/useTranslation';
import {useChangeDocument} from '@/documents/operations/useChangeDocument';
import {KeyboardArea} from '@/forms/KeyboardArea';
import {TLFormAddButton} from '@/forms/rows/TLFormAddButton';
import {StafferPicker} from '@/forms/staffers/StafferPicker';
import {TLButtonSolid} from '@/ui/buttons/TLButtonSolid';
import {TLListEmptyView} from '@/ui/lists/TLListEmptyView';
import {TLRefreshControl} from '@/ui/lists/TLRefreshControl';
import {TLScreen} from '@/ui/TLScreen';
import type {ProductionRoutes} from '../routes';
import type {RenWuModel} from '../tasks/RenWuModel';
import {taskIds} from '../tasks/taskOperations';
import {SplitInfoItem} from './SplitInfoItem';
import {
  checkIfCanSubmit,
  getHelpStr,
  getSplitParams,
  readShares,
  tidyShare,
  updateMainStafferPerc,
  type TaskSplitInfo,
} from './taskShares';

const queryKey = ['TaskSplitScreen', 'stafferPicker'];

/** Shares the output of a task among its maker and those who help. */
export function TaskSplitScreen({route}: ScreenProps<ProductionRoutes, 'TaskSplit'>) {
  const {operation, target} = route.params;
  const {t} = useTranslation('screens');
  const open = useOpenScreen();
  const {overlay, changeDocument} = useChangeDocument();
  const {loaded, people, update, query} = useTaskSplitInfo(target);

  useScreenCallbackData<PickerValue<StafferRecord>[]>(queryKey, (values) => {
    const chosen = values.map(({value, label = '', extra}): TaskSplitInfo => ({
      stafId: Number(value),
      stafName: extra?.stafferName ?? label,
      perc: '',
      isMng: 'N',
    }));
    update((before) => [
      ...before,
      ...chosen.filter((one) => !before.some(({stafId}) => stafId === one.stafId)),
    ]);
  });
  const chooseStaffers = () =>
    open('Picker', {
      picker: new StafferPicker(t('task_split.staff_placeholder')),
      queryKey,
      title: t('task_split.staff_title'),
      allowMultiSelect: true,
      initialParams: {procId: target.procId},
      initialSelectedValues: people.map(({stafId, stafName}) => ({label: stafName, value: stafId})),
    });

  const save = () => {
    // The share that is being typed has not been taken from the maker's yet.
    const shares = updateMainStafferPerc(people);
    update(() => shares);
    try {
      const params = {...taskIds(target), ...getSplitParams(loaded, shares)};
      changeDocument({
        target,
        type: operation.type,
        send: () => createHTTPTask(ServerEndpoints.taskSplit, params),
        changes: {helpStr: getHelpStr(shares)},
        loading: t('task_split.loading'),
        success: t('task_split.success'),
        fail: t('task_split.fail'),
      });
    } catch (error) {
      overlay.showFail(t('task_split.fail'), error);
    }
  };

  return (
    <TLScreen title={t('task_split.title')} overlay={overlay}>
      <KeyboardArea refreshControl={<TLRefreshControl refetchFn={query.refetch} />}>
        {people.length === 0 ? (
          <TLListEmptyView
            error={query.error}
            onRetry={() => void query.refetch()}
            isInitialLoading={query.isFetching}
          />
        ) : (
          <>
            {people.map((person) => (
              <SplitInfoItem
                key={person.stafId}
                person={person}
                onChangeShare={(perc) => update((before) => before.map(changeShare(person, () => perc)))}
                onEndEditing={() =>
                  update((before) => updateMainStafferPerc(before.map(changeShare(person, tidyShare))))
                }
                onPressDelete={() =>
                  update((before) =>
                    updateMainStafferPerc(before.filter(({stafId}) => stafId !== person.stafId)),
                  )
                }
              />
            ))}
            <TLFormAddButton title={t('task_split.new_staff')} onPress={chooseStaffers} />
            <View style={{padding: DEFAULT_MARGIN}}>
              <TLButtonSolid
                title={t('task_split.save')}
                disabled={!checkIfCanSubmit(loaded, people)}
                onPress={save}
              />
            </View>
          </>
        )}
      </KeyboardArea>
    </TLScreen>
  );
}

const changeShare =
  ({stafId}: TaskSplitInfo, toPerc: (perc?: string) => string | undefined) =>
  (one: TaskSplitInfo) =>
    one.stafId === stafId ? {...one, perc: toPerc(one.perc)} : one;

/** The shares as the server has them, and as the user has changed them since they were loaded. */
function useTaskSplitInfo({id, makerId}: RenWuModel) {
  const query = useQuery({
    queryKey: [ServerEndpoints.queryTaskSplitInfo, id, makerId],
    queryFn: async () =>
      readShares(await getRows<TaskSplitInfo>(ServerEndpoints.queryTaskSplitInfo, {btId: id, makerId})),
    staleTime: 'static', // a reload would wipe what has been typed
  });
  const {data: loaded = [], dataUpdatedAt} = query;
  const [state, setState] = useState({people: loaded, dataUpdatedAt});
  if (state.dataUpdatedAt !== dataUpdatedAt) setState({people: loaded, dataUpdatedAt});
  const update = (change: (people: TaskSplitInfo[]) => TaskSplitInfo[]) =>
    setState((now) => ({...now, people: change(now.people)}));
  return {query, loaded, people: state.people, update};
}
