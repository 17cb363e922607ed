import {Fragment, useEffect, useEffectEvent, type ReactNode} from 'react';
import {View} from 'react-native';
import {TLErrorMessage} from '@/ui/TLErrorMessage';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import type {LoadingModalController} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {RegistrationProps} from './useRegistration';

type RegistrationStepsProps = Pick<RegistrationProps, 'businessBill' | 'onStep'> & {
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
  onStep,
  children,
}: RegistrationStepsProps) {
  const {colors} = useAppTheme();
  const tell = useEffectEvent((name: string) => onStep?.(name));
  useEffect(() => tell(title), [title]);
  return (
    <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
      {businessBill.stop === 'Y' ? (
        <TLErrorMessage error={stoppedText} />
      ) : (
        <Fragment key={step}>{children}</Fragment>
      )}
      <TLLoadingModal controller={overlay} />
    </View>
  );
}
