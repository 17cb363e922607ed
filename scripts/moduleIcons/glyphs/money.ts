/** Money; most of them carry a yen sign. */
import * as sign from '../characters';
import {erase, FINE, line, mirror, over, place, solid, WEIGHT, type Drawing} from '../drawing';
import {box, circle, dots, hand, nut, rows, yen} from '../kit';

/**
 * A ring around a yen sign, with a sign of the caller's in its lower right. The arc goes the long
 * way round, anticlockwise from the right over the top to the bottom, about a centre near 11.8,
 * 12, and leaves that corner open. The drawing is therefore added without over and has to keep to
 * the opening; its coordinates are those of the whole icon, not around 0,0.
 */
const yenRing = (drawing: Drawing): Drawing => [
  line('M21.4 9.8A9.8 9.8 0 1 0 13 21.7'),
  place(yen(), 11.9, 11.6),
  drawing,
];

/**
 * place scales the shape of a yen sign but not its pen, so small signs ask for a thinner one: at
 * size 0.55 yen(FINE) is still drawn 1.5 wide. A sign on a solid shape is erased from it and has
 * to come after it. In yen_disc_up_arrow the arrow reaches x 25, which needs the wider 1122 of
 * widths. The hand of hand_arrow_left is mirrored in 24.28 rather than 24 because its width of
 * 1036 makes that many units; change both together. yen_square_hex_nut hands nut and circle to
 * over as one group, so the gap is cleared before either is drawn.
 */
export const money: Record<string, Drawing> = {
  yen_disc_up_arrow: [
    dots(10.6, [11.6, 12]),
    erase(place(yen(2.1), 10.8, 12, 1)),
    over(solid('M20.6 10.6L25 15.8H22.4V22H18.8V15.8H16.2Z', 0.8), 1.1),
  ],
  solid_yen_panel: [
    solid(box(1.6, 6.8, 20.8, 15.4, 2.4)),
    rows(2.2, [5, 19, 3.2]),
    erase(place(yen(2), 12, 14.4, 0.95)),
  ],
  hand_yen_coin: [
    line(hand),
    line('M9.6 11.2A5.3 5.3 0 1 1 15.6 11.2', FINE),
    place(yen(FINE), 12.6, 7.4, 0.55),
  ],
  hand_arrow_left: [mirror(line(hand), 24.28), line('M16.6 11.4V6.6H7.4M10.8 2.8L7 6.6L10.8 10.4', 2.3)],
  solid_hand_yen_coin: [
    solid(
      'M1.8 14.4H6C8 14.4 9 16 11 16H13.6A1.5 1.5 0 0 1 13.6 19H10H14.4L19.8 15.8A1.5 1.5 0 0 1 21.4 18.2L15 22H1.8Z',
      0.6,
    ),
    dots(5.8, [13, 7.2]),
    erase(place(yen(1.4), 13, 7.2, 0.66)),
  ],
  yen_ring_arrow_in: yenRing(line('M22 17.4H15.6M18.6 14L15.2 17.4L18.6 20.8', 2.2)),
  yen_ring_arrow_out: yenRing(line('M15.2 17.4H21.6M18.6 14L22 17.4L18.6 20.8', 2.2)),
  yen_ring_bars: yenRing(line('M15.2 21.6V19M18.6 21.6V13.6M22 21.6V16.6', 2.1)),
  money_bag_yen: [
    line(
      'M9 8C4.6 10.8 2.4 14 2.4 17C2.4 20.2 4.6 21.8 7.6 21.8H16.4C19.4 21.8 21.6 20.2 21.6 17C21.6 14 19.4 10.8 15 8Z',
    ),
    rows(2.2, [7.6, 16.4, 7.8]),
    solid('M8.9 5a3.1 3.1 0 0 1 6.2 0Z', 0.6),
    place(yen(FINE), 12, 15.4, 0.75),
  ],
  solid_money_sack: [
    solid(
      'M8 7.6H16C19.8 10.4 22 14 22 17C22 20.4 20 22 16.8 22H7.2C4 22 2 20.4 2 17C2 14 4.2 10.4 8 7.6Z',
      0.6,
    ),
    solid('M7.8 5L6 2L9.6 3L12 1.6L14.4 3L18 2L16.2 5Z', 0.6),
    erase(place(yen(1.9), 12, 15, 0.82)),
  ],
  yen_square_hex_nut: [
    line(box(2.2, 2.2, 18.8, 18.8, 2.4)),
    place(yen(FINE), 10.2, 10.6, 0.85),
    over(place([nut, line(circle(0, 0, 1))], 17.8, 17.4)),
  ],
  yen_arrows_anticlockwise: [
    place(yen(), 12, 12, 0.9),
    line('M19.6 5.6A9.8 9.8 0 0 0 3.4 7.2M4.4 18.4A9.8 9.8 0 0 0 20.6 16.8'),
    line('M3 2.8V7.6H7.8M21 21.2V16.4H16.2'),
  ],
  yen_hooked_arcs: [
    place(yen(), 12, 12, 0.9),
    line('M2.4 12.4A9.6 9.6 0 0 1 20 6.6H15.8M21.6 11.6A9.6 9.6 0 0 1 4 17.4H8.2'),
  ],
  yen_cycle_arrows: [
    place(yen(), 12, 12, 0.9),
    line('M7.4 3.6A9.6 9.6 0 0 1 21.4 13M16.6 20.4A9.6 9.6 0 0 1 2.6 11'),
    line('M18.2 10.6L21.4 13.6L23 9.8M5.8 13.4L2.6 10.4L1 14.2', WEIGHT),
  ],
  up_arrow_yen: [line('M12 2.2L22 12.4H17V21.8H7V12.4H2Z'), place(yen(FINE), 12, 14.2, 0.72)],
  cart_yen_sign: [
    line('M1.8 2.6H4.4L7 17H19.2L21.6 7.6'),
    dots(1.7, [8.8, 20.8], [17.6, 20.8]),
    place(yen(), 13.6, 8.8, 0.9),
  ],
  book_dollar_sign: [
    solid('M5 1.8H17.4V17H4.6C3.2 17 2 18 2 19.4V4.8A3 3 0 0 1 5 1.8Z', 0.6),
    line('M17.6 18.6H4.6a1.4 1.4 0 0 0 0 3.2H21.4V4', WEIGHT),
    erase(place(sign.dollar, 10.2, 9.4)),
  ],
};
