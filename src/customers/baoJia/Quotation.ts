import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';

/** A quotation (报价单) as the server sends it: an order that may still be lost, with other names for its customer. */
export type Quotation = Omit<BusinessOrder, 'customerId' | 'customerName'> & {
  estId?: number;
  estName?: string;
  /** Open, ordered, or lost. */
  stat?: 'QUOT' | 'DONE' | 'LOST';
};

export const isOpen = ({stat}: Quotation) => stat === 'QUOT';
