import {useState} from 'react';
import {Pressable, Text, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {FittingText} from '@/ui/FittingText';
import {DownIcon, UpIcon} from '@/ui/icons/AppIcons';
import {FramedPicture} from '@/ui/images/FramedPicture';
import {PhotoButton} from '@/ui/images/PhotoButton';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {TextWithEnd} from '@/ui/rows/TextWithEnd';
import {readableColor} from '@/ui/theme/readableColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DetailItemOf, GenericDetailExpandItem} from '../GenericDetail';
import {DetailRow, type DetailRowSpace} from './DetailRow';
import {TLGenericDetailPhotosSmaller} from './TLGenericDetailPhotosSmaller';
import {TLProjectDetailTitleDescSmaller} from './TLProjectDetailTitleDescSmaller';

type TLGenericDetailProjectDetailProps = Omit<DetailItemOf<'ProjectDetail'>, 'type'> & DetailRowSpace;

/** One line of a document: a project, a material, a step of the work. What doesn't matter at once is folded away. */
export function TLGenericDetailProjectDetail({
  imageUrl,
  originImageUrl,
  title,
  desc,
  subTitle,
  items = [],
  expandItems = [],
  paddingBottom,
  hasBottomSepatatorLine,
  ...space
}: TLGenericDetailProjectDetailProps) {
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  const [isUnfolded, setIsUnfolded] = useState(false);
  const isFoldable = expandItems.length > 0;
  const hasPicture = imageUrl !== undefined || originImageUrl !== undefined;
  const Arrow = isUnfolded ? UpIcon : DownIcon;
  const toggle = () => setIsUnfolded(!isUnfolded);

  const bold = {fontSize: fontSizes.sm, fontWeight: 'bold'} as const;
  const heading = (
    <View style={{flexDirection: 'row'}}>
      <TextWithEnd
        text={title}
        fontSize={fontSizes.sm}
        end={
          <View style={{flexDirection: 'row', alignItems: 'baseline', gap: DEFAULT_SPACE, maxWidth: '100%'}}>
            {desc ? (
              <FittingText style={{...bold, flexShrink: 1, color: readableColor('primary', theme)}}>
                {desc}
              </FittingText>
            ) : null}
            {isFoldable && <Arrow size={fontSizes.sm} color={colors.SecondaryLabelColor} />}
          </View>
        }
      >
        <Text style={{...bold, color: colors.LabelColor}}>{title}</Text>
      </TextWithEnd>
    </View>
  );
  const content = (
    <View style={{flexDirection: 'row', gap: DEFAULT_MARGIN}}>
      {originImageUrl ? (
        <PhotoButton photos={[{uri: originImageUrl, previewUri: imageUrl}]} desc={title} />
      ) : hasPicture ? (
        <FramedPicture uri={imageUrl} />
      ) : null}
      <View style={{flex: 1, gap: 3}}>
        {isFoldable ? (
          <Pressable role="button" aria-expanded={isUnfolded} accessibilityLabel={title} onPress={toggle}>
            {heading}
          </Pressable>
        ) : (
          heading
        )}
        {subTitle ? (
          <Text style={{fontSize: fontSizes.xs, fontWeight: 'bold', color: colors.SecondaryLabelColor}}>
            {subTitle}
          </Text>
        ) : null}
        {[...items, ...(isUnfolded ? expandItems : [])].map((line, i) => (
          <SmallLine key={i} line={line} numberOfColumns={hasPicture ? 3 : 4} />
        ))}
      </View>
    </View>
  );
  return (
    <DetailRow {...space} style={{paddingBottom}}>
      {isFoldable ? (
        // A press anywhere unfolds it. To a screen reader only the heading is a button: it would hide the pictures.
        <Pressable accessible={false} tabIndex={-1} onPress={toggle}>
          {content}
        </Pressable>
      ) : (
        content
      )}
      {hasBottomSepatatorLine && <TLSeparatorLine />}
    </DetailRow>
  );
}

function SmallLine({line, numberOfColumns}: {line: GenericDetailExpandItem; numberOfColumns: number}) {
  if (line.type === 'photos') {
    return (
      <TLGenericDetailPhotosSmaller
        title={line.title}
        images={line.images}
        numberOfColumns={numberOfColumns}
      />
    );
  }
  const {title, desc, descColor} = line;
  return <TLProjectDetailTitleDescSmaller title={title} desc={desc} descColor={descColor} marginTop={0} />;
}
