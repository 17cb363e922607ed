import {useWindowDimensions, View} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import type {SearchType} from '@/documents/lists/searchLists';
import {
  BAR_BUTTON_HEIGHT,
  NAVIGATION_BAR_HEIGHT,
  TLNavigationBar,
  TLNavigationBarButtonContainer,
  TLNavigationBarTitleButton,
} from '@/ui/bars/TLNavigationBar';
import {CustomerServiceIcon, EditIcon} from '@/ui/icons/AppIcons';
import {leaveFocus, TLTextInput} from '@/ui/inputs/TLTextInput';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type TLNavigationBarHomeScreenProps = {
  searching: boolean;
  inputText: string;
  /** What the role can search for; without any there is a title in place of the box. */
  searchTypes: SearchType[];
  onFocus: () => void;
  onChangeText: (text: string) => void;
  onEndEditing: (text: string) => void;
  onClearText: () => void;
  onPressCancelSearch: () => void;
};

/** The bar of the home screen, with its search box. */
export function TLNavigationBarHomeScreen({
  searching,
  searchTypes,
  onPressCancelSearch,
  ...search
}: TLNavigationBarHomeScreenProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const navigation = useAppNavigation();
  const icon = {size: fontSizes['2xl'], color: colors.NavigationBarTintColor};
  const {width: windowWidth} = useWindowDimensions();
  return (
    <TLNavigationBar
      title={t('navigation_bar_home.home')}
      renderBarLeftItems={() =>
        !searching && (
          <TLNavigationBarButtonContainer
            showBackground={false}
            accessibilityLabel={t('screens:my.customer_service')}
            onPress={() => navigation.navigate('CustomerService')}
          >
            <CustomerServiceIcon {...icon} />
          </TLNavigationBarButtonContainer>
        )
      }
      renderBarMiddleItems={
        searchTypes.length > 0
          ? (width) => (
              <SearchBox
                {...search}
                searching={searching}
                types={searchTypes}
                roomAtLeft={(windowWidth - width) / 2 - DEFAULT_MARGIN}
              />
            )
          : undefined
      }
      renderBarRightItems={() =>
        searching ? (
          // The box keeps the focus: losing it would count as a search.
          <View {...leaveFocus} style={{flex: 1}}>
            <TLNavigationBarTitleButton
              title={t('navigation_bar_home.cancel')}
              onPress={onPressCancelSearch}
              showBackground={false}
            />
          </View>
        ) : (
          <TLNavigationBarButtonContainer
            showBackground={false}
            accessibilityLabel={t('home_screen.customize_home')}
            onPress={() => navigation.navigate('EditHome')}
          >
            <EditIcon {...icon} />
          </TLNavigationBarButtonContainer>
        )
      }
    />
  );
}

type SearchBoxProps = {types: SearchType[]; roomAtLeft: number} & Pick<
  TLNavigationBarHomeScreenProps,
  'searching' | 'inputText' | 'onFocus' | 'onChangeText' | 'onEndEditing' | 'onClearText'
>;

function SearchBox({types, searching, roomAtLeft, inputText, ...events}: SearchBoxProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const names = types.map((type) => t(`home_search.type_${type}`)).join('/');
  return (
    <View style={{justifyContent: 'center', marginLeft: searching ? -roomAtLeft : 0}}>
      <View
        style={{
          position: 'absolute',
          left: 0,
          right: 0,
          height: BAR_BUTTON_HEIGHT,
          borderRadius: BORDER_RADIUS_SM,
          backgroundColor: colors.SecondaryGroupedBackgroundColor,
        }}
      />
      <TLTextInput
        {...events}
        value={inputText}
        icon="search"
        clearButton={searching}
        returnKeyType="search"
        placeholder={t('navigation_bar_home.search_placeholder', {types: names})}
        fontSize={fontSizes.sm}
        searchButtonColor={colorSchemeToColor('primary', 500)}
        style={{height: NAVIGATION_BAR_HEIGHT, borderWidth: 0}} // a finger may miss what looks lower
      />
    </View>
  );
}
