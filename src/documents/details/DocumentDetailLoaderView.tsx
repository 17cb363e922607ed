import {View} from 'react-native';
import {ScreenLoadingView} from '@/ui/lists/ScreenLoadingView';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentDetail} from './DocumentDetail';
import {useLoadedDocument} from './useLoadedDocument';

type DocumentDetailLoaderViewProps<Row extends object> = {
  document: DocumentRecord<Row>;
  detail: DocumentDetail<Row>;
  /** The caller then shows something else in its place, or fails: then the reason stands there. */
  onSuccess: (document: DocumentRecord<Row>) => void;
  /** Enough is known of the document to go on without a connection: in a cellar, say. */
  isKnown?: boolean;
};

/** Stands where a whole document is needed, until it is there. */
export function DocumentDetailLoaderView<Row extends object>({
  document,
  detail,
  onSuccess,
  isKnown,
}: DocumentDetailLoaderViewProps<Row>) {
  const {colors} = useAppTheme();
  const {isFetching, error, refetch} = useLoadedDocument(document, detail, onSuccess, isKnown);
  return (
    <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
      <ScreenLoadingView
        isLoading={isFetching}
        error={isFetching ? undefined : error}
        onRefresh={() => void refetch()}
      />
    </View>
  );
}
