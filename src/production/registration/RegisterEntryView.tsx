import {memo, useCallback} from 'react';
import {View} from 'react-native';
import type {TLImageData} from '@/core/files/TLImageData';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {TLFormItemErrorView} from '@/forms/rows/TLFormItemErrorView';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {DocumentDetailTitleDesc} from './DocumentDetailTitleDesc';
import {isReceived, needsPhotos, type EntryInput, type RegisterEntry} from './RegisterEntry';
import type {RegisterTexts} from './RegisterTexts';
import {TLDengJiChanLiangPhotoItem} from './TLDengJiChanLiangPhotoItem';
import {TLDengJiChanLiangTextInputItem} from './TLDengJiChanLiangTextInputItem';
import {TLDengJiChanLiangTitleItem} from './TLDengJiChanLiangTitleItem';

type RegisterEntryViewProps = {
  entry: RegisterEntry;
  /** Among the entries of the step. */
  place: number;
  texts: RegisterTexts;
  /** In place of the item and what is known of it: all items of the order are registered at once. */
  batchTitle?: string;
  valueError?: string;
  photoError?: string;
  onChange: (place: number, input: EntryInput) => void;
  onPressReceive?: (entry: RegisterEntry) => void;
};

/** What is to be made, and below it what was done. Typing in one of many draws only that one again. */
export const RegisterEntryView = memo(function EntryView({
  entry,
  place,
  texts,
  batchTitle,
  valueError,
  photoError,
  onChange,
  onPressReceive,
}: RegisterEntryViewProps) {
  const {colors} = useAppTheme();
  const {info, figures, value, remark, photos} = entry;
  const {projectName, productName, specification, departmentName, procName} = info;
  const isPercentage = figures.outpType === 'PERCENT';
  const change = (input: EntryInput) => onChange(place, input);
  const changePhotos = useCallback(
    (images: TLImageData[]) => onChange(place, {photos: images}),
    [onChange, place],
  );
  return (
    <View>
      <TLDengJiChanLiangTitleItem
        title={batchTitle ?? StringUtils.join('-', projectName, productName, specification)}
      />
      {batchTitle === undefined && (
        <>
          {texts.process && (
            <DocumentDetailTitleDesc
              title={texts.process}
              desc={`${departmentName ? `[${departmentName}]` : ''}${procName ?? ''}`}
              descColorScheme="primary"
            />
          )}
          <DocumentDetailTitleDesc title={texts.content} desc={info.finishedContent} />
          <DocumentDetailTitleDesc title={texts.requirement} desc={info.makeRequire} />
          <DocumentDetailTitleDesc title={texts.cost} desc={figures.cost} />
          <DocumentDetailTitleDesc title={texts.amount} desc={figures.amount} />
        </>
      )}
      {isReceived(entry) ? (
        <View style={{backgroundColor: colors.SecondaryGroupedBackgroundColor}}>
          <TLDengJiChanLiangTextInputItem
            required
            title={isPercentage ? texts.percentage : texts.completion}
            inputType={isPercentage ? 'percentage' : 'number'}
            placeholder={info.rema}
            unit={figures.unit}
            value={value}
            onValueChanged={(text) => change({value: text})}
            onPressQuickOption={({valueStr}) => change({value: valueStr})}
          />
          <TLFormItemErrorView error={valueError} />
          <TLDengJiChanLiangTextInputItem
            title={texts.remark}
            inputType="remark"
            value={remark}
            onValueChanged={(text) => change({remark: text})}
          />
          <TLDengJiChanLiangPhotoItem
            multiple
            title={texts.photos}
            isRequire={needsPhotos(entry)}
            images={photos}
            error={photoError}
            onImagesChanged={changePhotos}
          />
        </View>
      ) : (
        <View
          style={{
            flexDirection: 'row',
            justifyContent: 'flex-end',
            padding: DEFAULT_MARGIN,
            backgroundColor: colors.SecondaryGroupedBackgroundColor,
          }}
        >
          <TLButtonSubtle
            colorScheme="primary"
            title={texts.receive}
            onPress={() => onPressReceive?.(entry)}
          />
        </View>
      )}
    </View>
  );
});
