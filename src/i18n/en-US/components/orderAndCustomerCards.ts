/** Cards of business orders and their items, of prices and of customers. */
export const orderAndCustomerCardTextsEnUS = {
  'yewu_item_simple.amount': 'Amount: {{amount}}',
  'yewu_item_simple.debt': 'Debt: {{amount}}',
  'yewu_item_simple.order_date': 'Order Date: ',
  'yewu_item_simple.summary': 'Summary: ',

  'ye_wu_item.order_date': 'Order Date: ',
  'ye_wu_item.delivery_date': 'Delivery Date: ',
  'ye_wu_item.summary': 'Summary: ',
  'ye_wu_item.amount': 'Amount: ',
  'ye_wu_item.debt': 'Debt: ',

  'business_bill.order_date': 'Order Date',
  'business_bill.deliver_date': 'Delivery Date',
  'business_bill.summary': 'Summary',
  'business_bill.contact_person': 'Contact Person',
  'business_bill.delivery_area': 'Delivery Area',
  'business_bill.address': 'Address',
  'business_bill.pickup_requirements': 'Pickup Requirements',

  'tl_ye_wu_item_shy.order_date': 'Order Date: ',
  'tl_ye_wu_item_shy.delivery_date': 'Delivery Date: ',
  'tl_ye_wu_item_shy.summary': 'Summary: ',
  'tl_ye_wu_item_shy.contact': 'Contact: ',
  'tl_ye_wu_item_shy.delivery_area': 'Delivery Area: ',
  'tl_ye_wu_item_shy.address': 'Address: ',
  'tl_ye_wu_item_shy.pickup_requirements': 'Pickup Requirements: ',

  'business_item.order_date': 'Order Date: ',
  'business_item.content': 'Content: ',
  'business_item.material': 'Material: ',
  'business_item.specification': 'Specification: ',
  'business_item.total_amount': 'Total Amount: ',
  'business_item.make_requirements': 'Production Requirements: ',

  'price_item.material': 'Material: ',
  'price_item.specification': 'Specification:',

  'price_item_jgsc.unit_price': 'Unit Price:',

  'customer_item.address': 'Address: ',
  'customer_item.last_contact': 'Last Contact: ',
  'customer_item.last_transaction': 'Last Transaction: ',
  'customer_item.first_transaction': 'First Transaction: ',
  'customer_item.label': 'Label: ',
  'customer_item.manager': 'Customer Manager: ',
  'customer_item.former_manager': 'Former Customer Manager: ',
  'customer_item.status.disabled': 'Disabled',
} as const;
