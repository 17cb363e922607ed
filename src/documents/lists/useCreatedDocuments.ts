import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef, useState} from 'react';
import {NotificationDocumentCreation} from '@/core/notifications/notifications';
import {useChangesInFront} from '@/core/notifications/useChangesInFront';

/** Counts up when documents may have been created from a list's "+": the list lacks them and must ask again. */
export function useCreatedDocuments() {
  const [createdCount, setCreatedCount] = useState(0);
  const isCreating = useRef(false);
  useFocusEffect(useCallback(() => void (isCreating.current = false), []));
  useChangesInFront(
    (notification) => isCreating.current && notification instanceof NotificationDocumentCreation,
    () => setCreatedCount((count) => count + 1),
  );
  return {createdCount, beginCreating: () => void (isCreating.current = true)};
}
