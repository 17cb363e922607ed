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
  /** That of the page, into which the shapes fade. */
  foregroundColor: string;
  /** How often a second they do so. */
  speed?: number;
};

const fade = {from: {opacity: 1}, to: {opacity: 0.3}};

/** Draws the shapes of what is still loading. They fade and come back, all as one. */
export function Shimmer({width, height, boxes, backgroundColor, foregroundColor, speed = 1}: ShimmerProps) {
  const {t} = useTranslation('components');
  return (
    <View
      accessible
      role="progressbar"
      aria-label={t('loading')}
      style={{width, height, backgroundColor: foregroundColor}}
    >
      <LoopingView keyframes={fade} duration={500 / speed} isSwinging style={StyleSheet.absoluteFill}>
        {boxes.map(({x, y, ...box}) => (
          <View key={`${x} ${y}`} style={{position: 'absolute', left: x, top: y, backgroundColor, ...box}} />
        ))}
      </LoopingView>
    </View>
  );
}
