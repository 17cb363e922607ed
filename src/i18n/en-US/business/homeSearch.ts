/** What one may search for: the hints of the home search, and those of two lists. */
export const homeSearchTextsEnUS = {
  'home_search.business_code': 'Business Order No.',
  'home_search.business_contact': 'Contact',
  'home_search.customer_contact': 'Contact',
  'home_search.customer_name': 'Customer Name',
  'home_search.delivery_code': 'Delivery No.',
  'home_search.installation_address': 'Installation Address',
  'home_search.installation_code': 'Installation No.',

  'search.adjustment_bill_unit': 'Adjustment No./Company',
  'search.customer_business_staffer': 'Customer/Salesperson',
} as const;
