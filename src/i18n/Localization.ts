import {createServiceHook} from '@/core/state/createServiceHook';
import {StatefulService} from '@/core/state/StatefulService';

/** The current language as a tag such as "zh-CN". The server hears it unchanged; texts look up its first part. */
class LocalizationService extends StatefulService<string> {
  constructor() {
    super('en-US');
  }

  get language() {
    return this.state;
  }

  set language(tag: string) {
    this.state = tag;
  }
}

export const Localization = new LocalizationService();

export const useLanguage = createServiceHook(Localization, 'changed', () => Localization.language);
