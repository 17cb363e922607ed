import type {ModuleGlyph} from '../moduleIcons';

/** Three rows of a dot and a bar. */
export const listThreeBullets: ModuleGlyph = {
  paths: [192, 512, 832].flatMap((y) => [
    {d: `M64 ${y}a72 72 0 1 0 144 0a72 72 0 1 0-144 0z`},
    {d: `M336 ${y - 56}h568a56 56 0 0 1 0 112h-568a56 56 0 0 1 0-112z`},
  ]),
};
