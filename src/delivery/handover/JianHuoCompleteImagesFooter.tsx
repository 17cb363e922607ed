import {useQuery} from '@tanstack/react-query';
import {useId} from 'react';
import {Text, useWindowDimensions, View} from 'react-native';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {DEFAULT_MARGIN, getGridWidth} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormContext} from '@/forms/FormField';
import {TLButtonOutline} from '@/ui/buttons/TLButtonOutline';
import {TLSectionHeader} from '@/ui/headers/TLSectionHeader';
import {PhotoButton} from '@/ui/images/PhotoButton';
import {TLDefaultListFooter} from '@/ui/lists/TLDefaultListFooter';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type CompletionPhoto = {imageBig?: string; imageSmall?: string};

/** Shows on demand what the goods looked like when the workshop finished them. */
export function JianHuoCompleteImagesFooter({context}: {context: FormContext}) {
  const deliveryId = Number(context.initialValues.deliId) || undefined;
  const {t} = useTranslation('screens');
  const {colors, fontSizes} = useAppTheme();
  const {width: windowWidth} = useWindowDimensions();
  const {
    data: images,
    isFetching,
    refetch,
  } = useQuery({
    queryKey: ['JianHuoCompleteImages', useId()],
    queryFn: () => getCompletionPhotos(deliveryId),
    enabled: false, // only the button asks for them
  });
  if (!images) {
    return (
      <TLButtonOutline
        colorScheme="muted"
        title={isFetching ? t('picking.loading_images') : t('picking.view_complete_images')}
        disabled={isFetching || !deliveryId}
        onPress={() => void refetch()}
        containerStyle={{marginHorizontal: DEFAULT_MARGIN}}
      />
    );
  }
  if (!images.length) {
    return (
      <Text
        style={{
          marginTop: 3,
          fontSize: fontSizes.sm,
          textAlign: 'center',
          color: colors.SecondaryLabelColor,
        }}
      >
        {t('picking.no_complete_images')}
      </Text>
    );
  }
  const width = getGridWidth(3, DEFAULT_MARGIN, windowWidth);
  return (
    <>
      <TLSectionHeader title={t('picking.view_complete_images')} />
      <View
        style={{
          flexDirection: 'row',
          flexWrap: 'wrap',
          gap: DEFAULT_MARGIN,
          paddingHorizontal: DEFAULT_MARGIN,
        }}
      >
        {images.map((_, i) => (
          <PhotoButton
            key={i}
            photos={images}
            index={i}
            width={width}
            height={Math.floor((width * 9) / 16)}
          />
        ))}
      </View>
      <TLDefaultListFooter />
    </>
  );
}

async function getCompletionPhotos(deliveryId?: number) {
  const path = `${ServerEndpoints.businessBillCompleteImageLastProcess}/${deliveryId}`;
  const answer = await createHTTPTask<{compImgList?: CompletionPhoto[]} | null>(path, undefined, 'get')
    .promise;
  return (answer?.compImgList ?? []).map(({imageBig, imageSmall}) => ({
    uri: LoginDataServiceUtils.getFileUri(imageBig),
    previewUri: LoginDataServiceUtils.getFileUri(imageSmall),
  }));
}
