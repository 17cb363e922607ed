export type YesNo = 'Y' | 'N';
/** "P": in part. "E": there is nothing to do. */
export type Progress = YesNo | 'P' | 'E';

/** What the record of a bill has, whatever its kind. Flags may be missing: that is no "N". */
export type Bill = {
  id: number;
  billCode: string;
  managerId?: number;
  managerName?: string;
  remark?: string;
  /** In whose books it counts. */
  tallySetId?: number;
  tallySetName?: string;
  examined?: YesNo;
  /** "N": voided. It can be neither examined nor changed any more. */
  enabled?: YesNo;
  createrName?: string;
  createTime?: string;
  updateTime?: string;
  examinerName?: string;
  examineTime?: string;
  /** A save sends it back: the server refuses it if somebody else has saved in between. */
  timestamp?: number;
};
