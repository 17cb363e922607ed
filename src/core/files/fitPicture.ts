type Size = {width: number; height: number};

/**
 * How to bring a picture to a size: `part` of it stays, and shrinks to `size`. With `crop` the part lies in the middle
 * and has the proportions of that size. No picture is enlarged.
 */
export function fitPicture(picture: Size, crop?: Size, largest?: Size) {
  const width = crop ? Math.min(picture.width, (picture.height * crop.width) / crop.height) : picture.width;
  const height = crop ? Math.min(picture.height, (picture.width * crop.height) / crop.width) : picture.height;
  const scales = [crop, largest].map((limit) =>
    limit ? Math.min(limit.width / width, limit.height / height) : 1,
  );
  const scale = Math.min(1, ...scales);
  const whole = (length: number) => Math.max(1, Math.round(length));
  return {
    part: {
      originX: Math.floor((picture.width - width) / 2),
      originY: Math.floor((picture.height - height) / 2),
      width: whole(width),
      height: whole(height),
    },
    size: {width: whole(width * scale), height: whole(height * scale)},
  };
}
