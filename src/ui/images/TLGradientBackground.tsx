import {LinearGradient} from 'expo-linear-gradient';
import {useAppTheme} from '../theme/useAppTheme';

type TLGradientBackgroundProps = {
  /** Without it the gradient reaches down to the bottom of its parent. */
  height?: number;
  fromColor?: string;
  toColor?: string;
};

/** Lies behind the content that follows it, from the top of its parent. */
export function TLGradientBackground({height, fromColor, toColor}: TLGradientBackgroundProps) {
  const {colors} = useAppTheme();
  return (
    <LinearGradient
      colors={[fromColor ?? colors.NavigationBarBackgroundColor, toColor ?? colors.GroupedBackgroundColor]}
      style={{
        position: 'absolute',
        top: 0,
        left: 0,
        right: 0,
        ...(height === undefined ? {bottom: 0} : {height}),
      }}
    />
  );
}
