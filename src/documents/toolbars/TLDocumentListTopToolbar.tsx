/*
 * Draws the row above a list that holds its quick drop-downs and, if there is one, the filter
 * button. The drop-downs come from the configuration and are kept for as long as that object stays
 * the same. They all get the same parameters and report changes through the same callback, so the
 * parent holds the only copy of the values. Widths are computed from the window so that the
 * drop-downs wrap evenly.
 */
import {useMemo} from 'react';
import {Pressable, useWindowDimensions, View} from 'react-native';
import type {Params} from '@/core/net/SimpleHTTPService';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {FilterIcon} from '@/ui/icons/AppIcons';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DocumentListQuickFilterConfig} from '../lists/listConfigs';
import {DropDownMenu} from './DropDownMenu';

type TLDocumentListTopToolbarProps = {
  params: Params;
  /** Shows the button that opens the filter. */
  hasFilter?: boolean;
  /** Whether the filter still stands as the list began. */
  isDefaultFilter?: boolean;
  /**
   * Compared by identity. A parent that makes a new one at each render gets new drop-downs each
   * time.
   */
  quickFilterConfig?: DocumentListQuickFilterConfig;
  onChangeParams: (params: Params) => void;
  onPressFilter: () => void;
};

/** The drop-downs of a list and its filter button. */
export function TLDocumentListTopToolbar({
  params,
  hasFilter = false,
  isDefaultFilter = true,
  quickFilterConfig,
  onChangeParams,
  onPressFilter,
}: TLDocumentListTopToolbarProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const {width} = useWindowDimensions();
  // Some lists build new drop-downs at each call, and those would have lost what they loaded.
  const menus = useMemo(() => quickFilterConfig?.getDropDownMenuConfig() ?? [], [quickFilterConfig]);
  // Must stay below the hooks, which have to run in the same order at each render.
  if (!menus.length && !hasFilter) return null;

  // The icon with a margin at either side; it serves as the button's height as well.
  const filterWidth = fontSizes.xl + 2 * DEFAULT_MARGIN;
  /** The width of one drop-down when a row holds so many. */
  const shareOf = (count: number) => {
    // Without a filter, n drop-downs have n - 1 gaps between them and a margin at both ends: n + 1
    // in all. In a window of 400 with margins of 10, four get (400 - 50) / 4 = 87 each and two get
    // 185.
    const gaps = (count + (hasFilter ? 2 : 1)) * DEFAULT_MARGIN;
    return Math.floor((width - gaps - (hasFilter ? filterWidth : 0)) / count);
  };
  // A drop-down is at least a quarter share wide, so no more than four stand in a row, and at most
  // a half share, so a lone one doesn't stretch across the window.
  return (
    <View
      role="toolbar"
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        paddingVertical: DEFAULT_SPACE,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
      }}
    >
      <View
        style={{
          flex: 1,
          flexDirection: 'row',
          flexWrap: 'wrap',
          columnGap: DEFAULT_MARGIN,
          rowGap: DEFAULT_SPACE,
          marginLeft: DEFAULT_MARGIN,
          marginRight: hasFilter ? 0 : DEFAULT_MARGIN,
        }}
      >
        {menus.map((config, i) => (
          <DropDownMenu
            key={i}
            config={config}
            params={params}
            onChangeParams={onChangeParams}
            style={{flexGrow: 1, minWidth: shareOf(4), maxWidth: shareOf(2)}}
          />
        ))}
      </View>
      {hasFilter && (
        <Pressable
          role="button"
          aria-label={t('document_list_top_toolbar.filter')}
          aria-selected={!isDefaultFilter}
          onPress={onPressFilter}
          style={({pressed}) => ({
            alignItems: 'center',
            justifyContent: 'center',
            width: filterWidth,
            height: filterWidth,
            opacity: pressed ? 0.5 : 1,
          })}
        >
          <FilterIcon
            size={fontSizes.xl}
            color={isDefaultFilter ? colors.TertiaryLabelColor : colorSchemeToColor('primary', 500)}
          />
        </Pressable>
      )}
      <TLSeparatorLine left={0} right={0} />
    </View>
  );
}
