import {TLImageDataLocal} from '@/core/files/TLImageDataLocal';

/** A picture as the phone's camera or album gives it. */
export const takenPhoto = (name: string) =>
  new TLImageDataLocal(`file:///${name}`, name, 4, 3, 9, 'image/jpeg');
