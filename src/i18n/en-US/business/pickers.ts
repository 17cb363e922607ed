/**
 * What pickers and date fields offer, and how they name and search it.
 *
 * A picker remembers its choices under its name, so the names must differ from each other.
 */
export const pickerTextsEnUS = {
  'picker.fee_type.placeholder': 'Fee Type',
  'picker.make_type_placeholder': 'Project Type',
  'picker.price_handbook.name': 'Price Book',
  'picker.price_handbook.search_placeholder': 'Price Book Name',
  'picker.work_center.no_auth_error': 'You may not view any work center! Please contact your administrator.',
  'picker.work_center.placeholder': 'Work Center Name',

  'price_type.amount': 'Finished Product',
  'price_type.area': 'Area',
  'price_type.finished_product': 'Finished Product',
  'price_type.length_circumference': 'Perimeter',
  'price_type.length_height': 'Length (Height)',
  'price_type.length_long': 'Length (Long Side)',
  'price_type.length_main': 'Length (Long Side)',
  'price_type.length_width': 'Length (Width)',
  'price_type.perimeter': 'Perimeter',

  'requirer_type.client': 'Customer',
  'requirer_type.cooperator': 'Outsourcing Supplier',
  'requirer_type.department': 'Department',
  'requirer_type.provider': 'Supplier',
  'requirer_type.storehouse': 'Warehouse',
  'requirer_type.work_center': 'Work Center',

  'work_center.name_placeholder': 'Work Center Name',
  'work_center.select': 'Select Work Center',
  'work_center.title': 'Work Center',

  'unit_picker.placeholder': 'Unit Name',
  'unit_picker.title': 'Unit of Measurement',

  'storehouse_authorized_picker.placeholder': 'Warehouse Name',
  'storehouse_authorized_picker.title': 'Authorized Warehouses',

  'ladi_type_picker.title': 'Delivery Types',
  'ladi_type_picker.types.delivery': 'Delivery',
  'ladi_type_picker.types.express': 'Express',
  'ladi_type_picker.types.installation': 'Installation',
  'ladi_type_picker.types.jd': 'JD Logistics',
  'ladi_type_picker.types.jtexpress': 'J&T Express',
  'ladi_type_picker.types.logistics': 'Freight',
  'ladi_type_picker.types.self_pickup': 'Self Pickup',

  'delivery_area.placeholder': 'Area Name',

  'product_picker.search_placeholder': 'Material Name',

  'warehouse.name_placeholder': 'Warehouse Name',

  'date_flags.last_180_days': 'Last 180 Days',
  'date_flags.last_30_days': 'Last 30 Days',
  'date_flags.last_360_days': 'Last 360 Days',
  'date_flags.last_60_days': 'Last 60 Days',
  'date_flags.last_90_days': 'Last 90 Days',
  'date_flags.last_9999_days': 'Last 9999 Days',
  'date_flags.last_half_year': 'Last Half Year',
  'date_flags.last_month': 'Last Month',
  'date_flags.last_year': 'Last Year',
  'date_flags.next_3_days': 'Next 3 Days',
  'date_flags.next_7_days': 'Next 7 Days',
  'date_flags.next_month': 'Next Month',
  'date_flags.past_month': 'Past Month',
  'date_flags.past_year': 'Past Year',
  'date_flags.since_30_days': 'From 30 Days Ago',
  'date_flags.since_90_days': 'From 90 Days Ago',
  'date_flags.this_month': 'This Month',
  'date_flags.this_week': 'This Week',
  'date_flags.this_year': 'This Year',
  'date_flags.today': 'Today',
  'date_flags.tomorrow': 'Tomorrow',
  'date_flags.unlimited': 'Unlimited',
  'date_flags.yesterday': 'Yesterday',

  'date_range.since': 'Since {{day}}',
} as const;
