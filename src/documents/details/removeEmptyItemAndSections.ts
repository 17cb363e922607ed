import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import type {
  GenericDetail,
  GenericDetailExpandItem,
  GenericDetailItem,
  SetupPersonOrder,
} from './GenericDetail';

/** Leaves out every row that has nothing to show, and every card without rows. */
export function removeEmptyItemAndSections(detail: GenericDetail): GenericDetail {
  for (const section of detail.sections) {
    section.data.forEach(removeEmptyParts);
    section.data = section.data.filter((item) => !isEmpty(item));
  }
  detail.sections = detail.sections.filter(({data}) => data.length > 0);
  return detail;
}

export function isEmptyGenericDetailExpandItem(line: GenericDetailExpandItem) {
  return line.type === 'photos' ? !line.images?.length : !line.desc;
}

function removeEmptyParts(item: GenericDetailItem) {
  if (item.type === 'Amount') item.items = item.items?.filter(({amount}) => amount);
  if (item.type !== 'ProjectDetail') return;
  item.items = item.items?.filter((line) => !isEmptyGenericDetailExpandItem(line));
  item.expandItems = item.expandItems?.filter((line) => !isEmptyGenericDetailExpandItem(line));
}

function isEmpty(item: GenericDetailItem) {
  switch (item.type) {
    case 'Date':
      return !item.value;
    case 'TitleDesc':
      return !item.desc;
    case 'Tags':
      return !item.tags;
    case 'Amount':
      return !item.items?.length;
    case 'Photos':
    case 'Accessories':
      return !item.data?.length;
    case 'images':
      return !item.images.length;
    case 'setupPerson':
      return !item.data.setupIdStr && !isManager(item.data);
    default:
      return false;
  }
}

/** Who manages an installation sees the row without installers, too: it is where they are chosen. */
export function isManager({managerId}: SetupPersonOrder) {
  return Boolean(managerId) && managerId === LoginDataServiceUtils.getStaffer()?.stafferId;
}
