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
