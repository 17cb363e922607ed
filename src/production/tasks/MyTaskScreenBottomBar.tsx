import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {Text, View} from 'react-native';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {
  TLReceivingOrderService,
  useIsReceivingOrder,
  useReceivingOrderStatusMutaion,
} from '@/core/state/TLReceivingOrderService';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {readableColor} from '@/ui/theme/readableColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type MyTaskScreenBottomBarProps = {
  /** Only the tasks that are still to do have it, and only while none are being selected. */
  isShown: boolean;
  onRefresh: () => void;
};

/** Says whether new tasks come to the user, starts and stops that, and counts down to the next look for them. */
export function MyTaskScreenBottomBar({isShown, onRefresh}: MyTaskScreenBottomBarProps) {
  const {t} = useTranslation('components');
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  const overlay = useLoadingModal();
  const isReceiving = useIsReceivingOrder();
  const {mutate, isPending} = useReceivingOrderStatusMutaion();
  const isFocused = useIsFocused();
  const seconds = useCountdown(isShown && isFocused, () => {
    onRefresh();
    TLReceivingOrderService.askAgain();
  });

  const turn = () =>
    mutate(
      {stat: isReceiving ? 'N' : 'Y'},
      {
        onError: (error) =>
          overlay.showFail(
            t(isReceiving ? 'my_task_screen_bottom_bar.stop_fail' : 'my_task_screen_bottom_bar.start_fail'),
            error,
          ),
      },
    );

  if (!isShown) return null;
  const status = isReceiving ? 'receiving_orders' : 'stopped_receiving';
  return (
    <TLBottomToolBar>
      <View style={{flex: 1, gap: DEFAULT_SPACE}}>
        {/* What doesn't fit beside the status stands below it. */}
        <View style={{flexDirection: 'row', flexWrap: 'wrap', columnGap: DEFAULT_SPACE}}>
          <Text
            style={{
              fontSize: fontSizes.sm,
              color: isReceiving ? colors.LabelColor : readableColor('danger', theme),
            }}
          >
            {t('my_task_screen_bottom_bar.current_status') + t(`my_task_screen_bottom_bar.${status}`)}
          </Text>
          <Text style={{marginLeft: 'auto', fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}>
            {`${t('my_task_screen_bottom_bar.refresh_countdown')}${seconds} ${t('my_task_screen_bottom_bar.seconds')}`}
          </Text>
        </View>
        <TLButtonSubtle
          key={status} // or a slow double click would take back what its first click has done
          colorScheme={isReceiving ? 'muted' : 'success'}
          title={t(
            isReceiving
              ? 'my_task_screen_bottom_bar.stop_receiving'
              : 'my_task_screen_bottom_bar.start_receiving',
          )}
          disabled={isPending}
          onPress={turn}
        />
      </View>
      <TLLoadingModal controller={overlay} />
    </TLBottomToolBar>
  );
}

/** The company says how often its makers look for new tasks. */
const getInterval = () => SystemConfigService.data?.taskTime || 45;

/** The seconds that are left. While it doesn't run they stay as they are. */
function useCountdown(isRunning: boolean, onEnd: () => void) {
  const [seconds, setSeconds] = useState(getInterval);
  const tick = useEffectEvent(() => {
    if (seconds > 1) return setSeconds(seconds - 1);
    setSeconds(getInterval());
    onEnd();
  });
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => tick(), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return seconds;
}
