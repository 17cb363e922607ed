import {t} from '@/i18n/translate';
import type {MapType} from '../maps/MapUtils';
import {StatefulService} from './StatefulService';
import {stored} from './stored';

type Flag = 'Y' | 'N';

/** The user's own settings on this phone. A stored record is held as it is: readers have their own fallbacks. */
export type CustomData = {
  registeredOutputCode?: string;
  showStockCost?: Flag;
  mergeStockWarehouse?: Flag;
  defaultChanZhiMingXiEventType?: string;
  defaultAnZhuangChanZhiMingXiEventType?: string;
  defaultXiaoShouChanZhiMingXiEventType?: string;
  playAudio?: boolean;
  defaultMapType?: MapType;
  preferenceStartPointId?: number | string;
  preferenceTactics?: string;
};

const defaults: CustomData = {
  registeredOutputCode: 'CGMS',
  showStockCost: 'Y',
  mergeStockWarehouse: 'Y',
  defaultChanZhiMingXiEventType: 'AMOUNT_RATIO',
  defaultAnZhuangChanZhiMingXiEventType: 'AMOUNT_RATIO',
  defaultXiaoShouChanZhiMingXiEventType: 'AMOUNT_RATIO',
  playAudio: true,
};

class CustomDataService extends StatefulService<CustomData | undefined> {
  private userKey?: string;

  constructor() {
    super(undefined);
  }

  get customData() {
    return this.state;
  }

  load(userKey: string) {
    this.userKey = userKey;
    return this.become(async () => (await stored.customData.get(userKey)) ?? {...defaults});
  }

  /** Takes a copy with changes, never the held record changed in place. */
  async setCustomData(customData: CustomData) {
    const {userKey} = this;
    if (!userKey) throw new Error(t('business:custom_data.errors.storage_key_not_initialized'));
    await this.become(async () => {
      await stored.customData.set(customData, userKey);
      return customData;
    });
  }
}

export const TLCustomDataService = new CustomDataService();
