import {fitPicture} from './fitPicture';

const square = {width: 210, height: 210};
const largest = {width: 1280, height: 1280};

test.each([
  ['a large one shrinks whole', [4000, 3000], undefined, largest, [0, 0, 4000, 3000], [1280, 960]],
  ['a small one stays', [800, 600], undefined, largest, [0, 0, 800, 600], [800, 600]],
  ['a wide one loses its sides', [4000, 3000], square, undefined, [500, 0, 3000, 3000], [210, 210]],
  [
    'a high one loses its ends',
    [300, 900],
    {width: 200, height: 100},
    largest,
    [0, 375, 300, 150],
    [200, 100],
  ],
  ['a small one is cut, not enlarged', [100, 80], square, largest, [10, 0, 80, 80], [80, 80]],
  ['a line keeps a point of its height', [9000, 1], undefined, largest, [0, 0, 9000, 1], [1280, 1]],
])('%s', (_, [width = 0, height = 0], crop, limit, part, size) => {
  const fit = fitPicture({width, height}, crop, limit);
  expect([fit.part.originX, fit.part.originY, fit.part.width, fit.part.height]).toEqual(part);
  expect([fit.size.width, fit.size.height]).toEqual(size);
});
