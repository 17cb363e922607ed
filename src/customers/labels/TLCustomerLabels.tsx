import {useMemo} from 'react';
import {FlatList} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {TLDefaultListFooter} from '@/ui/lists/TLDefaultListFooter';
import {TLDefaultListItemSeparator} from '@/ui/lists/TLDefaultListItemSeparator';
import {TLListEmptyView} from '@/ui/lists/TLListEmptyView';
import {TLRefreshControl} from '@/ui/lists/TLRefreshControl';
import {labelsToGroup, type CustomerLabel} from './CustomerLabel';
import {TLCustomerLabelGroupItem} from './TLCustomerLabelGroupItem';
import {useCustomerLabelsQuery} from './useCustomerLabelsQuery';

type TLCustomerLabelsProps = {
  selectedLabels?: CustomerLabel[];
  onPressLabel: (label: CustomerLabel) => void;
};

/** The company's labels by group, to choose from. */
export function TLCustomerLabels({selectedLabels, onPressLabel}: TLCustomerLabelsProps) {
  const {data, error, isLoading, isRefetching, refetch} = useCustomerLabelsQuery();
  const groups = useMemo(() => labelsToGroup(data ?? []), [data]);
  return (
    <FlatList
      data={groups}
      keyExtractor={({groupName}) => groupName}
      renderItem={({item}) => (
        <TLCustomerLabelGroupItem group={item} selectedLabels={selectedLabels} onPressLabel={onPressLabel} />
      )}
      extraData={selectedLabels}
      initialNumToRender={5}
      contentContainerStyle={{paddingTop: DEFAULT_MARGIN}}
      ItemSeparatorComponent={TLDefaultListItemSeparator}
      ListFooterComponent={TLDefaultListFooter}
      ListEmptyComponent={
        <TLListEmptyView error={error} onRetry={() => void refetch()} isInitialLoading={isLoading} />
      }
      refreshControl={<TLRefreshControl refreshing={isRefetching} refetchFn={refetch} />}
    />
  );
}
