/*
 * Lays out a search bar, option rows with different icons and text lengths, and a grid of module
 * buttons. The map rows work as a single choice and the search bar keeps its text; the other rows
 * and the buttons have empty handlers or none. The button size is calculated from the window
 * width, so it follows a rotation.
 */
import {useState} from 'react';
import {useWindowDimensions, View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {TLModuleIcon} from '@/icons/TLModuleIcon';
import {
  TLOptionItem,
  TLOptionItemDownIcon,
  TLOptionItemEmptyIcon,
  TLOptionItemMinusIcon,
  TLOptionItemPlusIcon,
  TLOptionItemRightIcon,
  TLOptionItemSelectedIcon,
} from '@/ui/rows/TLOptionItem';
import {TLSearchBar} from '@/ui/rows/TLSearchBar';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLModuleButton} from '@/ui/TLModuleButton';

const maps = ['Baidu Map', 'AMap'];
/**
 * Defined outside the component, so the row gets the same function on each render.
 */
const moduleIcon = () => <TLModuleIcon moduleCode="XSZB" width={36} borderRadius={4} />;

export function RowsSection() {
  const {colors} = useAppTheme();
  const {width} = useWindowDimensions();
  const [search, setSearch] = useState('');
  // Holds the name of the chosen map. Comparing it with each row's name marks one row and leaves
  // the other with the empty icon.
  const [map, setMap] = useState('AMap');
  // Four cells must fit between the margins, so the width is rounded down. With a window of 375
  // and a margin of 15, 345 / 4 = 86.25 gives 86, and four take 344; rounded up to 87 they would
  // need 348, and the fourth would wrap.
  const cell = Math.floor((width - 2 * DEFAULT_MARGIN) / 4);
  // Size and handler shared by the six buttons. The height is 80% of the width, rounded down: 86
  // gives 68.
  const button = {width: cell, height: Math.floor(cell * 0.8), onPress: () => {}};
  // The negative margin cancels a surrounding margin of the same size, so the rows can reach the
  // edges. The grid adds the margin back as padding, which is why the cell width subtracts it
  // twice.
  return (
    <View style={{marginHorizontal: -DEFAULT_MARGIN, gap: DEFAULT_MARGIN}}>
      <View>
        <TLSearchBar hasDivider placeholder="Search" value={search} onChangeText={setSearch} />
        {maps.map((name) => (
          <TLOptionItem
            key={name}
            title={name}
            rightIcon={name === map ? TLOptionItemSelectedIcon : TLOptionItemEmptyIcon}
            onPress={() => setMap(name)}
          />
        ))}
      </View>
      <View>
        <TLOptionItem title="Language" desc="中文" rightIcon={TLOptionItemRightIcon} onPress={() => {}} />
        <TLOptionItem
          title="Default collection account of this company and its branches"
          desc="Industrial and Commercial Bank"
          rightIcon={TLOptionItemRightIcon}
          onPress={() => {}}
        />
        <TLOptionItem
          title="上海市浦东新区世纪大道广告制作有限公司第一分公司喷绘车间"
          leftIcon={moduleIcon}
        />
        <TLOptionItem title="Remove" leftIcon={TLOptionItemMinusIcon} rightIcon={TLOptionItemDownIcon} />
        <TLOptionItem title="Disabled" leftIcon={TLOptionItemPlusIcon} disabled onPress={() => {}} />
      </View>
      <View
        style={{
          flexDirection: 'row',
          flexWrap: 'wrap',
          padding: DEFAULT_MARGIN,
          backgroundColor: colors.SecondaryGroupedBackgroundColor,
        }}
      >
        <TLModuleButton {...button} iconKey="XSZB" title="Sales Targets" badgeValue={8} />
        <TLModuleButton {...button} iconKey="AZJJCQ" title="Installation Near Overdue" badgeValue={1001} />
        <TLModuleButton {...button} iconKey="DSH" title="待审核单据" isLoading />
        <TLModuleButton {...button} iconKey="SKGL" title="收款" isRoundIcon />
        <TLModuleButton {...button} iconKey="add" title="Add" />
        <TLModuleButton {...button} iconKey="edit" title="Edit" iconBorderRadius={12} />
      </View>
    </View>
  );
}
