/** One of the labels that a company puts on its customers, in groups of its own making. */
export type CustomerLabel = {id: number; labelName: string; labelTypeName?: string | null};

export type CustomerLabelGroup = {groupName: string; labels: CustomerLabel[]};

/** Groups stand where their first label stands. Labels without a group are one, too. */
export function labelsToGroup(labels: CustomerLabel[]): CustomerLabelGroup[] {
  const groups = new Map<string, CustomerLabel[]>();
  for (const label of labels) {
    const groupName = label.labelTypeName || '';
    groups.set(groupName, [...(groups.get(groupName) ?? []), label]);
  }
  return [...groups].map(([groupName, members]) => ({groupName, labels: members}));
}

export const isSameLabel = (one: CustomerLabel, other: CustomerLabel) => one.id === other.id;

/** Ids and names stand in two texts, in the same order. Where their counts differ nobody can tell them apart. */
export function readCustomerLabels(ids?: string | null, names?: string | null): CustomerLabel[] {
  if (!ids || !names) return [];
  const labelNames = names.split(',');
  const labels = ids.split(',').map((id, place) => ({id: Number(id), labelName: labelNames[place] ?? ''}));
  return labels.length === labelNames.length ? labels : [];
}

export const joinCustomerLabels = (labels: readonly CustomerLabel[]) => ({
  ids: labels.map(({id}) => id).join(','),
  names: labels.map(({labelName}) => labelName).join(','),
});
