import {useState} from 'react';
import {SectionList, Text, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {ScreenProps} from '@/core/navigation/routes';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {TLButtonSolid} from '@/ui/buttons/TLButtonSolid';
import {SectionTitleRow} from '@/ui/headers/SectionTitleRow';
import {ArrowLeftIcon, ArrowRightIcon} from '@/ui/icons/AppIcons';
import {DraggableList} from '@/ui/lists/DraggableList';
import {TLDefaultListFooter} from '@/ui/lists/TLDefaultListFooter';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {DEFAULT_OPTION_ITEM_HEIGHT} from '@/ui/rows/TLOptionItem';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLScreen} from '@/ui/TLScreen';
import {ModuleView} from './ModuleView';
import type {SettingRoutes} from './routes';
import {createSetFavoriteModuleHelper} from './TLSetFavoriteModuleHelper';
import {useFavoriteChoice} from './useFavoriteChoice';

const GUTTER = 20;

/** Chooses the modules of one place in the app and their order: what is left at the left, what is chosen at the right. */
export function SetFavoriteModuleScreen({
  navigation,
  route,
}: ScreenProps<SettingRoutes, 'SetFavoriteModule'>) {
  const {t} = useTranslation('screens');
  const {colors, fontSizes} = useAppTheme();
  const {left, right} = useSafeAreaInsets();
  const {height, fontScale} = useWindowDimensions();
  const overlay = useLoadingModal();
  const [helper] = useState(() => createSetFavoriteModuleHelper(route.params.type));
  const {chosen, sections, add, drop, move} = useFavoriteChoice(helper);

  const save = () =>
    runWithOverlay(overlay, {
      run: () => helper.saveFavoriteModules(chosen),
      fail: (error) => overlay.showFail(undefined, error),
      then: navigation.goBack,
    });

  return (
    <TLScreen title={helper.title} overlay={overlay}>
      <View style={{flex: 1, flexDirection: 'row', paddingLeft: left, paddingRight: right}}>
        <SectionList
          style={{flex: 1}}
          sections={sections}
          keyExtractor={({code}) => code}
          stickySectionHeadersEnabled={false}
          initialNumToRender={Math.ceil(height / DEFAULT_OPTION_ITEM_HEIGHT)}
          renderSectionHeader={({section: {sectionTitle}}) =>
            sectionTitle ? <SectionTitleRow title={sectionTitle} /> : null
          }
          renderItem={({item}) => <ModuleView item={item} rightIconType="plus" onPress={add} />}
          ListEmptyComponent={
            <Text style={{padding: DEFAULT_MARGIN, textAlign: 'center', color: colors.SecondaryLabelColor}}>
              {t('set_favorite_module.no_data')}
            </Text>
          }
          ListFooterComponent={TLDefaultListFooter}
        />
        <View style={{width: GUTTER, alignItems: 'center', justifyContent: 'center', gap: DEFAULT_SPACE}}>
          <ArrowRightIcon size={fontSizes.md} color={colors.PlaceholderTextColor} />
          <ArrowLeftIcon size={fontSizes.md} color={colors.PlaceholderTextColor} />
        </View>
        <View style={{flex: 1}}>
          <DraggableList
            items={chosen}
            keyOf={({code}) => code}
            rowHeight={Math.ceil(DEFAULT_OPTION_ITEM_HEIGHT * Math.max(fontScale, 1))}
            renderRow={(item, isActive, moveActions) => (
              <ModuleView
                item={item}
                rightIconType="minus"
                isActive={isActive}
                onPress={drop}
                {...moveActions}
              />
            )}
            onMove={move}
            header={
              <>
                <SectionTitleRow title={helper.title} />
                <Text
                  numberOfLines={2}
                  style={{
                    paddingHorizontal: DEFAULT_MARGIN,
                    paddingBottom: DEFAULT_SPACE,
                    fontSize: fontSizes.xs,
                    color: colors.SecondaryLabelColor,
                  }}
                >
                  {t('set_favorite_module.drag_to_reorder')}
                </Text>
              </>
            }
            footer={<TLDefaultListFooter />}
          />
        </View>
      </View>
      <TLBottomToolBar>
        <TLButtonSolid title={t('common.save')} containerStyle={{flex: 1}} onPress={save} />
      </TLBottomToolBar>
    </TLScreen>
  );
}
