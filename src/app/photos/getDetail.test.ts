/*
 * Checks how much larger than its frame a photo is laid out: threefold at most, and less where
 * that would make too many pixels.
 */
import {getDetail} from './getDetail';

const phone = {width: 411, height: 891};
const tablet = {width: 800, height: 1280};

// At density 3.5 the tall design fits the phone at about 1386 by 3119 pixels, at 2.5 only 990 by
// 2228, which leaves room for the full 3.
test.each([
  ['full detail for a landscape photo', [4000, 3000], phone, 3.5, 3],
  ['less for a tall design on a dense screen', [4724, 10630], phone, 3.5, 2.36],
  ['full detail for the same on a coarser screen', [4724, 10630], phone, 2.5, 3],
  ['less for an upright photo on a tablet', [6120, 8160], tablet, 2, 2.65],
])('%s', (_, [width = 0, height = 0], frame, density, detail) => {
  expect(getDetail({width, height}, frame, density)).toBeCloseTo(detail, 2);
});
