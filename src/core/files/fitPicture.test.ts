import {fitPicture} from './fitPicture';

const square = {width: 210, height: 210};
const largest = {width: 1280, height: 1280};

test.each([
  ['a large one shrinks whole', [4000, 3000], undefined, largest, [1280, 960], [0, 0, 1280, 960]],
  ['a small one stays', [800, 600], undefined, largest, [800, 600], [0, 0, 800, 600]],
  ['a wide one loses its sides', [4000, 3000], square, undefined, [280, 210], [35, 0, 210, 210]],
  [
    'a high one loses its ends',
    [300, 900],
    {width: 200, height: 100},
    largest,
    [200, 600],
    [0, 250, 200, 100],
  ],
  ['a small one is cut, not enlarged', [100, 80], square, largest, [100, 80], [10, 0, 80, 80]],
  ['a line keeps a point of its height', [9000, 1], undefined, largest, [1280, 1], [0, 0, 1280, 1]],
])('%s', (_, [width = 0, height = 0], crop, limit, size, part) => {
  const fit = fitPicture({width, height}, crop, limit);
  expect([fit.size.width, fit.size.height]).toEqual(size);
  expect([fit.part.originX, fit.part.originY, fit.part.width, fit.part.height]).toEqual(part);
});
