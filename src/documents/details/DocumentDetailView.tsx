import {useQuery, useQueryClient} from '@tanstack/react-query';
import {useCallback, useId} from 'react';
import {View} from 'react-native';
import {
  NotificationDocumentOperationFinish,
  NotificationDocumentOperationSuccess,
} from '@/core/notifications/notifications';
import {useNotificationHandler} from '@/core/notifications/useNotificationHandler';
import {ScreenLoadingView} from '@/ui/lists/ScreenLoadingView';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {isSameDocument, type DocumentRecord} from '../DocumentRecord';
import type {DocumentOperation} from '../operations/DocumentOperation';
import {useRunningOperation} from '../operations/useRunningOperation';
import type {DocumentDetail} from './DocumentDetail';
import {DocumentDetailBottomToolbar} from './DocumentDetailBottomToolbar';
import {GenericDetailView} from './GenericDetailView';

export type DocumentDetailViewProps<Row extends object = object> = {
  /** What is known of it: the detail of its kind finds the rest. */
  document: DocumentRecord<Row>;
  documentDetail: DocumentDetail<Row>;
  /** All that the kind offers, in the order of the buttons; those that don't fit the document are left out. */
  operations: DocumentOperation<Row>[];
  documentName: string;
  onDocumentDeleted?: () => void;
};

/** One document of any kind, and what can be done to it. It follows what happens to the document elsewhere. */
export function DocumentDetailView<Row extends object>({
  document,
  documentDetail,
  operations,
  documentName,
  onDocumentDeleted,
}: DocumentDetailViewProps<Row>) {
  const {colors} = useAppTheme();
  const {run, view} = useRunningOperation<Row>({documentName, documentDetail, isInDetail: true});
  const client = useQueryClient();
  const queryKey = ['DocumentDetail', useId()];
  const {data, error, isFetching, refetch} = useQuery({
    queryKey,
    queryFn: () => documentDetail.getDocumentDetail(document),
    // Here an odd record that can't be shown becomes an error as well.
    select: useCallback(
      (record: DocumentRecord<Row>) => ({
        record,
        detail: documentDetail.documentToGenericDetail(record),
        validOperations: operations.filter(
          (operation) => operation.isHavePermission && operation.isValid(record),
        ),
      }),
      [documentDetail, operations],
    ),
  });
  const shown = isFetching || error ? undefined : data;

  useNotificationHandler((notification) => {
    if (notification instanceof NotificationDocumentOperationSuccess) {
      const {type, updatedDocument, isOutdated} = notification;
      if (type !== 'update' || !isSameDocument(updatedDocument, document)) return;
      // An answer that is on its way was asked for before the change.
      void client.cancelQueries({queryKey});
      client.setQueryData(queryKey, updatedDocument);
      // Until it is read again nothing can be done to it, or the same would be done twice.
      if (isOutdated) void refetch();
    } else if (notification instanceof NotificationDocumentOperationFinish) {
      const {type, successTargets, failTargets} = notification;
      const isThis = (target: DocumentRecord) => isSameDocument(target, document);
      if (type === 'delete' && successTargets.some(isThis)) onDocumentDeleted?.();
      // It may have been done all the same, or by somebody else before.
      if (failTargets.some(isThis)) void refetch();
    }
  });

  const refresh = () => void refetch();
  return (
    <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
      {shown ? (
        <GenericDetailView data={shown.detail} onRefresh={refresh} />
      ) : (
        <View style={{flex: 1}}>
          <ScreenLoadingView
            isLoading={isFetching}
            error={isFetching ? undefined : error}
            onRefresh={refresh}
          />
        </View>
      )}
      <DocumentDetailBottomToolbar
        operations={data?.validOperations ?? []}
        disabled={!shown}
        onPressOperation={(operation) => shown && run(operation, [shown.record])}
      />
      {view}
    </View>
  );
}
