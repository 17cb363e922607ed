export type Size = {width: number; height: number};

/** Of more pixels a phone can't hold the whole picture in its memory, and Android ends an app that draws one. */
export const MOST_PIXELS = 24_000_000;

/**
 * How to bring a picture to a size: it shrinks to `size`, of which `part` stays. With `crop` the part lies in the middle
 * and has the proportions of that size. No picture is enlarged.
 */
export function fitPicture(picture: Size, crop?: Size, largest?: Size) {
  const width = crop ? Math.min(picture.width, (picture.height * crop.width) / crop.height) : picture.width;
  const height = crop ? Math.min(picture.height, (picture.width * crop.height) / crop.width) : picture.height;
  const scales = [crop, largest].map((limit) =>
    limit ? Math.min(limit.width / width, limit.height / height) : 1,
  );
  const scale = Math.min(1, ...scales);
  const shrink = (length: number) => Math.max(1, Math.round(length * scale));
  const size = {width: shrink(picture.width), height: shrink(picture.height)};
  const part = {width: shrink(width), height: shrink(height)};
  const originX = Math.floor((size.width - part.width) / 2);
  const originY = Math.floor((size.height - part.height) / 2);
  return {size, part: {originX, originY, ...part}};
}
