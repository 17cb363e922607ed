import {Fragment, useEffect, useEffectEvent, type ReactNode} from 'react';
import {View} from 'react-native';
import {t} from '@/i18n/translate';
import {ContinueScanBar} from '@/forms/scan/ContinueScanBar';
import {TLErrorMessage} from '@/ui/TLErrorMessage';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import type {LoadingModalController} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {RegistrationProps} from './useRegistration';

type RegistrationStepsProps = Pick<RegistrationProps, 'businessBill' | 'onPressScan' | 'onStep'> & {
  step: string;
  /** What the caller shows as its title. */
  title: string;
  /** Stands in the place of all steps while the order is paused. */
  stoppedText: string;
  overlay: LoadingModalController;
  children: ReactNode;
};

/** The frame of a mode. Each step begins anew when it is reached, also on a way back. */
export function RegistrationSteps({
  businessBill,
  step,
  title,
  stoppedText,
  overlay,
  onPressScan,
  onStep,
  children,
}: RegistrationStepsProps) {
  const {colors} = useAppTheme();
  const tell = useEffectEvent((name: string) => onStep?.(name));
  useEffect(() => tell(title), [title]);
  return (
    <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
      {businessBill.stop === 'Y' ? (
        <>
          <View style={{flex: 1}}>
            <TLErrorMessage error={stoppedText} />
          </View>
          {onPressScan && (
            <ContinueScanBar title={t('components:deng_ji_chan_liang.back_to_scan')} onPress={onPressScan} />
          )}
        </>
      ) : (
        <Fragment key={step}>{children}</Fragment>
      )}
      <TLLoadingModal controller={overlay} />
    </View>
  );
}
