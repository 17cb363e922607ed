/** Who delivers the materials of a stock-in, or receives those of a stock-out. */
export type RequirerValue = {
  /** A code such as "DEPARTMENT": ids count anew in each kind. */
  type: string;
  id: number;
  name: string;
};

/** The party of a stored document. One without a name is one all the same: an edit must not lose it. */
export const toRequirerValue = (
  type?: string | null,
  id?: number | null,
  name?: string | null,
): RequirerValue | undefined => (type && id ? {type, id, name: name ?? ''} : undefined);
