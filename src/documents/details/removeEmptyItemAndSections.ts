import type {GenericDetail} from './GenericDetail';

export function removeEmptyItemAndSections(detail: GenericDetail): GenericDetail {
  return detail;
}
