import {View} from 'react-native';
import {TLZIndex} from '@/core/util/layout';
import {useAppTheme} from '../theme/useAppTheme';
import {TLNavigationBar, TLNavigationBarLeaveButton} from './TLNavigationBar';
import {TLStepInfoView, type TLStepInfoViewProps} from './TLStepInfoView';

type TLNavigationBarStepsProps = Pick<
  TLStepInfoViewProps,
  'steps' | 'step' | 'keptSteps' | 'isFinished' | 'onPressStep'
> & {
  title?: string;
  zIndex?: number;
  /** A modal screen is closed, others go back. */
  screenPresentation?: 'card' | 'modal';
};

/** The top of a screen that leads through steps. */
export function TLNavigationBarSteps({
  title,
  zIndex = TLZIndex.NavigationBar,
  screenPresentation = 'card',
  ...steps
}: TLNavigationBarStepsProps) {
  const {colors, fontSizes} = useAppTheme();
  const isModal = screenPresentation === 'modal';
  return (
    <View style={{backgroundColor: colors.NavigationBarBackgroundColor, zIndex}}>
      <TLNavigationBar
        title={title}
        showBackButton={!isModal}
        renderBarRightItems={isModal ? () => <TLNavigationBarLeaveButton isModal /> : undefined}
      />
      {steps.steps.length > 0 && (
        <TLStepInfoView
          {...steps}
          fontSize={fontSizes.sm}
          // The colour of placeholders could not be read on the bar.
          inactiveColor={colors.NavigationBarSecondTintColor}
          activeColor={colors.NavigationBarSecondTintColor}
          currentStepColor={colors.NavigationBarTintColor}
        />
      )}
    </View>
  );
}
