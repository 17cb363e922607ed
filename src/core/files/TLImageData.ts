import {StringUtils} from '../util/StringUtils';

/** What the user tells of a picture. */
type Details = Partial<Pick<TLImageData, 'remark' | 'wcId' | 'wcName' | 'type'>>;

let lastNumber = 0;

/** One picture or file in a form. Its class says whether it is on the server already. Never changed, only replaced. */
export class TLImageData {
  constructor(
    readonly uri: string,
    readonly name: string,
    readonly previewUri?: string,
    /** Stays the same when an edit replaces the object. The number tells apart pictures made in the same moment. */
    readonly uniqueId = StringUtils.getUniqueId(`_${++lastNumber}`),
    readonly remark?: string,
    /** The work centre that the file belongs to. */
    readonly wcId?: number,
    readonly wcName?: string,
    /** The accessory type as its name in the user's language, never its code. */
    readonly type?: string,
  ) {}

  /** The same picture with other details, as a new object of the same class. */
  with(details: Details): this {
    return Object.assign(Object.create(Object.getPrototypeOf(this) as object) as this, this, details);
  }
}
