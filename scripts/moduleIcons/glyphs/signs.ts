/** Signs that stand for themselves. */
import * as sign from '../characters';
import {FINE, line, over, place, solid, WEIGHT, type Drawing} from '../drawing';
import {box, circle, dots, repeated, rows} from '../kit';

/**
 * Builds icon drawings as plain data when the module loads, in the 24-high space that trace.ts
 * walks. An entry lists its layers from back to front, and inkDistance goes through them in that
 * order, so moving one can change the picture. Two helpers feed the table: star gives a bare
 * outline around 0,0 that still needs line or solid and then place, while calendar wraps a
 * finished character in a complete drawing.
 */
const star = (r: number) => repeated(5, [0, r], [0.5, r * 0.45]);

/**
 * The frame spans 4.2 to 21.8 in height and its filled head ends at 7.6, so the character's origin
 * at 12, 14.8 lies about midway in the room left below. A character must therefore be drawn around
 * 0,0. The two rings cross the frame's top edge at 4.2 and have to follow both layers beneath
 * them.
 */
const calendar = (character: Drawing): Drawing => [
  line(box(2.2, 4.2, 19.6, 17.6, 2)),
  solid('M3 4.6H21V7.6H3Z', 0.8),
  over(line('M7.3 2.2V5M16.7 2.2V5'), 0.7),
  place(character, 12, 14.8, 0.95),
];

/**
 * Parts that meet share numbers, so move them together: in hierarchy_three_nodes the lower boxes
 * start at 1.6, 9.2 and 16.8 and are 5.6 wide, which puts their middles at 4.4, 12 and 19.6, where
 * the connector comes down. The two arrows with bars mirror each other about y = 12, as 2.6
 * becomes 21.4. trophy_star_outline reaches x = 24.8, so toPath needs a larger width than its
 * default 24, or findEdges throws.
 */
export const signs: Record<string, Drawing> = {
  list_three_bullets: [
    dots(1.9, [3.4, 4.6], [3.4, 12], [3.4, 19.4]),
    rows(2.4, [9.2, 21.6, 4.6], [9.2, 21.6, 12], [9.2, 21.6, 19.4]),
  ],
  siren_beacon: [
    line('M5.4 21.8V15.8a6.6 6.6 0 0 1 13.2 0V21.8M2.2 21.8H21.8M9.2 17.6V15.8'),
    line('M12 2.2V4.8M4.4 4.8L6 6.8M19.6 4.8L18 6.8M1.8 11.4L3.8 12.2M22.2 11.4L20.2 12.2'),
  ],
  clock_outline: [line(circle(12, 12, 9.8)), line('M12 6.2V12.4H16.4')],
  hourglass_outline: [
    line('M4.4 2.2H19.6M4.4 21.8H19.6M6.2 2.2V6.4L11 12L6.2 17.6V21.8M17.8 2.2V6.4L13 12L17.8 17.6V21.8'),
    rows(WEIGHT, [10.8, 13.2, 18]),
  ],
  lightning_bolt_outline: [line('M14 2.2L4.4 13.4H10.8L9.4 21.8L19.6 10H13Z', 2.1)],
  ring_three_nodes: [
    line(circle(12, 13, 8.2)),
    over(line(circle(12, 4.6, 2.4) + circle(4.8, 17.8, 2.4) + circle(19.2, 17.8, 2.4))),
  ],
  hierarchy_three_nodes: [
    line(box(7.6, 2.2, 8.8, 6, 1.4)),
    line('M12 8.2V15M4.4 15.5V12.2H19.6V15.5', FINE),
    solid(box(1.6, 16, 5.6, 6, 1) + box(9.2, 16, 5.6, 6, 1) + box(16.8, 16, 5.6, 6, 1)),
  ],
  circle_three_dots: [line(circle(12, 12, 9.6), 2.2), dots(1.5, [7.2, 12], [12, 12], [16.8, 12])],
  scan_frame_line: [
    line(
      'M3.6 8V5.6a2 2 0 0 1 2 -2H8M16 3.6H18.4a2 2 0 0 1 2 2V8M20.4 16V18.4a2 2 0 0 1 -2 2H16M8 20.4H5.6a2 2 0 0 1 -2 -2V16',
      2.2,
    ),
    rows(2.2, [2.2, 21.8, 12]),
  ],
  down_arrow_two_bars: [
    rows(2.2, [8.8, 15.2, 2.6], [8.8, 15.2, 6.4]),
    solid('M8.7 9.8H15.3V14H19.8L12 22L4.2 14H8.7Z', 0.8),
  ],
  up_arrow_two_bars: [
    rows(2.2, [8.8, 15.2, 21.4], [8.8, 15.2, 17.6]),
    solid('M8.7 14.2H15.3V10H19.8L12 2L4.2 10H8.7Z', 0.8),
  ],
  trophy_cup_outline: [
    line(
      'M7 4.6H2.6C2.6 8.4 4 10.6 7.2 10.8M17 4.6H21.4C21.4 8.4 20 10.6 16.8 10.8M12 14.6V21.8M7.2 21.8H16.8',
    ),
    over(line('M7 2.2H17V9.5a5 5 0 0 1 -10 0Z'), 0),
    line('M10 5.4V8.2'),
  ],
  trophy_star_outline: [
    line(
      'M8 4.6H2.4C2.4 9 4.2 11.8 8.6 12.2M19.2 4.6H24.8C24.8 9 23 11.8 18.6 12.2M13.6 16V21.8M8.4 21.8H18.8',
    ),
    over(line('M8 2.2H19.2V10.5a5.6 5.6 0 0 1 -11.2 0Z'), 0),
    place(line(star(2.7), 1.1), 13.6, 8.6),
  ],
  trophy_solid_star: [
    line('M6.9 4.6H2.3C2.3 8.6 3.9 11 7.5 11.4M18.1 4.6H22.7C22.7 8.6 21.1 11 17.5 11.4', 2.2),
    over(line('M6.9 2.2H18.1V10.5a5.6 5.6 0 0 1 -11.2 0Z', 2.2), 0),
    solid('M11.5 16H13.5L15.1 19.6H9.9Z', 0.6),
    line('M8.9 21H16.1', 3),
    place(solid(star(3.2), 0.4), 12.5, 8.4),
  ],
  rosette_ribbon_medal: [
    line('M7.6 13.6L4.6 21L8 20.4L10 22L12 17L14 22L16 20.4L19.4 21L16.4 13.6', WEIGHT),
    over(line(circle(12, 8.6, 6.4))),
    line(circle(12, 8.6, 2.6), FINE),
  ],
  photo_stack: [
    line(box(2.2, 2.2, 13.8, 12, 1.4)),
    over(line(box(5, 5, 13.8, 12, 1.4)), 0.4),
    over(line(box(7.8, 8, 14, 13.8, 1.4)), 0.6),
    dots(1.5, [12, 12]),
    solid('M10 19.6L13.2 15.6L14.8 17.4L17 14.4L19.8 19.6Z', 0.2),
  ],
  briefcase_clasp: [
    line(box(2.2, 6.6, 19.6, 14.6, 2)),
    line('M8 6.6V4.4a1.8 1.8 0 0 1 1.8 -1.8H14.2a1.8 1.8 0 0 1 1.8 1.8V6.6M2.2 13H21.8'),
    over(solid(box(9.8, 11, 4.4, 4.4, 1)), 0.8),
  ],
  calendar_today_character: calendar(sign.today),
  calendar_tomorrow_character: calendar(sign.tomorrow),
};
