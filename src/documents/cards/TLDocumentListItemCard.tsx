import type {ReactNode} from 'react';
import {Text, View} from 'react-native';
import type {Photo} from '@/core/files/Photo';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import type {Badge} from '@/documents/display/badges';
import {CheckboxBlankCircleOIcon, CheckCircleIcon} from '@/ui/icons/AppIcons';
import {PhotoButton} from '@/ui/images/PhotoButton';
import {getLinesOf} from '@/ui/textWidths';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {readableColor} from '@/ui/theme/readableColor';
import type {ColorScheme} from '@/ui/theme/themeColors';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DocumentListItemProps} from '../lists/DocumentListItemProps';
import {BadgeView} from './BadgeView';
import {beforeValue, CardValue, type CardText} from './CardValue';
import {TLDocumentListItemContainer} from './TLDocumentListItemContainer';

export type CardInfo = {title: string; desc?: CardText; descColorScheme?: ColorScheme};

/** What the card of a kind says. */
export type PlainCardContent = {
  billCode?: string | null;
  title?: string | null;
  /** Stands behind the title: an amount or a unit price, mostly. */
  subTitle?: string | null;
  subTitleColorScheme?: ColorScheme;
  /** What is still owed, in red behind the subtitle. */
  debt?: string;
  /** Draws the subtitle instead. */
  renderSubTitle?: () => ReactNode;
  infos?: readonly CardInfo[];
  image?: Photo;
  badges?: readonly Badge[];
};

/** The plain card: small texts one under the other, a picture at the left. */
export function TLDocumentListItemCard<Row extends object>({
  billCode,
  title,
  subTitle,
  subTitleColorScheme = 'primary',
  debt,
  renderSubTitle,
  infos = [],
  image,
  badges,
  ...itemProps
}: DocumentListItemProps<Row> & PlainCardContent) {
  const {t} = useTranslation('components');
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  const {selectable, isSelected} = itemProps;
  const hasSubTitle = Boolean(renderSubTitle || subTitle || debt);
  const figures = [
    [subTitle, subTitleColorScheme],
    [debt, 'danger'],
  ] as const;
  const bold = {maxWidth: '100%', fontSize: fontSizes.sm, fontWeight: 'bold'} as const;
  const small = {fontSize: fontSizes.sm, color: colors.SecondaryLabelColor};
  return (
    <TLDocumentListItemContainer
      itemProps={itemProps}
      // Without a number several cards may have the same title, such as the prices of one product.
      name={billCode ? StringUtils.join(' ', billCode, title) : StringUtils.join(' ', title, subTitle, debt)}
      isDimmed={isSelected}
    >
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          columnGap: DEFAULT_SPACE,
          paddingTop: billCode ? DEFAULT_SPACE : DEFAULT_MARGIN,
        }}
      >
        {image && <PhotoButton photos={[image]} />}
        <View style={{flex: 1}}>
          {billCode ? (
            <>
              <Text numberOfLines={getLinesOf(1)} style={small}>
                {billCode}
              </Text>
              <BadgeList badges={badges} />
            </>
          ) : null}
          {title || hasSubTitle ? (
            <View style={{marginTop: billCode ? 3 : 0}}>
              <View style={{flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 5}}>
                {title ? (
                  <Text style={[bold, {fontSize: fontSizes.md, color: colors.LabelColor}]}>{title}</Text>
                ) : null}
                {renderSubTitle ? (
                  <Text style={bold}>{renderSubTitle()}</Text>
                ) : (
                  // A text for each, not one for all: a line could end between a figure and its title.
                  figures.map(([figure, colorScheme], i) =>
                    figure ? (
                      <Text key={i} style={[bold, {color: readableColor(colorScheme, theme)}]}>
                        {figure.trim()}
                      </Text>
                    ) : null,
                  )
                )}
              </View>
              {!billCode && <BadgeList badges={badges} />}
            </View>
          ) : null}
          {infos.map(({title: label, desc, descColorScheme}, i) => (
            <Text key={i} style={small}>
              {beforeValue(label)}
              <CardValue
                value={desc}
                emptyText={t('document_list_item_card.none')}
                style={{
                  color: descColorScheme ? readableColor(descColorScheme, theme) : colors.LabelColor,
                }}
              />
            </Text>
          ))}
        </View>
        {(selectable || isSelected) && <SelectionIcon isSelected={isSelected} />}
      </View>
    </TLDocumentListItemContainer>
  );
}

function BadgeList({badges = []}: {badges?: readonly Badge[]}) {
  if (!badges.length) return null;
  return (
    <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 3, marginTop: 3}}>
      {badges.map((badge, i) => (
        <BadgeView key={i} badge={badge} />
      ))}
    </View>
  );
}

function SelectionIcon({isSelected}: {isSelected?: boolean}) {
  const {colors, fontSizes} = useAppTheme();
  return isSelected ? (
    <CheckCircleIcon size={fontSizes.xl} color={colorSchemeToColor('success', 500)} />
  ) : (
    <CheckboxBlankCircleOIcon size={fontSizes.xl} color={colors.PlaceholderTextColor} />
  );
}
