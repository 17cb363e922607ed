import {MOST_PIXELS, type Size} from '@/core/files/fitPicture';

/** Enough to read the measures in a drawing once it is zoomed. */
const FINEST = 3;

/** How much larger than in its frame a photo is laid out. `density` is the screen's pixels for each point. */
export function getDetail(photo: Size, frame: Size, density: number) {
  const fit = Math.min(frame.width / photo.width, frame.height / photo.height) * density;
  const pixels = photo.width * fit * (photo.height * fit);
  return Math.min(FINEST, Math.sqrt(MOST_PIXELS / pixels));
}
