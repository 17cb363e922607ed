/*
 * Shows what a list displays when it is empty, has failed or is loading, one state at a time. The
 * segmented control sets an index, the index leads to a name, and the name picks the function that
 * renders the state.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN} from '@/core/util/layout';
import {TLSegmentedControl2} from '@/ui/inputs/TLSegmentedControl2';
import {ScreenLoadingView} from '@/ui/lists/ScreenLoadingView';
import {TLInfiniteListFooter, TLListFooterStatus} from '@/ui/lists/TLInfiniteListFooter';
import {TLListEmptyView} from '@/ui/lists/TLListEmptyView';
import {DefaultListSkeleton} from '@/ui/skeletons/DefaultListSkeleton';
import {GridsSckeleton} from '@/ui/skeletons/GridsSckeleton';

/**
 * One error object serves the failed list, the loading screen and the second footer.
 */
const error = new Error('The server took too long to answer. Please try again.');

/**
 * The values are functions, so just the chosen state is rendered. The keys are also the labels of
 * the segmented control.
 */
const states = {
  Empty: () => <TLListEmptyView />,
  Failed: () => <TLListEmptyView error={error} />,
  Screen: () => <LoadingScreen />,
  Rows: () => <DefaultListSkeleton hasSummaryView numberOfRows={5} />,
  Tiles: () => (
    <View style={{padding: DEFAULT_MARGIN}}>
      <GridsSckeleton
        gridWidth={100}
        gridHeight={60}
        gridSpacing={DEFAULT_MARGIN}
        gridBorderRadius={BORDER_RADIUS_SM}
        numberOfColumns={3}
        numberOfRows={3}
      />
    </View>
  ),
  Footer: () => (
    <>
      <PagedFooter />
      <PagedFooter error={error} />
    </>
  ),
};
/**
 * Object.keys is typed as string[], so the cast restores the exact keys. They come in the order
 * written above: index 3 is 'Rows'.
 */
const names = Object.keys(states) as (keyof typeof states)[];

export function ListsSection() {
  // Pressing 'Tiles' stores 4. A name that isn't found would store -1, and names[-1] is undefined,
  // which falls back to 'Empty'.
  const [index, setIndex] = useState(0);
  return (
    <View style={{marginHorizontal: -DEFAULT_MARGIN, gap: DEFAULT_MARGIN}}>
      <TLSegmentedControl2
        values={names}
        selectedIndex={index}
        onPress={(name) => setIndex(names.findIndex((other) => other === name))}
      />
      {states[names[index] ?? 'Empty']()}
    </View>
  );
}

/** Fails at first, and loads when it is asked again. */
function LoadingScreen() {
  // Nothing here sets this back to false. Loading lasts until another state is chosen, which
  // unmounts the component and discards its state.
  const [isLoading, setIsLoading] = useState(false);
  return (
    <ScreenLoadingView
      isLoading={isLoading}
      error={isLoading ? undefined : error}
      onRefresh={() => setIsLoading(true)}
    />
  );
}

function PagedFooter(props: {error?: Error}) {
  const [status, setStatus] = useState(TLListFooterStatus.tap);
  const load = () => setStatus(TLListFooterStatus.loading);
  return <TLInfiniteListFooter {...props} status={status} onPress={load} />;
}
