import {Camera, type PermissionResponse} from 'expo-camera';
import {useCallback, useEffect, useRef, useState} from 'react';
import {Linking, Platform} from 'react-native';
import {prepareCamera} from './camera';

/** "refused" may be asked for again, "blocked" only the settings can change. */
type CameraAccess = 'granted' | 'refused' | 'blocked' | 'missing';

function toAccess({granted, canAskAgain, status}: PermissionResponse): CameraAccess {
  if (granted) return 'granted';
  // A browser says that one may ask again, and then refuses by itself.
  return canAskAgain && (Platform.OS !== 'web' || status !== 'denied') ? 'refused' : 'blocked';
}

/**
 * Whether the camera may be used; nothing while that is being found out. It looks each time the camera is needed, for
 * the user may have been in the settings, and asks for the permission the first time.
 */
export function useCameraAccess(isNeeded: boolean, onError: (message: string) => void) {
  const [access, setAccess] = useState<CameraAccess>();
  const [isExplaining, setIsExplaining] = useState(false);
  const hasAsked = useRef(false);

  const request = useCallback(
    () =>
      Camera.requestCameraPermissionsAsync().then(
        (answer) => setAccess(toAccess(answer)),
        (error: Error) => onError(error.message),
      ),
    [onError],
  );
  const ask = useCallback(() => {
    hasAsked.current = true;
    if (Platform.OS === 'android') setIsExplaining(true);
    else void request(); // the system's own question tells the purpose
  }, [request]);

  useEffect(() => {
    if (!isNeeded) return;
    let isCurrent = true;
    const find = async () => {
      const hasCamera = await prepareCamera();
      const found = hasCamera ? toAccess(await Camera.getCameraPermissionsAsync()) : 'missing';
      if (!isCurrent) return;
      setAccess(found);
      if (found === 'refused' && !hasAsked.current) ask();
    };
    find().catch((error: Error) => isCurrent && onError(error.message));
    return () => {
      isCurrent = false;
      // The camera waits for a new look: a code that was typed meanwhile comes first.
      setAccess((last) => (last === 'granted' ? undefined : last));
    };
  }, [isNeeded, ask, onError]);

  return {
    access,
    /** Leads to where the user can allow it. */
    allow: () => {
      if (access === 'blocked' && Platform.OS !== 'web') void Linking.openSettings();
      else ask();
    },
    explanation: {visible: isExplaining, onRequestClose: setIsExplaining, onPressConfirm: request},
  };
}
