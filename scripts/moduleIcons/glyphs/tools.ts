/** Tools of those who install. */
import {erase, FINE, line, over, place, solid, WEIGHT, type Drawing} from '../drawing';
import {box, circle, crossedTools, dots, rows, wrench, wrenchOutline} from '../kit';

/**
 * Combines the kit's wrenches and crossed tools with a clock, circle, window, table or chart.
 * Where crossedTools lands on other lines, an erased disc first clears the ground at the same
 * centre, 16.8, 16.6 in the table. Move both together and keep the disc first, since an erased
 * layer cuts whatever precedes it.
 */
export const tools: Record<string, Drawing> = {
  wrench_clock: [
    place(wrench, 7.4, 12, 1.05),
    over([line(circle(16.4, 15.8, 5.4)), line('M16.4 12.8V16.2H18.8', FINE)]),
  ],
  wrench_in_circle: [line(circle(12, 12, 9.6), 2.2), over(place(wrench, 13.2, 13.2, 0.92, -45), 0.9)],
  window_with_wrench: [
    line(box(2.2, 2.8, 19.6, 18.4, 2)),
    rows(WEIGHT, [2.2, 21.8, 8]),
    dots(0.8, [5.8, 5.4], [8.4, 5.4]),
    rows(FINE, [5.8, 11.4, 12], [5.8, 9.4, 15.8]),
    over(place(wrenchOutline(), 16.6, 16, 0.66, 45)),
  ],
  table_crossed_tools: [
    line(box(2.2, 2.8, 18.8, 17.6, 1.6)),
    solid('M2.8 3.6H20.4V7.6H2.8Z', 0.6),
    line('M8.4 8V20', FINE),
    erase(dots(7, [16.8, 16.6])),
    place(crossedTools, 16.8, 16.6),
  ],
  chart_wrench_screwdriver: [
    line('M2.2 2.2V21.8H9'),
    line('M6 12L10 7.4L13 9.4L19.6 2.8', 2.2),
    erase(dots(6.4, [16.8, 16.8])),
    place(crossedTools, 16.8, 16.8),
  ],
};
