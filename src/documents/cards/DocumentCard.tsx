import type {ReactNode} from 'react';
import {Text, useWindowDimensions, View} from 'react-native';
import type {Photo} from '@/core/files/Photo';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import type {Badge} from '@/documents/display/badges';
import {PhotoButton} from '@/ui/images/PhotoButton';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DocumentListItemProps} from '../lists/DocumentListItemProps';
import type {ListItemStatus} from './listItemStatuses';
import {TLDocumentListItemContainer} from './TLDocumentListItemContainer';
import {TLDocumentListItemTopRightContainer} from './TLDocumentListItemTopRightContainer';
import {TLGenericListItemAddress} from './TLGenericListItemAddress';
import {TLGenericListItemAmount, type CardAmount} from './TLGenericListItemAmount';
import {TLGenericListItemBadges} from './TLGenericListItemBadges';
import {TLGenericListItemBillCodeText} from './TLGenericListItemBillCodeText';
import {TLGenericListItemHeading} from './TLGenericListItemHeading';
import {TLGenericListItemStatus} from './TLGenericListItemStatus';
import {TLGenericListItemSubheading} from './TLGenericListItemSubheading';
import {TLGenericListItemTitleDesc, type TLGenericListItemTitleDescProps} from './TLGenericListItemTitleDesc';
import {
  TLGenericListItemTwoColumns,
  type TLGenericListItemTwoColumnsProps,
} from './TLGenericListItemTwoColumns';

type Coordinate = string | number | null;

/** Where a document's goods or people go. */
type Place = {address?: string | null; lat?: Coordinate; lng?: Coordinate};

/** One row: a title and its value, the document's address, or two titles with their values side by side. */
export type DocumentCardRow =
  | TLGenericListItemTitleDescProps
  | {title: string; place: Place}
  | (TLGenericListItemTwoColumnsProps & {leftTitle: string});

/**
 * What the card of a kind says, from top to bottom. `code`, `heading` and `subheading` are drawn when they are named,
 * also with nothing in them: a placeholder stands there then. So are the rows; those that are `false` are left out.
 */
export type DocumentCardContent = {
  code?: string | null;
  heading?: string | null;
  /** In colour behind the heading. */
  headingAmount?: string;
  /** Small behind the heading. */
  headingNote?: string | null;
  /** 3 unless it is told, and 0 for as many as it takes. */
  headingLines?: number;
  subheading?: string | null;
  rows?: readonly (DocumentCardRow | false)[];
  amounts?: readonly CardAmount[] | false;
  status?: readonly ListItemStatus[];
  /** Stands beside heading and rows. */
  image?: Photo;
  badges?: readonly Badge[];
};

type DocumentCardProps<Row extends object> = {
  itemProps: DocumentListItemProps<Row>;
  content: DocumentCardContent;
  /** Selected cards are, unless it is told. */
  isDimmed?: boolean;
  /** What only this kind has, below the rest. */
  children?: ReactNode;
};

/** Draws the card of a document from its data. */
export function DocumentCard<Row extends object>({
  itemProps,
  content,
  isDimmed,
  children,
}: DocumentCardProps<Row>) {
  const {code, heading, subheading, rows = [], amounts, status, image, badges} = content;
  const {width} = useWindowDimensions();
  const hasCode = 'code' in content;
  const hasHeading = 'heading' in content;
  const corner = (
    <TLDocumentListItemTopRightContainer itemProps={itemProps} style={hasCode && besideCode}>
      <TLGenericListItemBadges data={badges} />
    </TLDocumentListItemTopRightContainer>
  );
  const texts = (
    <View style={{flex: image && 1, paddingTop: hasHeading ? 0 : DEFAULT_SPACE}}>
      {hasHeading && <Heading {...content} />}
      {'subheading' in content && <TLGenericListItemSubheading heading={subheading} />}
      {rows.map((row, i) => row && <Row key={i} {...row} />)}
    </View>
  );
  return (
    <TLDocumentListItemContainer
      itemProps={itemProps}
      isDimmed={isDimmed}
      name={StringUtils.join(' ', code, heading)}
    >
      {hasCode && <TLGenericListItemBillCodeText billCode={code}>{corner}</TLGenericListItemBillCodeText>}
      {image ? (
        <View style={{flexDirection: 'row', columnGap: DEFAULT_MARGIN}}>
          {texts}
          <PhotoButton photos={[image]} style={{marginTop: DEFAULT_MARGIN}} />
        </View>
      ) : (
        texts
      )}
      {amounts && <TLGenericListItemAmount data={amounts} />}
      {status && <TLGenericListItemStatus data={status} width={width - 4 * DEFAULT_MARGIN} />}
      {children}
      {!hasCode && corner}
    </TLDocumentListItemContainer>
  );
}

/** On the line of the code, not over it: a long code would run under the badges. */
const besideCode = {
  position: 'relative',
  top: 0,
  right: -DEFAULT_SPACE,
  flexWrap: 'wrap',
  justifyContent: 'flex-end',
  rowGap: 4,
  maxWidth: '100%',
  paddingVertical: 4,
} as const;

function Heading({heading, headingAmount, headingNote, headingLines}: DocumentCardContent) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <TLGenericListItemHeading
      heading={heading}
      subheading={headingAmount}
      numberOfLines={headingNote ? 0 : headingLines} // a limit would cut the note off
    >
      {headingNote && (
        <>
          {heading}
          <Text style={{fontSize: fontSizes.sm, fontWeight: 'normal', color: colors.SecondaryLabelColor}}>
            {' '}
            {headingNote}
          </Text>
        </>
      )}
    </TLGenericListItemHeading>
  );
}

function Row(row: DocumentCardRow) {
  if ('place' in row) {
    const {address, lat, lng} = row.place;
    const isOnMap = Boolean(Number(lat) && Number(lng));
    return <TLGenericListItemAddress title={row.title} address={address} hasLatitudeAndLongitude={isOnMap} />;
  }
  if ('leftTitle' in row) return <TLGenericListItemTwoColumns {...row} />;
  return <TLGenericListItemTitleDesc {...row} />;
}
