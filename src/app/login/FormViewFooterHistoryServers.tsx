import {useEffect, useState} from 'react';
import {Pressable, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {ServerAddress} from '@/core/state/stored';
import {DEFAULT_MARGIN, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {useWiderSides} from '@/forms/useWiderSides';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {RightIcon} from '@/ui/icons/AppIcons';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {HistoryServerUtils} from './HistoryServerUtils';

/** The servers verified before: a tap verifies one again. */
export function FormViewFooterHistoryServers({
  onServerPressed,
}: {
  onServerPressed: (server: ServerAddress) => void;
}) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const {bottom} = useSafeAreaInsets();
  const overlay = useLoadingModal();
  const [servers, setServers] = useState<ServerAddress[]>([]);
  useEffect(() => {
    HistoryServerUtils.get().then(setServers, () => {}); // no history then
  }, []);

  const remove = (server: ServerAddress) =>
    runWithOverlay(overlay, {
      loading: t('form_view_footer.deleting'),
      run: async () => setServers(await HistoryServerUtils.delete(server)),
      fail: t('form_view_footer.delete_failed'),
    });
  const askToRemove = (server: ServerAddress) =>
    overlay.showDialog(
      t('form_view_footer.delete_confirm_title'),
      t('form_view_footer.delete_confirm_message', server),
      () => remove(server),
    );

  const text = {fontSize: fontSizes.sm, color: colors.SecondaryLabelColor};
  return (
    <View style={{paddingHorizontal: useWiderSides(), paddingBottom: bottom + 2 * DEFAULT_MARGIN}}>
      {servers.length > 0 && (
        <Text role="heading" style={{...text, paddingTop: DEFAULT_MARGIN, fontWeight: 'bold'}}>
          {t('form_view_footer.history')}
        </Text>
      )}
      {servers.map((server) => {
        const address = `${server.host}:${server.port}`;
        return (
          <View
            key={address}
            style={{flexDirection: 'row', alignItems: 'center', minHeight: TOUCH_TARGET, gap: DEFAULT_SPACE}}
          >
            <Pressable
              role="button"
              onPress={() => onServerPressed(server)}
              style={({pressed}) => ({flex: 1, paddingVertical: DEFAULT_MARGIN, opacity: pressed ? 0.5 : 1})}
            >
              <Text style={text}>{address}</Text>
            </Pressable>
            <TLButtonSubtle
              size="sm"
              colorScheme="danger"
              title={t('form_view_footer.delete')}
              accessibilityLabel={`${t('form_view_footer.delete')} ${address}`}
              onPress={() => askToRemove(server)}
            />
            <RightIcon size={fontSizes.sm} color={colors.TertiaryLabelColor} />
          </View>
        );
      })}
      <TLLoadingModal controller={overlay} />
    </View>
  );
}
