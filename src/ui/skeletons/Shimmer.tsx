import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, View} from 'react-native';
import {useTranslation} from '@/i18n/useTranslation';
import {LoopingView} from '../LoopingView';

type Box = {x: number; y: number; width: number; height: number; borderRadius?: number};

type ShimmerProps = {
  width: number;
  height: number;
  /** The shapes of what is awaited. */
  boxes: Box[];
  backgroundColor: string;
  foregroundColor: string;
  /** How often a second the light runs across. */
  speed?: number;
};

/** Draws the shapes of what is still loading, with one light that runs across all of them. */
export function Shimmer({width, height, boxes, backgroundColor, foregroundColor, speed = 1}: ShimmerProps) {
  const {t} = useTranslation('components');
  const run = {from: {transform: [{translateX: -width}]}, to: {transform: [{translateX: width}]}};
  return (
    <View accessible role="progressbar" aria-label={t('loading')} style={{width, height}}>
      {boxes.map(({x, y, ...box}) => (
        <View
          key={`${x} ${y}`}
          style={{position: 'absolute', left: x, top: y, overflow: 'hidden', backgroundColor, ...box}}
        >
          <LoopingView
            keyframes={run}
            duration={1000 / speed}
            style={{width, height: box.height, marginLeft: -x}}
          >
            <LinearGradient
              colors={[backgroundColor, foregroundColor, backgroundColor]}
              start={{x: 0, y: 0}}
              end={{x: 1, y: 0}}
              style={[StyleSheet.absoluteFill, {opacity: 0.6}]} // its colour may be the page's: the shapes stay
            />
          </LoopingView>
        </View>
      ))}
    </View>
  );
}
