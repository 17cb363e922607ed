/**
 * The choices of filter and form fields that offer a few fixed values side by side: keep them short.
 *
 * A choice that filters nothing reads like `form_field.segmented_values.unlimited`: it is recognised by its text.
 */
export const segmentedValueTextsEnUS = {
  'segmented_values.yes_or_no.unlimited': 'Unlimited',
  'segmented_values.yes_or_no.yes': 'Yes',
  'segmented_values.yes_or_no.no': 'No',

  'segmented_values.customer_status.unlimited': 'Unlimited',
  'segmented_values.customer_status.normal': 'Normal',
  'segmented_values.customer_status.disabled': 'Disabled',

  'segmented_values.examined.unlimited': 'Unlimited',
  'segmented_values.examined.examined': 'Examined',
  'segmented_values.examined.unexamined': 'Not Examined',

  'segmented_values.completed.unlimited': 'Unlimited',
  'segmented_values.completed.completed': 'Completed',
  'segmented_values.completed.uncompleted': 'Not Completed',

  'segmented_values.delivered.unlimited': 'Unlimited',
  'segmented_values.delivered.delivered': 'Delivered',
  'segmented_values.delivered.undelivered': 'Not Delivered',
  'segmented_values.delivered.partially': 'Partial',
  'segmented_values.delivered.none': 'Not Needed',

  'segmented_values.setup.unlimited': 'Unlimited',
  'segmented_values.setup.setup': 'Installed',
  'segmented_values.setup.unsetup': 'Not Installed',
  'segmented_values.setup.partially': 'Partial',
  'segmented_values.setup.none': 'Not Needed',

  'segmented_values.collected.unlimited': 'Unlimited',
  'segmented_values.collected.collected': 'Collected',
  'segmented_values.collected.uncollected': 'Not Collected',

  'segmented_values.received.all': 'Unlimited',
  'segmented_values.received.received': 'Collected',
  'segmented_values.received.unreceived': 'Not Collected',

  'segmented_values.invoiced.unlimited': 'Unlimited',
  'segmented_values.invoiced.invoiced': 'Invoiced',
  'segmented_values.invoiced.uninvoiced': 'Not Invoiced',
  'segmented_values.invoiced.partially': 'Partial',
  'segmented_values.invoiced.none': 'Not Needed',

  'segmented_values.adjusted.unlimited': 'Unlimited',
  'segmented_values.adjusted.adjusted': 'Adjusted',
  'segmented_values.adjusted.unadjusted': 'Not Adjusted',

  'segmented_values.closed.unlimited': 'Unlimited',
  'segmented_values.closed.closed': 'Locked',
  'segmented_values.closed.unclosed': 'Not Locked',

  'segmented_values.faved.unlimited': 'Unlimited',
  'segmented_values.faved.faved': 'Discounted',
  'segmented_values.faved.unfaved': 'No Discount',

  'segmented_values.contracted.unlimited': 'Unlimited',
  'segmented_values.contracted.contracted': 'With Contract',
  'segmented_values.contracted.uncontracted': 'No Contract',

  'segmented_values.bill_type.unlimited': 'Unlimited',
  'segmented_values.bill_type.normal': 'Normal',
  'segmented_values.bill_type.rework': 'Rework',
  'segmented_values.bill_type.sample': 'Sample',

  'segmented_values.signed.unlimited': 'Unlimited',
  'segmented_values.signed.signed': 'Signed',
  'segmented_values.signed.unsigned': 'Not Signed',

  'segmented_values.delivery_status.unlimited': 'Unlimited',
  'segmented_values.delivery_status.on_time': 'On Time',
  'segmented_values.delivery_status.overdue': 'Overdue',

  'segmented_values.gathered.unlimited': 'Unlimited',
  'segmented_values.gathered.gathered': 'Received',
  'segmented_values.gathered.partially': 'Partial',
  'segmented_values.gathered.ungathered': 'Not Received',

  'segmented_values.paid.unlimited': 'Unlimited',
  'segmented_values.paid.paid': 'Paid',
  'segmented_values.paid.unpaid': 'Not Paid',

  'segmented_values.checked.unlimited': 'Unlimited',
  'segmented_values.checked.checked': 'Accepted',
  'segmented_values.checked.unchecked': 'Not Accepted',

  'segmented_values.credited.unlimited': 'Unlimited',
  'segmented_values.credited.exceeded': 'Over Limit',
  'segmented_values.credited.not_exceeded': 'Within Limit',

  'segmented_values.delivery_time.unset': 'Not Set',
  'segmented_values.delivery_time.morning': 'Morning',
  'segmented_values.delivery_time.noon': 'Noon',
  'segmented_values.delivery_time.afternoon': 'Afternoon',
  'segmented_values.delivery_time.evening': 'Evening',

  'segmented_values.delivery_time_filter.unlimited': 'Unlimited',
  'segmented_values.delivery_time_filter.morning': 'Morning',
  'segmented_values.delivery_time_filter.noon': 'Noon',
  'segmented_values.delivery_time_filter.afternoon': 'Afternoon',
  'segmented_values.delivery_time_filter.evening': 'Evening',

  'segmented_values.pick.unlimited': 'Unlimited',
  'segmented_values.pick.picked': 'Picked',
  'segmented_values.pick.unpicked': 'Not Picked',

  'segmented_values.outed.unlimited': 'Unlimited',
  'segmented_values.outed.outed': 'Stocked Out',
  'segmented_values.outed.partially': 'Partial',
  'segmented_values.outed.unouted': 'Not Stocked Out',
} as const;
