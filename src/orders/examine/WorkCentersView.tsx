import {Text, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {WorkCenter} from '../getWorkCentersOfOrder';
import type {ExamineItem, ExamineOrderData} from './ExamineOrderData';

type WorkCentersViewProps = {
  data: ExamineOrderData;
  /** Receives what all items at the centre have in common: its fields and the processes. */
  onPress: (common: ExamineItem) => void;
};

/** Settles the processes of all items at a work centre at once. */
export function WorkCentersView({data: {workCenters, items}, onPress}: WorkCentersViewProps) {
  const {t} = useTranslation('screens');
  const {colors, fontSizes} = useAppTheme();
  if (!workCenters.length) return null;
  /** The first item that has processes stands for the others. */
  const getCommon = ({id: wcId, wcName, plan}: WorkCenter): ExamineItem => ({
    wcId,
    wcName,
    plan,
    wpList: items.find((item) => item.wcId === wcId && item.wpList?.length)?.wpList,
  });
  return (
    <View style={{padding: DEFAULT_MARGIN, gap: DEFAULT_SPACE}}>
      <Text style={{fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}>
        {t('examine_ye_wu_dan.work_centers.set_process')}
      </Text>
      <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: DEFAULT_MARGIN}}>
        {workCenters.map((workCenter) => {
          const common = getCommon(workCenter);
          return (
            <TLButtonSubtle
              key={workCenter.id}
              size="sm"
              colorScheme="primary"
              title={workCenter.wcName}
              disabled={!common.wpList}
              onPress={() => onPress(common)}
            />
          );
        })}
      </View>
      <TLSeparatorLine left={0} right={0} />
    </View>
  );
}
