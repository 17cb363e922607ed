import type {ReactElement} from 'react';
import {Platform, SectionList} from 'react-native';
import {DefaultListSkeleton} from '@/ui/skeletons/DefaultListSkeleton';
import {TLDefaultListFooter} from '@/ui/lists/TLDefaultListFooter';
import {TLNoData} from '@/ui/lists/TLNoData';
import {TLRefreshControl} from '@/ui/lists/TLRefreshControl';
import {TLErrorMessage} from '@/ui/TLErrorMessage';
import type {DeliveryRouteTaskParams} from './DeliveryRouteData';
import {DeliveryPointItemView, StartPointView} from './DeliveryPointItemView';
import {DeliveryRouteListHeader} from './DeliveryRouteListHeader';
import {
  DeliveryPointItem,
  StartPointItem,
  type DeliveryRouteListItem,
  type DeliveryRouteListSection,
} from './routeSections';
import type {StopActions} from './useStopActions';

type RouteListProps = {
  /** With what is known of its load. */
  route: {
    sections: DeliveryRouteListSection[];
    error: unknown;
    isFetching: boolean;
    refetch: () => Promise<{error?: unknown}>;
  };
  params?: DeliveryRouteTaskParams;
  actions: StopActions;
  /** Of sections that have rows. */
  renderSectionHeader: (section: DeliveryRouteListSection) => ReactElement | null;
  /** Draws the rows that are no stops. */
  renderRow?: (item: DeliveryRouteListItem, section: DeliveryRouteListSection) => ReactElement | null;
};

const FOOTER_HEIGHT = 44;

/** With the headings, as they count too. */
const ROWS_ON_A_SCREEN = 8;

/** In screens: one, and as much again above and below it. When the route is turned round, all of it changes. */
const DRAWN_AHEAD = 3;

/** Routes with their stops, and what else there is to deliver. */
export function RouteList({
  route: {sections, error, isFetching, refetch},
  params,
  actions,
  renderSectionHeader,
  renderRow,
}: RouteListProps) {
  return (
    <SectionList
      sections={sections}
      // A route that is turned round keeps its rows: each has another stop to show, which is less work than a new row.
      keyExtractor={(_, place) => `${place}`}
      // In browsers no heading pushes the last one away: the tall one of the route would show behind the others.
      stickySectionHeadersEnabled={Platform.OS !== 'web'}
      initialNumToRender={ROWS_ON_A_SCREEN}
      windowSize={DRAWN_AHEAD}
      renderSectionHeader={({section}) =>
        section.data.length ? renderSectionHeader(section as DeliveryRouteListSection) : null
      }
      renderItem={({item, section}) => {
        if (item instanceof StartPointItem) return <StartPointView item={item} actions={actions} />;
        if (item instanceof DeliveryPointItem) return <DeliveryPointItemView item={item} actions={actions} />;
        return renderRow?.(item, section as DeliveryRouteListSection) ?? null;
      }}
      ListHeaderComponent={
        isFetching && !sections.length ? null : (
          <>
            {params && <DeliveryRouteListHeader params={params} />}
            <TLErrorMessage error={error} onRetry={() => void refetch()} />
          </>
        )
      }
      ListEmptyComponent={isFetching ? <DefaultListSkeleton /> : error ? null : <TLNoData />}
      ListFooterComponent={<TLDefaultListFooter height={FOOTER_HEIGHT} />}
      refreshControl={<TLRefreshControl refreshing={isFetching} refetchFn={refetch} />}
    />
  );
}
