/** All drawings of the module icons, by name. */
import {solid, type Drawing} from './drawing';
import {boards} from './glyphs/boards';
import {charts} from './glyphs/charts';
import {houses} from './glyphs/houses';
import {money} from './glyphs/money';
import {papers} from './glyphs/papers';
import {people} from './glyphs/people';
import {signs} from './glyphs/signs';
import {tools} from './glyphs/tools';
import {transport} from './glyphs/transport';
import {box} from './kit';

/**
 * The groups share one set of names: if two used the same one, the later drawing would silently
 * win. build.ts walks these entries in order and looks up widths and tints by the same name, so
 * renaming a drawing means renaming it there too; a key that matches nothing is ignored. Without a
 * width a drawing counts as 1024, which is 24 units; document_gear with 1072 gets 1072 * 24 / 1024
 * = 25.125.
 */
export const glyphs = {
  ...signs,
  ...people,
  ...houses,
  ...transport,
  ...money,
  ...papers,
  ...boards,
  ...charts,
  ...tools,
};

/** Those wider than high, of 1024. */
export const widths: Record<string, number> = {
  document_gear: 1072,
  yen_disc_up_arrow: 1122,
  person_handshake_badge: 1032,
  truck_person_outline: 1276,
  hand_arrow_left: 1036,
  trend_square_hex_nut: 1030,
  trophy_star_outline: 1162,
  trophy_solid_star: 1066,
  table_crossed_tools: 1033,
  house_blocks_double_arrow: 1059,
  wide_card_outline: 1334,
};

/** Pale shapes behind. */
export const tints: Record<string, Drawing> = {document_truck_tinted: solid(box(7.6, 11, 15.4, 12, 2))};
