import {Text, View} from 'react-native';
import {bankNameWithAccountName} from '@/core/util/joinedTexts';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {NumberUtils} from '@/core/util/NumberUtils';
import {numbersOf} from '@/core/util/recordValues';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import type {DocumentListItemProps} from '@/documents/lists/DocumentListItemProps';
import {TLSectionHeader} from '@/ui/headers/TLSectionHeader';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {AccountFlow} from './XianJinShouZhiList';

const text = textsBelow('components:xian_jin_shou_zhi_item');

type Line = [title: string, amount: number];

/** One account: on the left what came in, on the right what went out. */
export function XianJinShouZhiListItem({item}: DocumentListItemProps<AccountFlow>) {
  const {colors} = useAppTheme();
  const income = numbersOf(item, 'businessCostSum', 'otherCostSum', 'estCostSum');
  const expense = numbersOf(item, 'cooperCostSum', 'purchaseCostSum', 'feeCostSum');
  return (
    <View
      style={{
        margin: DEFAULT_MARGIN,
        marginBottom: 0,
        borderRadius: BORDER_RADIUS_SM,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
      }}
    >
      <TLSectionHeader title={bankNameWithAccountName(item.bankName, item.accountName)} />
      <View style={{flexDirection: 'row'}}>
        <Column
          title={text('income')}
          lines={[
            [text('business_income'), income.businessCostSum],
            [text('other_income'), income.otherCostSum],
            [text('prepaid_income'), income.estCostSum],
          ]}
        />
        <View style={{width: 1, backgroundColor: colors.SeparatorColor}} />
        <Column
          title={text('expense')}
          lines={[
            [text('outsourcing_expense'), expense.cooperCostSum],
            [text('purchase_expense'), expense.purchaseCostSum],
            [text('other_expense'), expense.feeCostSum],
          ]}
        />
      </View>
    </View>
  );
}

function Column({title, lines}: {title: string; lines: Line[]}) {
  const {colors, fontSizes} = useAppTheme();
  const total = NumberUtils.truncateNumber(
    lines.reduce((sum, [, amount]) => sum + amount, 0),
    0,
  );
  const line = <View style={{height: 1, backgroundColor: colors.SeparatorColor}} />;
  const toText = ([name, amount]: Line) => `${name}：${StringUtils.amountToString(amount)}`;
  return (
    <View
      style={{flex: 1, gap: DEFAULT_SPACE, paddingHorizontal: DEFAULT_MARGIN, paddingBottom: DEFAULT_SPACE}}
    >
      <Text style={{fontSize: fontSizes.sm, color: colors.LabelColor}}>{title}</Text>
      {line}
      <View style={{flex: 1}}>
        {lines
          .filter(([, amount]) => amount > 0)
          .map((each) => (
            <Text key={each[0]} style={{fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}>
              {toText(each)}
            </Text>
          ))}
      </View>
      {line}
      <Text style={{fontSize: fontSizes.sm, color: colors.LabelColor}}>
        {text('total')}：
        <Text style={{color: total > 0 ? colorSchemeToColor('primary', 500) : colors.SecondaryLabelColor}}>
          {StringUtils.amountToString(total)}
        </Text>
      </Text>
    </View>
  );
}
