import {baseColor, type ColorScale} from '@/ui/theme/baseColor';
import {listThreeBullets} from './glyphs/listThreeBullets';

/** The colours of an icon: of its glyph, and of the box around it in the light scheme. */
export type ModuleIconFamily = {color: string; bgColor: string};

/** The drawing of an icon: filled shapes, all in one colour, in a box 1024 high. */
export type ModuleGlyph = {
  /** Of the box; 1024 by default. */
  width?: number;
  paths: readonly {d: string; opacity?: number}[];
};

export type ModuleIcon = {
  family: keyof typeof moduleIconFamilies;
  /** A function, so that a glyph is evaluated when it is first shown. */
  glyph: () => ModuleGlyph;
};

const family = (scale: ColorScale): ModuleIconFamily => ({color: scale[500], bgColor: scale[100]});

export const moduleIconFamilies = {
  blue: family(baseColor.blue),
  darkBlue: family(baseColor.darkBlue),
  red: family(baseColor.red),
  green: family(baseColor.green),
  warning: family(baseColor.warning),
  gray: family(baseColor.gray),
  yellow: family(baseColor.yellow),
  purple: family(baseColor.purple),
  amber: family(baseColor.amber),
  pink: family(baseColor.pink),
};

/** For modules that have no icon of their own. */
export const defaultModuleIcon: ModuleIcon = {family: 'blue', glyph: () => listThreeBullets};

/** The icons by the codes of their modules. */
export const moduleIcons: ReadonlyMap<string, ModuleIcon> = new Map();
