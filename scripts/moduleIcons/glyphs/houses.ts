/** Houses: the warehouse and what happens in it. */
import {erase, FINE, line, mirror, over, place, solid, WEIGHT, type Drawing} from '../drawing';
import {arrow, box, dots, gear, house, magnifier, openHouse, rows} from '../kit';

/** Six boxes, stacked in columns of three, two and one from the left. */
const stairs = (x: number, size = 3) => {
  // Neighbouring boxes stand one unit apart, whatever their size.
  const step = size + 1;
  // The index pairs this list of columns with the list of rows below. For i = 4 that is column 1,
  // row 1: with x 5 and size 2.5 the step is 3.5, so the box starts at x 8.5 and y 21.8 - 2.5 -
  // 3.5 = 15.8.
  return [0, 0, 0, 1, 1, 2].map((column, i) => {
    // Rows count upwards from the floor at 21.8, hence the subtraction. Both lists have six
    // entries, so the 0 after ?? is never used.
    const row = [0, 1, 2, 0, 1, 0][i] ?? 0;
    return solid(box(x + column * step, 21.8 - size - row * step, size, size, 0.4));
  });
};

/**
 * The stairs stand on y 21.8 unless moved: house_square_staircase lifts them by 2.8 to 19. mirror
 * in house_stack_arrow_left puts the column of three on the right, from x 17.3 to 19.8. In
 * house_open_hand the erased hand runs on to x 24, past the wall at 22, so that it opens the side
 * of the house. The arrow of house_blocks_double_arrow reaches x 23.4 plus half its pen, about
 * 24.15, and relies on its entry in widths, 1059 or about 24.8 units.
 */
export const houses: Record<string, Drawing> = {
  house_square_staircase: [line(house), place(stairs(6.2, 3), 0, -2.8)],
  house_stack_arrow_left: [
    line(openHouse),
    mirror(stairs(4.2, 2.5)),
    place(arrow(8.6, 2.3, 3.1), 9.4, 12.8, 1, 180),
  ],
  house_stack_arrow_right: [line(openHouse), stairs(5, 2.5), place(arrow(9, 2.3, 3.1), 17.4, 15.2)],
  house_boxes_magnifier: [
    line(house),
    solid([9, 13, 17].map((y) => box(5.8, y, 2.8, 2.8, 0.5)).join('') + box(9.8, 17, 2.8, 2.8, 0.5)),
    place(magnifier, 15, 13.6),
  ],
  house_grid_swap: [
    line(openHouse),
    line([9.6, 13.8, 18].flatMap((y) => [5.6, 9.8].map((x) => box(x, y, 2.4, 2.4, 0.2))).join(''), 1.2),
    over(dots(5.4, [17.2, 16.8])),
    erase(line('M14.4 15.2H19.8L18 13.4M20 18.4H14.6L16.4 20.2', 1.3)),
  ],
  house_open_hand: [
    solid('M2 22V9.4L12 2.2L22 9.4V22Z', 1),
    erase([
      rows(1.3, [5.4, 7, 9.6], [9, 10.6, 9.6], [5.4, 7, 12.2], [9, 10.6, 12.2], [5.4, 7, 14.8]),
      line(
        'M24 14.4H19.4C17.4 14.4 16.8 15.8 15 15.8H12.6a1 1 0 0 0 0 2H15.6M13.4 17.6L8.8 15.8M7.6 16.4L13 19.8H24',
        1.5,
      ),
    ]),
  ],
  house_hand_boxes: [
    line('M21.8 11.4V9.4L12 2.4L2.2 9.4V21.8H8'),
    solid('M10.8 7.6H14V10.6H10.8ZM8.8 11.8H12V14.8H8.8ZM13 11.8H16.2V14.8H13Z', 0.4),
    line('M22.2 16.2H19C17.6 16.2 17.2 17.4 15.4 17.4H9.2a1.2 1.2 0 0 0 0 2.4L13.6 21.8H22.2', WEIGHT),
  ],
  house_blocks_double_arrow: [
    line('M2.4 21.8V9.4L12.4 2.4L22.4 9.4'),
    solid('M6.2 9.8H9.4V13H6.2ZM6.2 14.2H9.4V17.4H6.2ZM6.2 18.6H9.4V21.8H6.2Z', 0.4),
    line('M11.6 17L15.4 13.2V15.4H19.6V13.2L23.4 17L19.6 20.8V18.6H15.4V20.8Z', FINE),
  ],
  warehouse_gear_magnifier: [
    solid('M1.6 22.4V8.8L12 1.8L22.4 8.8V12.4H19V10.6H5V22.4Z', 0.4),
    place(gear, 9.6, 13.6, 0.5),
    solid('M7 17.2H9V19.2H7ZM10.2 17.2H12.2V19.2H10.2ZM7 20.4H9V22.4H7ZM10.2 20.4H12.2V22.4H10.2Z', 0.2),
    over(place(magnifier, 17.4, 17.2), 0.8),
  ],
  shop_front_sign: [
    line('M4.6 10.4V21.8M19.4 10.4V21.8M1.8 21.8H22.2M9.6 21.8V15.4H14.4V21.8'),
    line(box(2.2, 2.8, 19.6, 6.6, 1.4)),
    over(dots(1.2, [7.6, 6.1], [12, 6.1], [16.4, 6.1]), 0.3),
  ],
};
