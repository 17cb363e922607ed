import {Pressable, Text, View} from 'react-native';
import {OperationService} from '@/core/state/OperationService';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {getSizeAndCount} from '@/documents/details/items/orderItems';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {useFormItemValueStyle} from '@/forms/rows/formItem';
import {TLFormItemListItemTitleDesc} from '@/forms/rows/TLFormItemListItemTitleDesc';
import {EditIcon} from '@/ui/icons/AppIcons';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {ExamineItem, WorkProcessEntry} from './ExamineOrderData';
import {processShareText} from './processShareText';

export const getItemTitle = (item: ExamineItem) =>
  StringUtils.join('-', item.makeTypeName, item.productName, getSizeAndCount(item));

/** An item of the order with what has been settled for it. A press edits that, where there is something to settle. */
export function ItemView({item, onPress}: {item: ExamineItem; onPress: () => void}) {
  const {t} = useTranslation('screens');
  const {colors, fontSizes} = useAppTheme();
  const {squareNum, unit, cost, wcName, finishedContent, makeRequire, innerBusi, wpList = []} = item;
  const hasInnerBusiness = innerBusi?.innerBusi === 'Y';
  const canEdit = wpList.length > 0 || hasInnerBusiness;
  const amounts = StringUtils.join(
    ',',
    DocumentContentUtils.amountWithUnit(squareNum, unit),
    OperationService.showBusinessBillCost && StringUtils.amountToString(cost),
  );
  return (
    <Pressable
      role={canEdit ? 'button' : undefined}
      tabIndex={canEdit ? 0 : -1}
      onPress={canEdit ? onPress : undefined}
      style={({pressed}) => ({
        gap: DEFAULT_SPACE,
        padding: DEFAULT_MARGIN,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
        opacity: pressed && canEdit ? 0.5 : 1,
      })}
    >
      <View style={{flexDirection: 'row', gap: DEFAULT_MARGIN}}>
        <Text style={{flex: 1, fontSize: fontSizes.md, fontWeight: 'bold', color: colors.LabelColor}}>
          {getItemTitle(item)}
          {cost ? <Text style={{fontSize: fontSizes.sm}}> {amounts}</Text> : null}
        </Text>
        {canEdit && <EditIcon size={fontSizes.lg} color={colors.SecondaryLabelColor} />}
      </View>
      {wcName ? (
        <Text
          numberOfLines={1}
          style={{fontSize: fontSizes.sm, fontWeight: 'bold', color: colors.SecondaryLabelColor}}
        >
          {wcName}
        </Text>
      ) : null}
      <TLFormItemListItemTitleDesc title={t('examine_ye_wu_dan.item.content')} desc={finishedContent} />
      <TLFormItemListItemTitleDesc title={t('examine_ye_wu_dan.item.make_require')} desc={makeRequire} />
      {hasInnerBusiness && <InnerBusinessLine item={item} />}
      <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: DEFAULT_SPACE}}>
        {wpList.map((entry) => entry.enabled === 'Y' && <ProcessChip key={entry.id} entry={entry} />)}
      </View>
      <TLSeparatorLine />
    </Pressable>
  );
}

/** Who makes the item within the company, and for those who may see it, what for. */
function InnerBusinessLine({item: {innerBusi}}: {item: ExamineItem}) {
  const {t} = useTranslation('screens');
  const {colors} = useAppTheme();
  const {color} = useFormItemValueStyle();
  const showsMoney = OperationService.hasOperation('BUSI_INNE_COST');
  const line = (title: string, value?: string) => (
    <TLFormItemListItemTitleDesc
      title={title}
      desc={value || t('examine_ye_wu_dan.item.none')}
      descColor={value ? color : colors.SecondaryLabelColor}
    />
  );
  return (
    <View style={{flexDirection: 'row', flexWrap: 'wrap', columnGap: DEFAULT_MARGIN, rowGap: DEFAULT_SPACE}}>
      {line(t('examine_ye_wu_dan.item.inner_tallyset'), innerBusi?.innerTsName)}
      {showsMoney && line(t('examine_ye_wu_dan.item.inner_cost'), innerBusi?.innerCost)}
      {showsMoney && line(t('examine_ye_wu_dan.item.inner_rate'), innerBusi?.innerRate)}
    </View>
  );
}

function ProcessChip({entry}: {entry: WorkProcessEntry}) {
  const {colors, fontSizes} = useAppTheme();
  const {color} = useFormItemValueStyle();
  const {processName, times, plannedCompDate} = entry;
  return (
    <Text
      numberOfLines={2}
      ellipsizeMode="middle"
      style={{
        paddingHorizontal: DEFAULT_SPACE,
        paddingVertical: 2,
        borderWidth: 1,
        borderColor: colors.PlaceholderTextColor,
        borderRadius: BORDER_RADIUS_SM,
        fontSize: fontSizes.xs,
        color: colors.LabelColor,
      }}
    >
      {processName} <Text style={{color}}>{times}</Text>
      {processShareText(entry)}
      {plannedCompDate ? <Text style={{fontSize: fontSizes['2xs'], color}}> {plannedCompDate}</Text> : null}
    </Text>
  );
}
