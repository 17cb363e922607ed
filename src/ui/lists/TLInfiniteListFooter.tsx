import {Pressable, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {NAVIGATION_BAR_HEIGHT} from '../bars/TLNavigationBar';
import {SimpleScreenLoadingView} from '../SimpleScreenLoadingView';
import {useAppTheme} from '../theme/useAppTheme';

/** Reads in both directions, name to number and back. */
export enum TLListFooterStatus {
  empty,
  tap,
  loading,
  noMore,
}

export function getInfiniteListFooterStatus(
  hasData: boolean,
  hasNextPage: boolean,
  isFetchingNextPage: boolean,
) {
  if (!hasData) return TLListFooterStatus.empty;
  if (!hasNextPage) return TLListFooterStatus.noMore;
  return isFetchingNextPage ? TLListFooterStatus.loading : TLListFooterStatus.tap;
}

type TLInfiniteListFooterProps = {status: TLListFooterStatus; onPress: () => void};

/** The end of a list that loads page by page. It keeps its height, so that the rows above don't jump. */
export function TLInfiniteListFooter({status, onPress}: TLInfiniteListFooterProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const {bottom} = useSafeAreaInsets();
  return (
    <View style={{height: NAVIGATION_BAR_HEIGHT + bottom, paddingBottom: bottom}}>
      {status === TLListFooterStatus.loading && <SimpleScreenLoadingView />}
      {status === TLListFooterStatus.tap && (
        <Pressable
          role="button"
          onPress={onPress}
          style={({pressed}) => ({
            flex: 1,
            alignItems: 'center',
            justifyContent: 'center',
            paddingHorizontal: DEFAULT_MARGIN,
            opacity: pressed ? 0.5 : 1,
          })}
        >
          <Text numberOfLines={1} style={{fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}>
            {t('infinite_list.tap_to_load_more')}
          </Text>
        </Pressable>
      )}
    </View>
  );
}
