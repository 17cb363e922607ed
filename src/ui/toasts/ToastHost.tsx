import {useEffect, useId} from 'react';
import {Platform, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {FullWindowOverlay} from 'react-native-screens';
import {TLZIndex} from '@/core/util/layout';
import {ToastCard} from './ToastCard';
import {ToastService, useToasts} from './ToastService';

/**
 * Draws the toasts. A modal window lies above the rest of the app, so each has a host of its own, and the one that
 * appeared last does the work.
 */
export function ToastHost({isRoot = false}: {isRoot?: boolean}) {
  const id = useId();
  const {toasts, hosts} = useToasts();
  const insets = useSafeAreaInsets();
  useEffect(() => ToastService.addHost(id), [id]);
  if (!toasts.length || hosts.at(-1) !== id) return null;
  const columns = (['top', 'bottom'] as const).map((placement) => (
    <View
      key={placement}
      style={{
        position: 'absolute',
        left: 0,
        right: 0,
        [placement]: insets[placement],
        alignItems: 'center',
        zIndex: TLZIndex.Overlay,
        pointerEvents: 'none', // what lies under a toast can be pressed all the same
      }}
    >
      {toasts
        .filter((toast) => toast.placement === placement)
        .map((toast) => (
          <ToastCard key={toast.id} toast={toast} />
        ))}
    </View>
  ));
  // On iOS some screens, too, are windows above the root.
  return isRoot && Platform.OS === 'ios' ? (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{columns}</FullWindowOverlay>
  ) : (
    columns
  );
}
