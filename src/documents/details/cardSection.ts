import type {GenericDetailItem, GenericDetailSection, SectionHeader} from './GenericDetail';

/** A card of rows; mostly it has no title of its own. */
export function cardSection(
  data: GenericDetailItem[],
  header: SectionHeader = {type: 'default'},
): GenericDetailSection {
  return {header, data, footer: {type: 'default'}};
}
