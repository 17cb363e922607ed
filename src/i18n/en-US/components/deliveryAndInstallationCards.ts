/** Cards of delivery orders, installation orders and installers. */
export const deliveryAndInstallationCardTextsEnUS = {
  'song_huo_item.unspecified_area': 'Unspecified Area',
  'song_huo_item.delivery_date': 'Delivery Date: ',
  'song_huo_item.sign_time': 'Signed: ',
  'song_huo_item.delivery_address': 'Delivery Address: ',
  'song_huo_item.delivery_person': 'Delivery Person: ',
  'song_huo_item.remark': 'Remarks:',

  'installation_item.dispatch_date': 'Dispatch Date: ',
  'installation_item.planned_time': 'Planned Time: ',
  'installation_item.installation_address': 'Installation Address: ',
  'installation_item.installation_requirements': 'Installation Requirements: ',
  'installation_item.installation_manager': 'Installation Manager: ',
  'installation_item.installation_personnel': 'Installation Staff: ',
  'installation_item.amount': 'Amount: ',

  'an_zhuang_item.dispatch_date': 'Dispatch Date: ',
  'an_zhuang_item.plan_time': 'Planned Time: ',
  'an_zhuang_item.completion_date': 'Completion Date: ',
  'an_zhuang_item.installation_address': 'Installation Address: ',
  'an_zhuang_item.installation_manager': 'Installation Manager: ',
  'an_zhuang_item.installation_personnel': 'Installation Staff: ',
  'an_zhuang_item.amount': 'Amount: ',

  'setup_item.dispatch_date': 'Dispatch Date: ',
  'setup_item.plan_time': 'Planned Time: ',
  'setup_item.address': 'Installation Address: ',
  'setup_item.amount': 'Amount: ',

  'an_zhuang_ren_yuan_item.today_tasks': "{{name}}'s Installation Tasks Today",
  'an_zhuang_ren_yuan_item.tomorrow_tasks': "{{name}}'s Installation Tasks Tomorrow",
  'an_zhuang_ren_yuan_item.after_tomorrow_tasks': "{{name}}'s Installation Tasks Day After Tomorrow",
  'an_zhuang_ren_yuan_item.department': 'Department: ',
  'an_zhuang_ren_yuan_item.task_count': 'Task Count:',
} as const;
