/** People, with what they work with. */
import * as sign from '../characters';
import {erase, FINE, line, over, place, solid, WEIGHT, type Drawing} from '../drawing';
import {box, bust, check, circle, dots, rows, wrench, yen} from '../kit';

/**
 * A diamond 3.4 wide, from y 15.4 to 20.4: for x 12 it spans 10.3 to 13.7 before the pen rounds
 * it. Only x can vary, so it suits a bust whose chest lies at this height.
 */
const tie = (x: number) => solid(`M${x} 15.4L${x + 1.7} 17.6L${x} 20.4L${x - 1.7} 17.6Z`, 0.4);

/**
 * The same x centres both parts. The width goes to the bust alone; the tie keeps its size on
 * narrow and wide shoulders.
 */
const personWithTie = (x: number, width = 17) => [bust(x, width), tie(x)];

/**
 * Made around 0,0 for place. The two cuffs are paths of two points, which enclose nothing: what
 * shows is their pen of 2. The eraser comes last to cut the line between the hands out of the
 * shape before it. over skips erased layers when it clears its gap, so this cut does not widen the
 * gap.
 */
const handshake: Drawing = [
  solid('M-7.6 -3.8L-6.6 3M7.6 -3.8L6.6 3', 2),
  solid('M-4.8 -3.6L-1 -4.6L4.8 -3.6L4.2 2.4L0.8 5.2H-0.8L-4.2 2.2Z', 1),
  erase(line('M1 -5L-1.8 -0.8C-0.6 0.4 0.6 0.2 1.8 -1L5 2', 1.3)),
];

/**
 * Three bars around 0,0. Their edges are 1.5 apart, and the pen of 0.8 leaves 0.7 between them.
 * Under over each eraser is 2.8 wide, so the cleared areas meet and nothing behind shows between
 * the coins.
 */
const coins = [
  solid('M-4.4 -4.2H4.4V-2.4H-4.4Z', 0.8),
  solid('M-4.4 -0.9H4.4V0.9H-4.4Z', 0.8),
  solid('M-4.4 2.4H4.4V4.2H-4.4Z', 0.8),
];

/**
 * Parts laid on with one over share one gap, while later parts are drawn inside it:
 * courier_holding_box adds tape and marks after the box, whose over would otherwise wipe them out.
 * The shoulders use S, which mirrors the last control point: in two_persons_staggered 4.6 turns
 * round 8.8 to 13, so both sides match. person_tie_waves repeats one wave at three heights; a
 * control point 2 off the line bends it by 1. In worker_helmet_wrench the slits start at y 0,
 * above the helmet, to open its top edge. hexagon_people_group leaves its right side open from y
 * 10 to 14.
 */
export const people: Record<string, Drawing> = {
  headset_agent: [
    line(circle(12, 8.6, 3.7)),
    line('M5.4 9.8V8.8a6.6 6.6 0 0 1 13.2 0V9.8'),
    line('M5.2 8.8V11M18.8 8.8V11', 2.6),
    line('M18.6 11.6C18.4 13.6 16.6 14.6 14 14.6', FINE),
    line('M3 21.8C3.6 18.6 7 17.4 12 17.4S20.4 18.6 21 21.8'),
  ],
  two_persons_staggered: [
    line(circle(17, 6, 3.3)),
    line('M15 12.6C19.6 12 21.8 14.6 21.8 18H17'),
    over([line(circle(8.8, 8.4, 3.8)), line('M2.2 21.8C2.2 17.6 4.6 15.4 8.8 15.4S15.4 17.6 15.4 21.8Z')]),
  ],
  two_busts_open_shoulders: [
    line(circle(8.8, 7.4, 4.2)),
    line('M1.8 21.4C1.8 17 4.4 14.8 8.8 14.8S15.8 17 15.8 21.4'),
    line('M15.4 3.4A4.2 4.2 0 0 1 15.4 11.4M18.4 15.2C21 16 22.2 18.2 22.2 21.4'),
  ],
  person_tie: personWithTie(12, 19),
  person_tie_bars: [personWithTie(9.4, 14.4), rows(2, [15.8, 22, 8], [17.4, 22, 12], [19.6, 22, 16])],
  person_tie_waves: [
    personWithTie(9.6, 14.8),
    over(
      [14, 17.6, 21.2].map((y) => line(`M12.8 ${y}q1.5 -2 3 0q1.5 2 3 0q1.5 -2 3 0`, FINE)),
      0.5,
    ),
  ],
  person_plus: [
    line(circle(10.4, 7, 4.6), 2.3),
    line('M2 21.6C2 17 5.4 14.8 10.4 14.8', 2.3),
    line('M17.4 13.6V21.8M13.3 17.7H21.5', 2.3),
  ],
  person_supply_character: [
    line(circle(9, 6, 3.8)),
    line('M2 21.6C2 16.4 4.4 13.6 9 13.6'),
    solid('M9 15L10 17L9 20.6L8 17Z', 0.4),
    over(place(sign.supply, 17, 16, 0.95), 0.6),
  ],
  person_handshake_badge: [
    line(circle(8.6, 5.4, 3.6)),
    line('M1.6 21.6C1.6 17.6 2.6 14.6 5 13.2'),
    over(place(handshake, 14.4, 16.8)),
  ],
  person_yen_sign: [
    line(circle(10.4, 6.6, 4.2)),
    line('M2 21.6C2 16.6 5.4 14.4 10.4 14.4'),
    place(yen(FINE), 17.4, 16.6, 0.95),
  ],
  person_yen_coin: [bust(9.8, 15.6), over(dots(5.6, [17, 16.8])), erase(place(yen(1.3), 17, 16.8, 0.62))],
  person_badge_card: [
    line(
      'M6.4 4H4.6a2.4 2.4 0 0 0 -2.4 2.4V19.4a2.4 2.4 0 0 0 2.4 2.4H19.4a2.4 2.4 0 0 0 2.4 -2.4V6.4a2.4 2.4 0 0 0 -2.4 -2.4H17.6M9.8 4H14.2',
    ),
    line(circle(12, 10.4, 2.5)),
    line('M7 18.4C7 16.4 8.8 15.6 12 15.6S17 16.4 17 18.4', WEIGHT),
  ],
  person_calendar_check: [
    bust(10, 15.6),
    over([line(box(12.6, 12.6, 9.4, 9.2, 1.2), FINE), line('M15 12.4V11.4M19.6 12.4V11.4', FINE)]),
    place(check(FINE), 17.3, 17.3, 0.62),
  ],
  person_with_document: [
    dots(4.8, [9.8, 6.6]),
    line('M2 21.6C2 17 5 14.8 9.8 14.8'),
    over([line('M13 13H18.4L21.8 16V21.8H13Z', FINE), rows(1.3, [15.4, 17, 16.6], [15.4, 19.4, 19])]),
  ],
  person_three_lines: [
    line(circle(9, 7, 4.4)),
    line('M2.2 21.8a6.8 6.8 0 0 1 13.6 0Z'),
    rows(2, [17.4, 21.8, 4], [17.4, 21.8, 8], [17.4, 21.8, 12]),
  ],
  person_monitor_chart: [
    dots(4.2, [16.2, 5.6]),
    solid('M8.6 18C8.6 13.6 11.4 11.2 16.2 11.2S22.6 13.6 22.6 18Z'),
    over(line(box(2.2, 10.8, 13.8, 8, 1))),
    line('M9.1 18.8V22M6 22H12.2', FINE),
    line('M4.8 16.6V15.6M6.6 16.6V14.4M8.4 16.6V13.4M10.2 16.6V14.8M12 16.6V13.8M13.6 16.6V12.8', 0.9),
  ],
  hexagon_people_group: [
    line('M21 10V7L12 1.9L3 7V17L12 22.1L21 17V14'),
    dots(1.7, [7.8, 10.6], [16.2, 10.6]),
    solid('M5.4 16C5.4 13.8 6.2 13 7.8 13H16.2C17.8 13 18.6 13.8 18.6 16Z'),
    over([dots(2.1, [12, 9.4]), solid('M8.6 17.4C8.6 14.2 9.8 12.6 12 12.6S15.4 14.2 15.4 17.4Z')], 0.7),
  ],
  running_courier_parcels: [
    dots(2.3, [11.6, 4]),
    line('M11.6 2.6H15.4', FINE),
    line('M11 8.6L9.8 14.2L13.4 17L12.2 21.8M9.8 14.2L8.6 18L4.8 19.2', 2.4),
    line('M11.6 9L14 12H17', 2),
    solid('M16.4 9.6H21.6V13.2H16.4ZM17 5H21V8.2H17Z', 0.6),
    rows(1.4, [2.4, 6.6, 5.4], [1.8, 7, 8.6], [2.4, 6.4, 11.8], [1.8, 5, 15]),
  ],
  courier_holding_box: [
    line('M7.6 7.4a4.4 4.4 0 0 0 8.8 0'),
    solid('M7.2 6.2V5.4a4.8 4.8 0 0 1 9.6 0V6.2Z', 0.4),
    line('M6.4 6.6H17.6', FINE),
    line('M2.2 19.6C2.2 15.6 4.6 13.6 8 13.4M21.8 19.6C21.8 15.6 19.4 13.6 16 13.4'),
    over(line(box(5.6, 13.6, 12.8, 8.2, 0.8))),
    line('M12 13.6V17', 2.2),
    rows(1.3, [8, 9.2, 19.2], [14.8, 16, 19.2]),
  ],
  worker_helmet_wrench: [
    solid('M5.8 6.8a5 5 0 0 1 10 0Z', 0.4),
    erase(line('M9.4 0V5M12.2 0V5', 0.9)),
    rows(FINE, [4.4, 17.2, 7.6]),
    line('M6.8 8.6a4 4 0 0 0 8 0'),
    line('M2.2 21.8C2.2 17.6 5.4 15.4 10.8 15.4'),
    over(place(wrench, 17.4, 16.8, 0.62, 45)),
  ],
  person_tie_coins: [personWithTie(10.6), over(place(coins, 17.4, 17.2))],
};
