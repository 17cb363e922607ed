/** Clipboards, trays and cards. */
import * as sign from '../characters';
import {erase, FINE, line, over, place, solid, type Drawing} from '../drawing';
import {box, check, circle, clipboard, dots, gear, nut, person, rows, yen} from '../kit';

/**
 * Each list runs from back to front, and the order matters: over and erase cut only what stands
 * before them. In clipboard_node_ring the dots sit on the ring itself (17 - 4.2 = 12.8), so the
 * second over breaks the ring with a gap of 0.6 around each dot. In card_yen_reply_arrow the disc
 * is laid on the card first and the arrow is cut out of it last; the other way round the disc
 * would cover the arrow. wide_card_outline runs to x 29.2 and fits only through its entry in
 * widths: 1334 makes about 31.27 units.
 */
export const boards: Record<string, Drawing> = {
  clipboard_return_character: [clipboard(2.8, 1.6, 18.4, 20.2), place(sign.returned, 12, 13.4)],
  clipboard_two_rows: [
    line(box(2.8, 2.2, 18.4, 19.6, 2.4)),
    rows(2, [9.6, 14.4, 5.6]),
    rows(2.2, [7, 7.4, 11.4], [11, 17.2, 11.4], [7, 7.4, 16.8], [11, 17.2, 16.8]),
  ],
  clipboard_node_ring: [
    clipboard(2.6, 1.6, 16.8, 20.2),
    rows(FINE, [6.6, 15.4, 8.6], [6.6, 10.6, 12.4]),
    over(line(circle(17, 17, 4.2), FINE)),
    over(dots(1.5, [17, 12.8], [13.4, 19.1], [20.6, 19.1]), 0.6),
  ],
  clipboard_yen_nut: [
    line('M2.8 3.6H20.4V21.8H2.8Z'),
    over(solid('M8.6 2H14.6V5.2H8.6Z', 0.4), 0.8),
    place(yen(FINE), 10, 12.6, 0.8),
    over(place(nut, 18, 17.4)),
  ],
  clipboard_offset_sheet: [
    clipboard(2.2, 1.6, 15.4, 17.8),
    rows(FINE, [6, 13.8, 9], [6, 11.6, 13]),
    line('M20.4 7.6a1.4 1.4 0 0 1 1.4 1.4V20a1.8 1.8 0 0 1 -1.8 1.8H8.4'),
  ],
  clipboard_solid_lines: [
    solid(box(2.6, 3.2, 18.8, 19.4, 2.4)),
    over(solid(box(8, 1.4, 8, 5, 1.4)), 0.8),
    erase(dots(1.1, [12, 3.8])),
    erase(rows(1.7, [6.8, 17.2, 10.4], [6.8, 17.2, 14.2], [6.8, 17.2, 18])),
  ],
  clipboard_bar_chart: [clipboard(2.8, 1.6, 18.4, 20.2), line('M7.6 17.4V15M12 17.4V12M16.4 17.4V9.2', 2.3)],
  clipboard_circle_x: [
    clipboard(2.6, 1.6, 16.8, 20.2),
    rows(FINE, [6.6, 15.4, 8.4], [6.6, 11.6, 12], [6.6, 9.4, 15.6]),
    over([line(circle(17.2, 17.2, 4.6), FINE), line('M15.5 15.5L18.9 18.9M18.9 15.5L15.5 18.9', FINE)]),
  ],
  bullet_list_block: [
    solid(box(1.6, 1.6, 20.8, 20.8, 3.2)),
    erase([
      dots(1.1, [6.2, 6], [6.2, 10], [6.2, 14], [6.2, 18]),
      rows(1.7, [10, 18, 6], [10, 18, 10], [10, 18, 14], [10, 18, 18]),
    ]),
  ],
  board_check_person: [
    line(box(2.2, 2.2, 18.4, 18.4, 2.4)),
    place(check(FINE), 7.4, 7.8, 0.7),
    rows(FINE, [12.4, 16.6, 7.8]),
    line(circle(7.2, 14.6, 1.5), FINE),
    over(place(person, 17.2, 16.8)),
  ],
  sheets_in_tray: [
    line('M2.2 13.4H8L9.6 16H14.4L16 13.4H21.8V20.2a1.6 1.6 0 0 1 -1.6 1.6H3.8a1.6 1.6 0 0 1 -1.6 -1.6Z'),
    line('M5 11.2V6H15.8V11.2M9 2.2H19.4V11.2', FINE),
    rows(FINE, [8, 12.8, 8.8], [8, 12.8, 11.4]),
  ],
  tray_two_sheets: [
    line('M2.2 12V20.2a1.6 1.6 0 0 0 1.6 1.6H20.2a1.6 1.6 0 0 0 1.6 -1.6V12', 2.3),
    line('M8.4 17.6V2.4H18.4V17.6Z'),
    line('M5.2 17.6V5.6', 2),
    rows(2.2, [12, 14.8, 7.2], [12, 14.8, 12]),
  ],
  ticket_card_gear: [
    line(box(1.8, 3.2, 20.4, 16.4, 2)),
    place(sign.ticket, 10.2, 11.4, 1.08),
    over(place(gear, 19.4, 18.4, 0.7)),
  ],
  wide_card_outline: [
    line(box(2, 2.6, 27.2, 18.8, 3), 2.2),
    rows(2.2, [2, 29.2, 8.8]),
    rows(2.8, [7.6, 14.6, 15.4]),
  ],
  card_reply_arrow: [
    line('M2.2 4H21.8V20H2.2Z'),
    rows(2, [2.2, 21.8, 8]),
    rows(FINE, [5.8, 8.8, 13.6]),
    over(
      solid(
        'M16.6 11.8L10.8 16.6L16.6 21.4V18.6C19.4 18.4 21 19.2 22.4 21.8C22.4 17.6 20.4 14.8 16.6 14.6Z',
        0.6,
      ),
    ),
  ],
  card_yen_reply_arrow: [
    solid(box(1.4, 2.6, 20.4, 16.8, 2)),
    erase(rows(1.3, [0, 24, 7])),
    erase(place(yen(1.3), 7.6, 13.2, 0.66)),
    over(dots(5.8, [17.2, 17])),
    erase([line('M14.6 16H18a2 2 0 0 1 0 4H16.4M16.6 13.8L14.4 16L16.6 18.2', 1.4)]),
  ],
};
