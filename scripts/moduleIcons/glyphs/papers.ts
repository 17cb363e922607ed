/** Sheets of paper, most with a sign over their lower right corner. */
import {FINE, line, over, place, type Drawing} from '../drawing';
import {
  box,
  check,
  circle,
  clock,
  gear,
  person,
  rows,
  sheet,
  stamp,
  truck,
  truckOutline,
  wrenchOutline,
  yen,
} from '../kit';

/**
 * Rows mostly shorten towards the bottom to leave room for the sign, and over clears the rest. In
 * receipt_chart_yen_coin the coin's ring of radius 4.6 and weight 1.5 is erased with weight 3.5,
 * so all within 4.6 + 1.75 = 6.35 of its centre goes, chart and paper edge alike, before ring and
 * yen are drawn. folded_page_plus needs no over: its outline stops at 20.4, 11.5 and starts again
 * at 11, 21.8. document_wrench turns its wrench by -45 degrees, anticlockwise as y points down.
 * document_truck_tinted also has a shape in tints, found by this name.
 */
export const papers: Record<string, Drawing> = {
  rounded_sheet_stamp: [
    line(box(2.8, 2.2, 16.8, 19.6, 2.4)),
    rows(FINE, [6.8, 15.6, 6.8], [6.8, 13.6, 10.6], [6.8, 9.6, 14.4]),
    over(place(stamp, 17, 16.4)),
  ],
  document_with_stamp: [
    sheet(2.8, 2.2, 16.4, 19.6),
    rows(FINE, [6.6, 12, 7.6], [6.6, 10.8, 11.4], [6.6, 9.4, 15.2]),
    over([
      line(circle(17, 11.6, 2)),
      line('M17 13.8V17M12.6 20.2V19.4a2 2 0 0 1 2 -2H19.4a2 2 0 0 1 2 2V20.2ZM12.6 22.2H21.4', FINE),
    ]),
  ],
  document_gear: [
    sheet(2.6, 2.2, 16, 19.6),
    rows(FINE, [6.4, 11.6, 7.8], [6.4, 11, 12], [6.4, 9.4, 16.2]),
    over(place(gear, 18.7, 16.8, 1.12)),
  ],
  document_wrench: [sheet(3.2, 2.2, 17.6, 19.6), place(wrenchOutline(), 11.8, 13.4, 0.72, -45)],
  document_yen_folded: [
    sheet(3.2, 2.2, 17.6, 19.6),
    place(yen(FINE), 9, 9.6, 0.72),
    rows(FINE, [14.4, 16.8, 11.6], [7, 17, 15.4], [7, 13.6, 18.4]),
  ],
  document_lines_clock: [
    line(box(2.8, 2.2, 16.4, 19.6, 1.6)),
    rows(FINE, [6.6, 15.4, 6.4], [6.6, 15.4, 10], [6.6, 10.4, 13.6], [6.6, 9.4, 17.2]),
    over(place(clock, 17.2, 17.2)),
  ],
  document_with_truck: [
    line(box(2.8, 2.2, 16.4, 19.6, 1.6)),
    rows(FINE, [6.6, 15.4, 6.4], [6.6, 15.4, 9.6], [6.6, 9, 12.8]),
    over(place(truckOutline, 15.6, 17.8)),
  ],
  document_truck_tinted: [
    sheet(2.8, 2.2, 16.4, 19.6),
    rows(FINE, [6.6, 12, 6.6], [6.6, 11, 10], [6.6, 8.6, 13.4]),
    over(place(truck, 15.8, 17.2)),
  ],
  folded_page_plus: [
    line('M8 2.2H18.8a1.6 1.6 0 0 1 1.6 1.6V11.5M11 21.8H5.2a1.6 1.6 0 0 1 -1.6 -1.6V6.8L8 2.2V6.8H3.6'),
    line('M17.4 13.4V21.8M13.2 17.6H21.6', 2.3),
  ],
  sheet_lines_check: [
    line(box(2.8, 2.2, 17.6, 19.6, 2.4)),
    rows(FINE, [6.8, 16.4, 6.8], [6.8, 16.4, 10.6], [6.8, 9.6, 14.4]),
    over(place(check(2.3), 17, 17.2, 1.25)),
  ],
  sheet_lines_person: [
    line(box(2.8, 2.2, 17.2, 19.6, 2.4)),
    rows(FINE, [6.8, 15.6, 6.8], [6.8, 10.8, 10.8], [6.8, 9.6, 14.8]),
    over(place(person, 17, 16.8)),
  ],
  sheet_yen_cycle: [
    line(box(2.8, 2.2, 16.4, 19.6, 2.4)),
    place(yen(FINE), 11, 9, 0.75),
    over([
      line('M13.4 17A4.2 4.2 0 0 1 20.8 14.6M21.8 18A4.2 4.2 0 0 1 14.4 20.4', FINE),
      line('M21.2 12.2V15H18.4M14 22.4V20H16.8', FINE),
    ]),
  ],
  receipt_chart_yen_coin: [
    line(
      'M19.6 10V3.2a1 1 0 0 0 -1 -1H4a1 1 0 0 0 -1 1V21L5.6 19.4L8.2 21L10.8 19.4L13.4 21L16 19.4L19.6 21Z',
    ),
    line('M6.8 6V14.6H15.4M9.2 11.4L11.6 8.8L13.4 10.2L16 6.8', FINE),
    over([line(circle(17.2, 17.2, 4.6), FINE), place(yen(1.2), 17.2, 17.1, 0.48)]),
  ],
};
