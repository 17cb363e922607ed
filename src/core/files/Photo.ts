import {StringUtils} from '../util/StringUtils';

/** A picture of a record or a form, or another file that was put among them. */
export type Photo = {
  uri?: string;
  previewUri?: string;
  /** Of the file. */
  name?: string;
  /** Where it is known: otherwise the names tell. */
  isPicture?: boolean;
};

const getType = (name = '') => /\.[a-z]\w{1,4}$/i.exec(name)?.[0];
const PICTURE_TYPES = /^\.(jpe?g|jfif|png|gif|bmp|webp|avif|hei[cf]|tiff?|svg|ico)$/i;

/**
 * Contracts and drawings are attached on computers, also where photos belong. The server makes previews of pictures alone.
 * What names no type is a photo, as its place says.
 */
export function isPicture({uri, previewUri, name, isPicture: isKnown}: Photo) {
  const type = getType(uri) ?? getType(name);
  return isKnown || !type || PICTURE_TYPES.test(type) || Boolean(previewUri && previewUri !== uri);
}

/** Some records have a path for the name. */
export const getFileName = ({name, uri = ''}: Photo) => StringUtils.getFileNameWithFilePath(name || uri);

/** What stands beside a photo that is too small to bear anything: of a file also its name. */
export const getCaption = (photo: Photo, desc?: string) =>
  StringUtils.join(' ', isPicture(photo) ? undefined : getFileName(photo), desc);
