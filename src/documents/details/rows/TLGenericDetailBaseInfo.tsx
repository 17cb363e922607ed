import {Fragment, type ReactNode} from 'react';
import {Text, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import type {Badge} from '@/documents/display/badges';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {TextWithEnd} from '@/ui/rows/TextWithEnd';
import {readableColor} from '@/ui/theme/readableColor';
import type {ColorScheme} from '@/ui/theme/themeColors';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {BadgeView} from '../../cards/BadgeView';
import {beforeValue} from '../../cards/CardValue';
import type {BaseInfoItem, BaseInfoText} from '../GenericDetail';
import {DetailRow, type DetailRowSpace} from './DetailRow';
import {DetailText} from './DetailText';

type TLGenericDetailBaseInfoProps = Omit<BaseInfoItem, 'type'> &
  Omit<DetailRowSpace, 'paddingTop'> & {canCopyCode?: boolean};

/** What a document is: its number, title and state, and whom to ask about it. */
export function TLGenericDetailBaseInfo({
  code,
  canCopyCode = true,
  title,
  texts = [],
  badges = [],
  titleDescs = [],
  ...space
}: TLGenericDetailBaseInfoProps) {
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  const colorOf = (scheme?: ColorScheme) =>
    scheme ? readableColor(scheme, theme) : colors.SecondaryLabelColor;
  const small = {fontSize: fontSizes.sm, color: colors.SecondaryLabelColor};

  const lines: ReactNode[] = [];
  if (code) {
    lines.push(<DetailText value={code} capability={canCopyCode ? 'copy' : undefined} style={small} />);
  }
  if (title) {
    lines.push(
      <Text
        style={{
          marginTop: code ? DEFAULT_SPACE : 0, // with the space between lines it is twice as much
          fontSize: fontSizes.lg,
          fontWeight: 'bold',
          color: colors.LabelColor,
        }}
      >
        {title}
      </Text>,
    );
  }
  for (const {value, label, capability, colorScheme, fontSize = fontSizes.sm, fontWeight} of texts) {
    if (!value) continue;
    const style = {fontSize, fontWeight, color: colorOf(colorScheme)};
    lines.push(
      <View style={capability && pressable}>
        <DetailText value={value} label={label} capability={capability} style={style} />
      </View>,
    );
  }
  for (const {title: name, desc, capability, titleColorScheme, descColorScheme} of titleDescs) {
    if (!name || !desc) continue;
    lines.push(
      <View style={capability && pressable}>
        <DetailText
          title={<Text style={{color: colorOf(titleColorScheme)}}>{beforeValue(name)}</Text>}
          value={desc}
          capability={capability}
          style={{...small, color: colorOf(descColorScheme)}}
        />
      </View>,
    );
  }
  const [first, ...others] = lines;
  return (
    <DetailRow {...space} style={{gap: DEFAULT_SPACE}}>
      <View style={{flexDirection: 'row'}}>
        <TextWithEnd
          text={code || title}
          fontSize={code ? fontSizes.sm : fontSizes.lg}
          end={<Badges badges={badges} />}
        >
          {first}
        </TextWithEnd>
      </View>
      {others.map((line, i) => (
        <Fragment key={i}>{line}</Fragment>
      ))}
    </DetailRow>
  );
}

/** Two such lines lie a finger apart: who wants the way to an address must not call the number above it. */
const pressable = {marginVertical: DEFAULT_MARGIN - DEFAULT_SPACE / 2};

function Badges({badges}: {badges: readonly Badge[]}) {
  const shown = badges.filter(({value}) => value);
  if (!shown.length) return null;
  return (
    <View
      style={{
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: 'flex-end',
        gap: DEFAULT_SPACE,
        maxWidth: '100%',
      }}
    >
      {shown.map((badge, i) => (
        <BadgeView key={i} badge={badge} />
      ))}
    </View>
  );
}

/** A contact and the phone number, which a press dials. */
export function linkManText(linkman?: string | null, phone?: string | null): BaseInfoText {
  if (!phone) return {value: linkman ?? undefined};
  return {label: DocumentContentUtils.nameWithPhone(linkman, phone), value: phone, capability: 'call'};
}
