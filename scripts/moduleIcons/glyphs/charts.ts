/** Charts and shares. */
import * as sign from '../characters';
import {erase, FINE, line, over, place, solid, WEIGHT, type Drawing} from '../drawing';
import {box, circle, dots, nut, rows} from '../kit';

/**
 * Order is depth: in binder_bar_chart the window is cut from the solid cover before the bars are
 * drawn into it, or the eraser would take them too. In bars_on_tray the tray's upper edge does not
 * show through the hollow bars, since over clears what its lines enclose. The cuts of
 * pie_chart_three_slices run out to 0 and 24, so they open the rim of the disc. pie_thirds_outline
 * turns one slice, drawn upwards, by 180, 300 and 420 degrees: down, upper left and upper right.
 * Its inner corner lies 1.6 from the centre, which keeps the slices apart.
 */
export const charts: Record<string, Drawing> = {
  bar_chart_up_arrow: [
    rows(WEIGHT, [2.2, 21.8, 21.8]),
    solid('M4 16.6h3v5h-3ZM10.5 14.2h3v7.6h-3ZM17 11h3v10.8h-3Z', 0.6),
    line('M2.8 12.4L7.8 7.6L11.4 10L19.4 3M14.8 2.6H19.8V7.4'),
  ],
  framed_three_bars: [line(box(1.8, 3.2, 20.4, 17.6, 2.4)), line('M7 16.4V13M12 16.4V7.6M17 16.4V10.2', 2.6)],
  bars_trend_arrow: [
    line(
      'M2.6 21.6V17.2H5.2V21.6ZM8.3 21.6V14H10.9V21.6ZM14 21.6V16H16.6V21.6ZM19.2 21.6V11H21.8V21.6Z',
      FINE,
    ),
    line('M2.4 12.2L8 7L12.4 10L19.6 3M15 2.6H20V7.4'),
  ],
  bars_on_tray: [
    line('M5 14.6H19L21.8 21.8H2.2Z'),
    over(line('M6 18V8.4H8.8V18ZM10.6 18V2.2H13.4V18ZM15.2 18V11.4H18V18Z', FINE), 0.4),
  ],
  binder_bar_chart: [
    solid(box(4, 1.6, 18.4, 20.8, 2)),
    over(line('M2.2 7.6H6M2.2 16.4H6', 2), 0.8),
    erase(solid(box(8.2, 4.8, 11.2, 14.4, 0.8))),
    line('M10.6 16.6V12.4M13.8 16.6V7.6M17 16.6V13.8', 1.9),
  ],
  pie_chart_slice_apart: [
    line('M10.6 4.2A8.8 8.8 0 1 0 19.8 13.4H10.6Z'),
    line('M14.4 2.2A8 8 0 0 1 21.8 9.6H14.4Z'),
  ],
  pie_chart_slice_raised: [
    line('M12.5 3.8A9 9 0 1 0 20.2 11.5'),
    over(line('M13.2 2.2A8.6 8.6 0 0 1 21.8 10.8H13.2Z'), 0.9),
    line('M6.4 12.8V9.6'),
  ],
  pie_chart_three_slices: [dots(10.6, [12, 12]), erase(line('M12 0V12H24M12 12L3 22', 1.8))],
  pie_thirds_outline: [0, 120, 240].map((turn) =>
    place(line('M0 -1.6L-8 -6.2A9.3 9.3 0 0 1 8 -6.2Z', WEIGHT), 12, 12, 1, turn + 180),
  ),
  easel_line_chart: [
    line(box(2.2, 4, 19.6, 11.8, 1.2)),
    line('M12 4V2.2M6.6 16.4L4.2 21.8M17.4 16.4L19.8 21.8'),
    line('M6.4 11.8L9.8 8.4L13 11L17.6 7.4', FINE),
    line(circle(12, 19.6, 1.7), FINE),
  ],
  trend_square_hex_nut: [
    line(box(2.2, 2.2, 18.6, 18.6, 2)),
    line('M5.8 12.4L9.4 8.6L12.2 11.2L16.8 6.4M13.2 6H17.2V10M6 16.6H9.4', FINE),
    over(place(nut, 18.9, 17.6)),
  ],
  podium_one_two_three: [
    line('M2.2 21.8V14.6H8.6V11.2H15.4V16.4H21.8V21.8Z'),
    place(sign.one, 12, 5.4),
    place(sign.two, 5.2, 9),
    place(sign.three, 18.8, 10.8),
  ],
};
