import {memo, type ReactNode, type RefObject} from 'react';
import {View} from 'react-native';
import type {Photo} from '@/core/files/Photo';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {PhotoButton} from '@/ui/images/PhotoButton';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {useFormItemValueStyle} from '../rows/formItem';
import {letThrough} from '../rows/letThrough';
import {TLFormItemListItemContainer} from '../rows/TLFormItemListItemContainer';
import {TLFormItemListItemHeading} from '../rows/TLFormItemListItemHeading';
import {TLFormItemListItemHeadingSwitch} from '../rows/TLFormItemListItemHeadingSwitch';
import {TLFormItemListItemTitleDesc} from '../rows/TLFormItemListItemTitleDesc';

/** How an item reads in its list. */
export type ItemText = {
  heading?: string;
  /** At the right of the heading. */
  desc?: string;
  /** Those without a value are left out. */
  lines?: readonly ItemLine[];
  /** At the left. A press shows it large. */
  picture?: Photo;
};

export type ItemLine = {
  /** Gets a colon if it has none. */
  title: string;
  desc?: string | number | null;
  /** What the user has filled in stands out from what the document gives. */
  isFilledIn?: boolean;
};

/** An item that is switched off stays in the list and shows no more than its heading. */
export type ItemSwitch<Item> = {
  /** The item's own field that holds the state. */
  key: keyof Item;
  offText: string;
};

/** What can be done to the item at a place of its list. */
export type ItemActions<Item> = {
  open: (place: number) => void;
  remove: (place: number) => void;
  replace: (place: number, item: Item) => void;
};

type TLFormItemListItemProps<Item extends object> = {
  item: Item;
  place: number;
  text: ItemText;
  paddingTop: number;
  itemSwitch?: ItemSwitch<Item>;
  canOpen: boolean;
  canDelete: boolean;
  /** Those of the list as it is when they are called: other items may have changed since this one was drawn. */
  actions: RefObject<ItemActions<Item>>;
  renderMore?: (item: Item, change: (item: Item) => void) => ReactNode;
};

/** One item in the list of a form. An order has dozens: each is drawn anew only when it reads differently. */
export const TLFormItemListItem = memo(ListItem, (before, after) => {
  const {text, itemSwitch, ...props} = after;
  const keys = Object.keys(props) as (keyof typeof props)[];
  return (
    keys.every((key) => before[key] === after[key]) &&
    JSON.stringify([text, itemSwitch]) === JSON.stringify([before.text, before.itemSwitch])
  );
}) as typeof ListItem;

function ListItem<Item extends object>({
  item,
  place,
  text: {heading, desc, lines = [], picture},
  paddingTop,
  itemSwitch,
  canOpen,
  canDelete,
  actions,
  renderMore,
}: TLFormItemListItemProps<Item>) {
  const {colors, fontSizes} = useAppTheme();
  const {color: filledInColor} = useFormItemValueStyle();
  const isOn = !itemSwitch || Boolean(item[itemSwitch.key]);
  const onChange = (changed: Item) => actions.current.replace(place, changed);
  return (
    <TLFormItemListItemContainer
      name={heading}
      paddingTop={paddingTop}
      canDelete={canDelete}
      canPress={isOn && canOpen}
      onPress={() => actions.current.open(place)}
      onPressClear={() => actions.current.remove(place)}
    >
      <View style={[letThrough, {flexDirection: 'row', gap: DEFAULT_MARGIN}]}>
        {isOn && picture && (
          <PhotoButton photos={[picture]} uri={picture.previewUri ?? picture.uri} resizeMode="contain" />
        )}
        <View style={[letThrough, {flex: 1, gap: DEFAULT_SPACE}]}>
          {itemSwitch ? (
            <TLFormItemListItemHeadingSwitch
              heading={heading}
              desc={isOn ? desc : itemSwitch.offText}
              descColor={isOn ? undefined : colors.SecondaryLabelColor}
              switchValue={isOn}
              marginRight={isOn || !canOpen ? 0 : fontSizes.md + 2 * DEFAULT_MARGIN} // the chevron's room, or it would jump
              onSwitchValueChange={(value) => onChange({...item, [itemSwitch.key]: value})}
            />
          ) : (
            <TLFormItemListItemHeading heading={heading} desc={desc} />
          )}
          {isOn &&
            lines.map((line) => (
              <TLFormItemListItemTitleDesc
                key={line.title}
                title={/[:：]\s*$/.test(line.title) ? line.title : `${line.title}：`}
                desc={line.desc}
                descColor={line.isFilledIn ? filledInColor : undefined}
              />
            ))}
          {isOn && renderMore?.(item, onChange)}
        </View>
      </View>
    </TLFormItemListItemContainer>
  );
}
