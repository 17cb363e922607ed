import {useEffect} from 'react';
import {Gesture} from 'react-native-gesture-handler';
import {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import type {Size} from '@/core/files/fitPicture';

const LARGEST_SCALE = 6;
const DOUBLE_TAP_SCALE = 2.5;

/** A photo pulled up or down by so many points closes the gallery. */
const CLOSING_DISTANCE = 100;

/** In points a second. A swipe as quick as this counts however short it is. */
const QUICK = 600;

type Gallery = {
  frame: Size;
  /** Of the photo in front, in pixels. */
  photoSize: Size;
  index: number;
  lastIndex: number;
  onChangeIndex: (index: number) => void;
  onClose: () => void;
  onLongPress?: () => void;
};

const clamp = (value: number, least: number, most: number) => {
  'worklet';
  return Math.min(Math.max(value, least), most);
};

/** Moves the strip of photos, and the photo in front within its frame, as the fingers do. */
export function useGalleryGestures(gallery: Gallery) {
  const {frame, photoSize, index, lastIndex, onChangeIndex, onClose, onLongPress} = gallery;
  /** Which photo is in front; between two of them while the strip moves. */
  const page = useSharedValue(index);
  /** Where the photo in front stands, from the middle of the frame, and how large it is. */
  const place = useSharedValue({x: 0, y: 0, scale: 1});
  const start = useSharedValue({x: 0, y: 0, scale: 1, page: index, focusX: 0, focusY: 0});

  useEffect(() => {
    page.set(index);
    place.set({x: 0, y: 0, scale: 1});
  }, [index, page, place]);

  const fit = Math.min(frame.width / photoSize.width, frame.height / photoSize.height);

  /** The nearest place at which the photo covers as much of the frame as it can. */
  const within = ({x, y, scale}: {x: number; y: number; scale: number}) => {
    'worklet';
    const roomX = Math.max(0, (photoSize.width * fit * scale - frame.width) / 2);
    const roomY = Math.max(0, (photoSize.height * fit * scale - frame.height) / 2);
    return {x: clamp(x, -roomX, roomX), y: clamp(y, -roomY, roomY), scale};
  };

  /** The place of the photo when it grows and the point under the fingers moves from `start` to this one. */
  const zoom = (scale: number, focusX: number, focusY: number) => {
    'worklet';
    const from = start.get();
    const growth = scale / from.scale;
    return {
      x: focusX - (from.focusX - from.x) * growth,
      y: focusY - (from.focusY - from.y) * growth,
      scale,
    };
  };

  const begin = (focusX = 0, focusY = 0) => {
    'worklet';
    start.set({...place.get(), page: page.get(), focusX, focusY});
  };

  const turnTo = (next: number) => {
    'worklet';
    page.set(
      withTiming(next, {duration: 200}, (isThere) => {
        if (isThere && next !== index) scheduleOnRN(onChangeIndex, next);
      }),
    );
  };

  const pan = Gesture.Pan()
    .withTestId('pan')
    .maxPointers(1)
    .onStart(() => begin())
    .onUpdate(({translationX, translationY}) => {
      const {x, y, scale, page: startPage} = start.get();
      const wanted = {x: x + translationX, y: y + translationY, scale};
      const held = within(wanted);
      const isClosing = scale === 1 && Math.abs(translationY) > Math.abs(translationX);
      place.set(isClosing ? {x: 0, y: translationY, scale} : held);
      // What the photo can't follow moves the strip.
      const beyond = isClosing ? 0 : (held.x - wanted.x) / frame.width;
      page.set(clamp(startPage + beyond, Math.max(index - 1, -0.2), Math.min(index + 1, lastIndex + 0.2)));
    })
    .onEnd(({velocityX, velocityY}) => {
      const {y, scale} = place.get();
      const isPulled = scale === 1 && y !== 0;
      if (isPulled && (Math.abs(y) > CLOSING_DISTANCE || Math.abs(velocityY) > QUICK)) {
        scheduleOnRN(onClose);
        return;
      }
      const moved = page.get() - index;
      const isTurned = Math.abs(moved) > 0.3 || (moved !== 0 && Math.abs(velocityX) > QUICK);
      turnTo(isTurned ? clamp(index + Math.sign(moved), 0, lastIndex) : index);
      if (isPulled) place.set(withTiming({x: 0, y: 0, scale: 1}));
    });

  const pinch = Gesture.Pinch()
    .onStart(({focalX, focalY}) => begin(focalX - frame.width / 2, focalY - frame.height / 2))
    .onUpdate(({scale, focalX, focalY}) => {
      const next = clamp(start.get().scale * scale, 0.7, LARGEST_SCALE);
      place.set(zoom(next, focalX - frame.width / 2, focalY - frame.height / 2));
    })
    .onEnd(() => {
      const {scale} = place.get();
      place.set(withTiming(scale < 1 ? {x: 0, y: 0, scale: 1} : within(place.get())));
    });

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(({x, y}) => {
      const [focusX, focusY] = [x - frame.width / 2, y - frame.height / 2];
      begin(focusX, focusY);
      const isLarge = place.get().scale > 1;
      const next = isLarge ? {x: 0, y: 0, scale: 1} : within(zoom(DOUBLE_TAP_SCALE, focusX, focusY));
      place.set(withTiming(next));
    });

  const longPress = Gesture.LongPress()
    .withTestId('longPress')
    .enabled(Boolean(onLongPress))
    .onStart(() => {
      if (onLongPress) scheduleOnRN(onLongPress);
    });

  return {
    gesture: Gesture.Race(doubleTap, longPress, Gesture.Simultaneous(pan, pinch)),
    strip: useAnimatedStyle(() => ({transform: [{translateX: -page.get() * frame.width}]})),
    photo: useAnimatedStyle(() => {
      const {x, y, scale} = place.get();
      return {transform: [{translateX: x}, {translateY: y}, {scale}]};
    }),
  };
}
