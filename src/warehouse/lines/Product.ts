import type {ProductRow} from '@/forms/pickers/values/ProductPicker';

/** A material of the company's catalogue. */
export type Product = ProductRow & {
  unit?: string;
  /** What was last paid for it. */
  inPric?: number;
};
