import {getTicks} from './AmountAxes';

test.each([
  [
    [0, 5, 20],
    [0, 5, 10, 15, 20],
  ],
  [
    [89_857, 53_914],
    [0, 25_000, 50_000, 75_000, 100_000],
  ],
  [
    [-1234, 800],
    [-2000, -1000, 0, 1000],
  ],
  [[], [0, 1]],
])('round amounts enclose %p and nothing', (amounts, expected) => {
  expect(getTicks(amounts)).toEqual(expected);
});
