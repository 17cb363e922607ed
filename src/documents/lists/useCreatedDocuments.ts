import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef, useState} from 'react';
import {NotificationDocumentCreated} from '@/core/notifications/notifications';
import {useNotificationHandler} from '@/core/notifications/useNotificationHandler';

/** Counts what is created from a list's "+", until the user is back: the list lacks it and must ask again. */
export function useCreatedDocuments() {
  const [createdCount, setCreatedCount] = useState(0);
  const isCreating = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isCreating.current = false;
    }, []),
  );
  useNotificationHandler((notification) => {
    if (isCreating.current && notification instanceof NotificationDocumentCreated) {
      setCreatedCount((count) => count + 1);
    }
  });
  return {createdCount, beginCreating: () => void (isCreating.current = true)};
}
