/** Who delivers the materials of a stock-in, or receives those of a stock-out. */
export type RequirerValue = {
  /** A code such as "DEPARTMENT": ids count anew in each kind. */
  type: string;
  id: number;
  name: string;
};
