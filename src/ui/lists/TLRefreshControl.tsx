import {useState} from 'react';
import {RefreshControl, type RefreshControlProps} from 'react-native';
import {useTranslation} from '@/i18n/useTranslation';
import {colorSchemeToColor} from '../theme/colorSchemeToColor';
import {useToast} from '../toasts/useToast';

type TLRefreshControlProps = Omit<RefreshControlProps, 'refreshing'> & {
  refreshing?: boolean;
  /** A query's own reload. The control says how it ended; with `onRefresh` it isn't asked. */
  refetchFn?: () => Promise<{error?: unknown} | void>;
};

/** Pull to refresh. Browsers have none: there it only holds the list. */
export function TLRefreshControl({
  refreshing = false,
  onRefresh,
  refetchFn,
  ...control
}: TLRefreshControlProps) {
  const {t} = useTranslation('components');
  const toast = useToast();
  const color = colorSchemeToColor('primary', 500);
  const [isRefetching, setIsRefetching] = useState(false);
  const refetch = async () => {
    if (!refetchFn) return;
    setIsRefetching(true);
    try {
      const result = await refetchFn();
      if (result?.error) throw result.error;
      toast.show({message: t('refresh_control.refresh_success')});
    } catch (error) {
      toast.showError(error);
    } finally {
      setIsRefetching(false);
    }
  };
  return (
    <RefreshControl
      colors={[color]}
      tintColor={color}
      {...control}
      refreshing={refreshing || isRefetching}
      onRefresh={onRefresh ?? (() => void refetch())}
    />
  );
}
