import {useRef} from 'react';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import type {FormScreenParams} from '../FormScreen';

/** The form that edits an item, and the screen around it. */
export type ItemEditor<Item> = Omit<FormScreenParams, 'queryKey'> & {
  /** Makes the item from what the form gives back. Without it the item keeps what the form has no field for. */
  toItem?: (values: object) => Item;
};

type Opened<Item> = {item: Item; place: number; toItem: (values: object) => Item};

/** Opens an item in a form of its own, and puts it back in its place when the form is submitted. */
export function useItemEditing<Item extends object>(
  fieldName: string,
  items: readonly Item[],
  replaceItem: (place: number, item: Item) => void,
) {
  const open = useOpenScreen();
  const opened = useRef<Opened<Item>>(undefined);
  const queryKey = ['TLFormItemList', 'EditItem', fieldName];
  useScreenCallbackData<object>(queryKey, (values) => {
    if (!opened.current) return;
    const {item, place, toItem} = opened.current;
    // Its place parts it from its equals, and the item itself finds it should the list have changed meanwhile.
    const placeNow = items[place] === item ? place : items.indexOf(item);
    if (placeNow >= 0) replaceItem(placeNow, toItem(values));
  });
  return (place: number, item: Item, {toItem, ...screen}: ItemEditor<Item>) => {
    if (!open('Form', {...screen, queryKey})) return;
    opened.current = {item, place, toItem: toItem ?? ((values) => ({...item, ...values}))};
  };
}
