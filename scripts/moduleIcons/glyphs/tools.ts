/** Tools of those who install. */
import {FINE, line, over, place, solid, WEIGHT, type Drawing} from '../drawing';
import {box, circle, clock, dots, rows, screwdriver, wrench, wrenchOutline} from '../kit';

export const tools: Record<string, Drawing> = {
  wrench_clock: [
    place(wrenchOutline(1.7), 8, 12, 1.02),
    over(place(clock, 16.8, 16.8)),
    line('M16 3.6L17.8 7M19.4 2.8L21.2 6.2M2 17.6L3.2 20.6', FINE),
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
    line('M8.4 8V20M14.8 8V20M2.2 14H21', 1.3),
    over([place(screwdriver, 17.4, 16.4, 0.62, 45), place(wrench, 17.4, 16.4, 0.62, -45)], 0.8),
  ],
  chart_wrench_screwdriver: [
    line('M2.2 2.2V21.8H9'),
    line('M5.6 13.6L9.8 8.6L13 11L20.6 3', 2.4),
    over([place(screwdriver, 16.8, 16.4, 0.66, 45), place(wrench, 16.8, 16.4, 0.66, -45)], 0.8),
  ],
};
