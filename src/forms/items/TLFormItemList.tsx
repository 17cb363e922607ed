import type {QueryKey} from '@tanstack/react-query';
import {useId, type ReactNode} from 'react';
import {Text, View} from 'react-native';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import {DEFAULT_MARGIN, DEFAULT_SPACE, wrappingRow} from '@/core/util/layout';
import {useLatest} from '@/core/util/useLatest';
import {ManyRows} from '@/ui/lists/ManyRows';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormItemContext, useFormItemValueStyle} from '../rows/formItem';
import {TLFormAddButton} from '../rows/TLFormAddButton';
import {TLFormItemErrorView} from '../rows/TLFormItemErrorView';
import {TLFormItemTitle} from '../rows/TLFormItemTitle';
import type {FormFieldItemsProps} from './FormFieldItems';
import {TLFormItemListItem, type ItemActions, type ItemText} from './TLFormItemListItem';
import {useClearOnce} from './useClearOnce';
import {useItemEditing, type ItemEditor} from './useItemEditing';

type AddButton = {title: string; onPress: (queryKey: QueryKey) => void};

/** Each button opens a screen that hands something back under `queryKey`. `onAdded` makes the new items of it. */
type Adding<Item, Result> =
  | {addButtons?: undefined; onAdded?: undefined}
  | {addButtons: readonly AddButton[]; onAdded: (result: Result, items: readonly Item[]) => Item[]};

type TLFormItemListProps<Item extends object, Result> = Adding<Item, Result> & {
  formField: {fieldName: string; props: FormFieldItemsProps; switchKey?: keyof Item};
  value: readonly Item[] | undefined;
  error?: string;
  onChangeValue: (items: Item[]) => void;
  onTouched: () => void;

  /** Stands at the right of the title: the total. */
  summary?: string;
  getText: (item: Item) => ItemText;
  /** Without it the items can't be opened. */
  getEditor?: (item: Item) => ItemEditor<Item>;
  canDelete?: boolean;
  /** Beside the name of an item that is switched off. */
  offText?: string;
  /** What an item has below its texts, such as photos to take. `change` puts a changed copy in its place. */
  renderMore?: (item: Item, change: (item: Item) => void) => ReactNode;
};

/** Of an item with some lines below its name. */
const USUAL_HEIGHT = 120;

/**
 * The row of a field whose value is a list of items: they can be opened, deleted, switched off and added. A kind
 * passes the props of its row on (`{...row}`) and says how an item reads and which form edits it.
 */
export function TLFormItemList<Item extends object, Result>({
  formField: {fieldName, props, switchKey},
  value: items = [],
  error,
  onChangeValue,
  onTouched,
  summary,
  getText,
  getEditor,
  canDelete = true,
  offText = '',
  renderMore,
  addButtons = [],
  onAdded,
}: TLFormItemListProps<Item, Result>) {
  const {title = '', required} = props;
  const {colors} = useAppTheme();
  const valueStyle = useFormItemValueStyle();
  const errorId = useId();
  const clearOnce = useClearOnce();

  const change = (next: Item[]) => {
    onChangeValue(next);
    onTouched();
  };
  const replaceItem = (place: number, item: Item) =>
    change(items.map((old, index) => (index === place ? item : old)));
  const openItem = useItemEditing(fieldName, items, replaceItem);
  const createKey = ['TLFormItemList', 'CreateItem', fieldName];
  useScreenCallbackData<Result>(createKey, (result) => {
    if (onAdded) change(onAdded(result, items));
  });
  const itemSwitch = switchKey && {key: switchKey, offText};
  const actions = useLatest<ItemActions<Item>>({
    open: (place) => {
      const item = items[place];
      if (item && getEditor) openItem(place, item, getEditor(item));
    },
    remove: (place) => clearOnce(place, () => change(items.filter((_, index) => index !== place))),
    replace: replaceItem,
  });

  return (
    <FormItemContext value={{title, required, error, errorId}}>
      <View style={{backgroundColor: colors.SecondaryGroupedBackgroundColor}}>
        {(title || summary) && (
          <View style={{...wrappingRow, columnGap: DEFAULT_SPACE, paddingRight: DEFAULT_MARGIN}}>
            <TLFormItemTitle title={title} isRequired={required} isWide />
            <Text numberOfLines={1} style={[valueStyle, {fontWeight: 'bold'}]}>
              {summary}
            </Text>
          </View>
        )}
        <ManyRows
          rows={items}
          usualHeight={USUAL_HEIGHT}
          renderRow={(item, place) => (
            <TLFormItemListItem
              key={place}
              item={item}
              place={place}
              text={getText(item)}
              paddingTop={title && place === 0 ? 0 : DEFAULT_MARGIN}
              itemSwitch={itemSwitch}
              canOpen={Boolean(getEditor)}
              canDelete={canDelete}
              actions={actions}
              renderMore={renderMore}
            />
          )}
        />
        <TLFormItemErrorView error={error} />
        <View style={{flexDirection: 'row', flexWrap: 'wrap'}}>
          {addButtons.map((button) => (
            <View key={button.title} style={{flexGrow: 1, flexBasis: '40%'}}>
              <TLFormAddButton title={button.title} onPress={() => button.onPress(createKey)} />
            </View>
          ))}
        </View>
      </View>
    </FormItemContext>
  );
}
