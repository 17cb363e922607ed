/*
 * Draws rows of badges, each badge beside the code it is made from. Most rows come from the
 * `codes` table, whose keys are looked up in `DocumentContentUtils`, so an entry added there gives
 * another row. `createCaiGouTuiHuoStockedBadge` needs a bill type and a second argument besides
 * the code, so it is wrapped and gets a row for each of two bill types.
 */
import {Text, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useLanguage} from '@/i18n/Localization';
import {BadgeView} from '@/documents/cards/BadgeView';
import type {Badge} from '@/documents/display/badges';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** The functions with the codes that they know. */
const codes = {
  createExaminedBadge: ['Y', 'N'],
  createBusinessBillCompletionBadge: ['Y', 'N'],
  createSetupCompletionBadge: ['Y', 'P', 'N'],
  createBusinessBillDeliverBadge: ['Y', 'P', 'N'],
  createOutedBadge: ['A', 'Y', 'N'],
  createBaoJiaStatusBadge: ['DONE', 'QUOT', 'LOST'],
  createSignedBadge: ['Y', 'N'],
  createDeliverPickBadge: ['Y', 'N'],
  createUrgeBadge: ['Y'],
  createYeWuDanStopBadge: ['Y'],
  createYeWuDanTypeBadge: ['R', 'T'],
  billTypeToBadge: ['R', 'T'],
};
/**
 * `Object.keys` gives plain strings. The cast restores the exact names, so that the compiler can
 * check each lookup in `DocumentContentUtils`.
 */
const names = Object.keys(codes) as (keyof typeof codes)[];

/**
 * The functions from the table are handed to `Row` detached from `DocumentContentUtils`, so one
 * that relies on `this` can't be listed without a wrapper.
 */
export function BadgesSection() {
  useLanguage(); // the badges' texts are in the current one
  return (
    <View style={{gap: DEFAULT_MARGIN}}>
      {names.map((name) => (
        <Row key={name} title={name} codes={codes[name]} create={DocumentContentUtils[name]} />
      ))}
      {['BUY', 'BACK'].map((billType) => (
        <Row
          key={billType}
          title={`createCaiGouTuiHuoStockedBadge: ${billType}`}
          codes={['Y', 'N']}
          create={(stocked) => DocumentContentUtils.createCaiGouTuiHuoStockedBadge(billType, 'Y', stocked)}
        />
      ))}
    </View>
  );
}

/**
 * The codes serve as React keys, so each may stand only once in a row. `create` runs again on
 * every rendering, which lets the badges follow a change of language.
 */
function Row(props: {title: string; codes: string[]; create: (code: string) => Badge}) {
  const {colors, fontSizes} = useAppTheme();
  const note = {fontSize: fontSizes.xs, color: colors.SecondaryLabelColor};
  return (
    <View style={{gap: DEFAULT_SPACE}}>
      <Text style={note}>{props.title}</Text>
      <View
        style={{flexDirection: 'row', flexWrap: 'wrap', columnGap: DEFAULT_MARGIN, rowGap: DEFAULT_SPACE}}
      >
        {props.codes.map((code) => (
          <View key={code} style={{flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SPACE}}>
            <Text style={note}>{code}</Text>
            <BadgeView badge={props.create(code)} />
          </View>
        ))}
      </View>
    </View>
  );
}
