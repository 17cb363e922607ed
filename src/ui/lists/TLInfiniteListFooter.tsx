/*
 * Draws the foot of a paged list and lets the user ask for the next page there. Three flags of the
 * query become one status, and the status alone decides what the foot shows: a spinner, a
 * pressable line or just the blank box. PagesFooter does both steps for a `Pages` object, whose
 * `loadMore` becomes the press handler. An error has a place only inside the pressable line, so a
 * new attempt hides it behind the spinner.
 */
import {Pressable, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {Pages} from '@/core/query/usePages';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {NAVIGATION_BAR_HEIGHT} from '../bars/TLNavigationBar';
import {SimpleScreenLoadingView} from '../SimpleScreenLoadingView';
import {readableColor} from '../theme/readableColor';
import {useAppTheme} from '../theme/useAppTheme';

/** Reads in both directions, name to number and back. */
export enum TLListFooterStatus {
  empty,
  tap,
  loading,
  noMore,
}

/**
 * The order of the checks is the rule here. Without rows, a next page and a running fetch don't
 * count: (false, true, true) gives `empty`, so the foot adds no second spinner to what the list
 * shows in place of its rows.
 */
export function getInfiniteListFooterStatus(
  hasData: boolean,
  hasNextPage: boolean,
  isFetchingNextPage: boolean,
) {
  if (!hasData) return TLListFooterStatus.empty;
  // Comes before the fetch check, so (true, false, true) is `noMore` and not `loading`.
  if (!hasNextPage) return TLListFooterStatus.noMore;
  return isFetchingNextPage ? TLListFooterStatus.loading : TLListFooterStatus.tap;
}

type TLInfiniteListFooterProps = {
  status: TLListFooterStatus;
  /** Why the rows that should follow have not come. */
  error?: unknown;
  /**
   * Serves the first try and the retry alike, since both texts sit in the same Pressable.
   */
  onPress: () => void;
};

/**
 * The end of a list that loads page by page. It keeps its height: the rows above don't jump, and the list doesn't take
 * the change for a new end, at which it would load again by itself.
 */
export function TLInfiniteListFooter({status, error, onPress}: TLInfiniteListFooterProps) {
  const {t} = useTranslation('components');
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  const errorColor = readableColor('danger', theme);
  // The inset is added to the height and taken off again as padding, so the content keeps
  // NAVIGATION_BAR_HEIGHT. With an inset of 34 the box is 34 higher and its lowest 34 points stay
  // blank.
  const {bottom} = useSafeAreaInsets();
  return (
    <View style={{height: NAVIGATION_BAR_HEIGHT + bottom, paddingBottom: bottom, overflow: 'hidden'}}>
      {status === TLListFooterStatus.loading && <SimpleScreenLoadingView />}
      {status === TLListFooterStatus.tap && (
        <Pressable
          role="button"
          onPress={onPress}
          style={({pressed}) => ({
            flex: 1,
            flexDirection: 'row',
            alignItems: 'center',
            justifyContent: 'center',
            gap: DEFAULT_MARGIN,
            paddingHorizontal: DEFAULT_MARGIN,
            opacity: pressed ? 0.5 : 1,
          })}
        >
          {error ? (
            <>
              <Text
                aria-live="polite"
                numberOfLines={2}
                maxFontSizeMultiplier={1.2}
                style={{
                  flexShrink: 1,
                  fontSize: fontSizes.sm,
                  lineHeight: fontSizes.sm * 1.2,
                  color: errorColor,
                }}
              >
                {StringUtils.errorToErrorMessage(error)}
              </Text>
              <Text
                style={{
                  flexShrink: 0,
                  padding: DEFAULT_SPACE,
                  borderWidth: 1,
                  borderColor: errorColor,
                  borderRadius: BORDER_RADIUS_SM,
                  fontSize: fontSizes.sm,
                  fontWeight: 'bold',
                  color: errorColor,
                }}
              >
                {t('screen_loading_view.retry')}
              </Text>
            </>
          ) : (
            <Text numberOfLines={1} style={{fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}>
              {t('infinite_list.tap_to_load_more')}
            </Text>
          )}
        </Pressable>
      )}
    </View>
  );
}

/** The same for a list on `usePages`. */
export function PagesFooter({pages}: {pages: Pages<unknown>}) {
  const {rows, hasNextPage, isFetchingNextPage, moreError, loadMore} = pages;
  // The count of rows stands for `hasData`. When a further page fails, the rows before it keep the
  // status at `tap`, provided there is a next page and no fetch runs, and `moreError` shows with
  // the retry text.
  const status = getInfiniteListFooterStatus(rows.length > 0, hasNextPage, isFetchingNextPage);
  return <TLInfiniteListFooter status={status} error={moreError} onPress={loadMore} />;
}
