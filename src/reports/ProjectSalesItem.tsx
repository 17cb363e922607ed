import {Text, View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {DocumentListItemProps} from '@/documents/lists/DocumentListItemProps';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** What was sold of a kind of product, with the kinds below it. */
export type ProjectSales = {
  id: number;
  /** The kind above; 0 for those at the top. */
  pid: number;
  makeTypeName?: string;
  count?: number;
  cost?: number;
  /** 1 at the top. */
  layer?: number;
  children?: DocumentRecord<ProjectSales>[];
};

/** The rows at the top, each with those below it. Rows that hang in a ring have no top: they are left out. */
export function arrangeProjects(rows: DocumentRecord<ProjectSales>[]): DocumentRecord<ProjectSales>[] {
  const below = new Map<number, DocumentRecord<ProjectSales>[]>();
  for (const row of rows) below.set(row.pid, [...(below.get(row.pid) ?? []), row]);
  const take = (pid: number): DocumentRecord<ProjectSales>[] => {
    const children = below.get(pid) ?? [];
    below.delete(pid); // each hangs in one place
    return children.map((row) => ({...row, children: take(row.id)}));
  };
  return take(0);
}

export function ProjectSalesItem({item}: DocumentListItemProps<ProjectSales>) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const isTop = item.layer === 1;
  const {makeTypeName, count, cost, children = []} = item;
  return (
    <View>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: DEFAULT_MARGIN,
          padding: DEFAULT_MARGIN,
          backgroundColor: isTop ? colors.SecondaryGroupedBackgroundColor : colors.GroupedBackgroundColor,
        }}
      >
        <Text
          numberOfLines={1}
          ellipsizeMode="middle"
          style={{flex: 1, fontSize: fontSizes.md, fontWeight: 'bold', color: colors.LabelColor}}
        >
          {makeTypeName}
          {count ? (
            <Text style={{fontSize: fontSizes.sm, fontWeight: 'normal', color: colors.SecondaryLabelColor}}>
              {t('xiangmu_yingye_ribao_item.item_count', {count})}
            </Text>
          ) : null}
        </Text>
        {cost ? (
          <Text style={{fontSize: fontSizes.sm, color: colorSchemeToColor('primary', 500)}}>
            {StringUtils.amountToString(cost)}
          </Text>
        ) : null}
        {isTop && <TLSeparatorLine />}
      </View>
      {children.length > 0 && (
        <View style={{marginLeft: DEFAULT_MARGIN}}>
          {children.map((child) => (
            <ProjectSalesItem key={child.documentKey} item={child} />
          ))}
        </View>
      )}
    </View>
  );
}
