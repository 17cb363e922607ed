/** Trucks, carts and parcels. */
import {erase, FINE, line, over, place, solid, WEIGHT, type Drawing} from '../drawing';
import {arrow, cart, check, circle, dots, gear, person, rows} from '../kit';

/**
 * Draws vehicles, carts and parcels as layers from back to front, with wheels and badges after the
 * bodies they overlap. Erased layers cut signs out of solid ink: the arrow in truck_arrow_right is
 * a hole in the cargo box, centred on its middle at x = 15.6. In parcel_alarm_clock the clock is
 * cut out first and its hands are inked afterwards; placed earlier, they would vanish with the
 * disc. The stroke there from 18 to 18.05 is so short that it shows as a dot. truck_person_outline
 * extends to x = 27.6, so toPath must get a width beyond that, or findEdges throws.
 */
export const transport: Record<string, Drawing> = {
  truck_minus: [
    line('M9.4 17.4V5H21.8V17.4M9.4 8.6H5.4L2.2 12.8V17.4H6'),
    over(line(circle(6.4, 18.2, 2))),
    over([line(circle(17.2, 17, 4.6)), line('M15.2 17H19.2')]),
  ],
  van_clock_hands: [
    line('M2.2 17.4V12.2L6 5.4H19.8a2 2 0 0 1 2 2V17.4M7 17.8H17'),
    over(line(circle(7, 18.6, 2.2)), 0.8),
    over(line(circle(17, 18.6, 2.2)), 0.8),
    line('M12.8 8V12.4H16.6'),
  ],
  truck_arrow_right: [
    solid('M9 4H22.2V17.2H9ZM1.8 17.2V12L4.6 7.8H7V17.2Z', 0.8),
    over(dots(2.4, [6, 18.4], [17, 18.4]), 0.9),
    erase(place(arrow(7.6, 1.9, 2.6), 15.6, 10)),
  ],
  truck_person_outline: [
    line('M2.2 18.2V3.2H18.4V18.2ZM18.4 7.6H24L27.6 12.8V18.2H18.4'),
    line('M21.6 12.8V10.6H23.2L24.6 12.8Z', 1.2),
    over(line(circle(8, 19.2, 2.2)), 0.8),
    over(line(circle(22.6, 19.2, 2.2)), 0.8),
    place(person, 10.3, 9.8, 0.85),
  ],
  van_circle_gear: [
    line('M2.2 17.6V12.2L6 5.6H19.8a2 2 0 0 1 2 2V17.6M7 18H17'),
    over(line(circle(6.8, 18.8, 2)), 0.8),
    over(line(circle(17.4, 18.8, 2)), 0.8),
    place(gear, 13.2, 11.4, 0.8),
  ],
  hand_truck_box: [
    line('M2 2.6H3.6a2 2 0 0 1 2 2V16.6'),
    line(circle(6.4, 19.2, 2.4)),
    rows(WEIGHT, [10.6, 22, 19.2]),
    line('M9.6 3H21V15H9.6Z'),
    line('M13.2 3V8L15.3 6.4L17.4 8V3', FINE),
  ],
  shopping_cart: [line(cart), dots(2, [8.8, 20.2], [17.4, 20.2])],
  parcel_check: [
    line('M2.4 8.6L5.6 2.4H18.4L21.6 8.6V21.8H2.4ZM2.4 8.6H21.6M9.6 8.6L10.2 2.4M14.4 8.6L13.8 2.4'),
    rows(FINE, [6, 8.2, 13.4], [6, 8.2, 17]),
    place(check(), 14.8, 15.2, 0.95),
  ],
  parcel_alarm_clock: [
    solid('M4.4 2H10.8V6.4H2.2ZM13.2 2H19.6L21.8 6.4H13.2ZM2 8.2H22V22H2Z', 0.6),
    erase([
      dots(4.5, [12, 15.6]),
      line('M6.9 12.2L9 10.3M17.1 12.2L15 10.3', 1.7),
      line('M9.5 18.5L8.2 20.2M14.5 18.5L15.8 20.2', 1.4),
    ]),
    line('M12 13.2V15.8M12 18V18.05', 1.7),
  ],
};
