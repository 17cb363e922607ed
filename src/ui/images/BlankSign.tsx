import {StyleSheet, View} from 'react-native';
import {Circle, Path, Rect, Svg} from 'react-native-svg';
import {LoopingView} from '../LoopingView';
import {baseColor} from '../theme/baseColor';

const {100: pale, 300: light, 500: blue} = baseColor.primary;
const swing = {from: {transform: [{rotate: '-3deg'}]}, to: {transform: [{rotate: '3deg'}]}};

/** A sign that waits for its print, swinging on its nail: the picture of empty lists. */
export function BlankSign({size}: {size: number}) {
  const layer = {width: size, height: size, viewBox: '0 0 200 200', style: StyleSheet.absoluteFill};
  return (
    <View aria-hidden style={{width: size, height: size}}>
      <Svg {...layer}>
        <Circle cx={100} cy={100} r={90} fill={blue} fillOpacity={0.07} />
      </Svg>
      <LoopingView
        isSwinging
        keyframes={swing}
        duration={2400}
        style={[StyleSheet.absoluteFill, {transform: [{rotate: '3deg'}], transformOrigin: '50% 15%'}]}
      >
        <Svg {...layer}>
          <Path
            fill={pale}
            d="M46 62H154a10 10 0 0 1 10 10V124L140 148H46a10 10 0 0 1-10-10V72a10 10 0 0 1 10-10z"
          />
          <Path fill={blue} d="M164 124L140 148V132a8 8 0 0 1 8-8z" />
          <Rect
            {...{x: 58, y: 92, width: 74, height: 40, rx: 6, fill: 'none'}}
            {...{stroke: 'white', strokeWidth: 3.5, strokeDasharray: '7 7', strokeLinecap: 'round'}}
          />
          <Path
            fill="none"
            stroke={light}
            strokeWidth={3.5}
            strokeLinejoin="round"
            d="M62 76L100 30L138 76"
          />
          <Path stroke={blue} strokeWidth={8} strokeLinecap="round" d="M62 76h0M138 76h0" />
          <Circle cx={100} cy={30} r={6.5} fill={blue} />
        </Svg>
      </LoopingView>
    </View>
  );
}
