import {StringUtils} from '../util/StringUtils';

/** One picture or file in a form. Its class says whether it is on the server already. Never changed, only replaced. */
export class TLImageData {
  constructor(
    readonly uri: string,
    readonly name: string,
    readonly previewUri?: string,
    /** Stays when an edit puts a new object in its place. */
    readonly uniqueId = StringUtils.getUniqueId(),
    readonly remark?: string,
    /** The work centre that the file belongs to. */
    readonly wcId?: number,
    readonly wcName?: string,
    /** The accessory type as its name in the user's language, never its code. */
    readonly type?: string,
  ) {}
}
