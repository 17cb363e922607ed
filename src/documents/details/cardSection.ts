import type {GenericDetailItem, GenericDetailSection, SectionTitle} from './GenericDetail';

/** A card of rows. Those that need it have a title, and some at its right a sum. */
export function cardSection(data: GenericDetailItem[], title?: SectionTitle): GenericDetailSection {
  return {
    header: title ? {type: 'titleDesc', ...title} : {type: 'default'},
    data,
    footer: {type: 'default'},
  };
}
