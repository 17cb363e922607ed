import type {QueryKey} from '@tanstack/react-query';
import {useState} from 'react';
import {FlatList, View} from 'react-native';
import type {ScreenProps} from '@/core/navigation/routes';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import {useTranslation} from '@/i18n/useTranslation';
import type {DocumentRecord, OperationType} from '@/documents/DocumentRecord';
import {useChangeDocument} from '@/documents/operations/useChangeDocument';
import {TLBottomToolBarSubmit} from '@/ui/bars/TLBottomToolBar';
import {ScreenLoadingView} from '@/ui/lists/ScreenLoadingView';
import {TLDefaultListFooter} from '@/ui/lists/TLDefaultListFooter';
import {TLScreen} from '@/ui/TLScreen';
import type {OrderRoutes} from '../routes';
import type {BusinessOrder} from '../yeWu/BusinessOrder';
import {YeWuDetail} from '../yeWu/YeWuDetail';
import {
  examineYeWuDanItemFormValuesToModel,
  examineYeWuDanItemToFormValuesModel,
} from './examineItemConverters';
import type {ExamineItem, ExamineOrderData} from './ExamineOrderData';
import {ExamineYeWuDanItemForm} from './ExamineYeWuDanItemForm';
import {getExamineParams} from './getExamineParams';
import {getItemTitle, ItemView} from './ItemView';
import {useExamineYeWuDanData} from './useExamineYeWuDanData';
import {WorkCentersView} from './WorkCentersView';

export type ExamineYeWuDanScreenParams = {
  target: DocumentRecord<BusinessOrder>;
  /** What the examination means for those who show the order. */
  operationType?: OperationType;
};

const editItemKey = ['ExamineYeWuDanScreen', 'EditItem'];
const setWorkCenterKey = ['ExamineYeWuDanScreen', 'SetWithWorkCenter'];

/** Settles who makes the items of an order and by which processes, and releases it for production. */
export function ExamineYeWuDanScreen({route, navigation}: ScreenProps<OrderRoutes, 'ExamineYeWuDan'>) {
  const {target, operationType = 'update'} = route.params;
  const {t} = useTranslation('screens');
  const {overlay, changeDocument} = useChangeDocument();
  const {data: loaded, error, isFetching, refetch} = useExamineYeWuDanData(target, operationType);
  const [edited, setEdited] = useState<ExamineOrderData>();
  const data = edited ?? loaded;

  const changeItems = (change: (item: ExamineItem) => ExamineItem) => {
    if (data) setEdited({...data, items: data.items.map(change)});
  };
  useScreenCallbackData<ExamineItem<string>>(editItemKey, (values) => {
    const changed = examineYeWuDanItemFormValuesToModel(values);
    const {id, wcId, innerBusi} = changed;
    // At another work centre the item has other processes, but whoever makes it is the same.
    changeItems((item) => (item.id !== id ? item : item.wcId === wcId ? changed : {...item, innerBusi}));
  });
  useScreenCallbackData<ExamineItem<string>>(setWorkCenterKey, (values) => {
    const {wcId, wpList} = examineYeWuDanItemFormValuesToModel(values);
    changeItems((item) => (item.wcId === wcId ? {...item, wpList} : item));
  });
  const edit = (item: ExamineItem, title: string, queryKey: QueryKey) => {
    if (!navigation.isFocused()) return; // the second of two quick presses
    const form = new ExamineYeWuDanItemForm(examineYeWuDanItemToFormValuesModel(item));
    navigation.push('Form', {form, title, queryKey});
  };

  const examine = () => {
    if (!data) return;
    changeDocument({
      target,
      type: operationType,
      send: () => createHTTPTask('/v1/api/business/bill/to/examine/sing', getExamineParams(data)),
      changes: {examined: 'Y'},
      detail: new YeWuDetail(),
      loading: t('examine_ye_wu_dan.examining'),
      success: t('examine_ye_wu_dan.examine_success'),
      fail: t('examine_ye_wu_dan.examine_failed'),
    });
  };

  return (
    <View style={{flex: 1}}>
      <TLScreen title={t('examine_ye_wu_dan.title')} overlay={overlay}>
        {data ? (
          <FlatList
            data={data.items}
            keyExtractor={({id, wcId}) => `${id}_${wcId}`}
            renderItem={({item}) => (
              <ItemView item={item} onPress={() => edit(item, getItemTitle(item), editItemKey)} />
            )}
            ListHeaderComponent={
              <WorkCentersView
                data={data}
                onPress={(common) => edit(common, common.wcName ?? '', setWorkCenterKey)}
              />
            }
            ListFooterComponent={TLDefaultListFooter}
          />
        ) : (
          <ScreenLoadingView isLoading={isFetching} error={error} onRefresh={() => void refetch()} />
        )}
      </TLScreen>
      <TLBottomToolBarSubmit
        submitTitle={t('examine_ye_wu_dan.examine')}
        disabled={!data}
        onPressSubmit={examine}
      />
    </View>
  );
}
