import {useFocusEffect, useNavigation} from '@react-navigation/native';
import {useCallback, useRef, useState} from 'react';
import {NotificationDocumentCreation} from '@/core/notifications/notifications';
import {useNotificationHandler} from '@/core/notifications/useNotificationHandler';

/**
 * Counts up when documents may have been created from a list's "+": the list lacks them and must ask again. It does so
 * once, when the user is back, or when the answer comes that they didn't wait for. Whether that was a success doesn't
 * matter: without an answer only the list can tell.
 */
export function useCreatedDocuments() {
  const navigation = useNavigation();
  const [createdCount, setCreatedCount] = useState(0);
  const isCreating = useRef(false);
  const isOutdated = useRef(false);
  const updateInFront = useCallback(() => {
    if (!isOutdated.current || !navigation.isFocused()) return;
    isOutdated.current = false;
    setCreatedCount((count) => count + 1);
  }, [navigation]);

  useFocusEffect(
    useCallback(() => {
      isCreating.current = false;
      updateInFront();
    }, [updateInFront]),
  );
  useNotificationHandler((notification) => {
    if (!isCreating.current || !(notification instanceof NotificationDocumentCreation)) return;
    const end = () => {
      isOutdated.current = true;
      updateInFront();
    };
    notification.end.then(end, end);
  });
  return {createdCount, beginCreating: () => void (isCreating.current = true)};
}
