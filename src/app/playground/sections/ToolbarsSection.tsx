import {useState} from 'react';
import {Text, View} from 'react-native';
import type {Params} from '@/core/net/SimpleHTTPService';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {summaryToItems} from '@/documents/display/summaryItems';
import {DropDownMenuConfig, DropDownMenuItem} from '@/documents/filters/DropDownMenuConfig';
import {ExaminedDropDownMenuConfig} from '@/documents/filters/quickFilters';
import {QuickSortConfig, QuickSortOption} from '@/documents/filters/QuickSortConfig';
import {
  DEFAULT_DATE_FLAGS_WORKBENCH,
  TimeIntervalQuickFilter,
} from '@/documents/filters/TimeIntervalQuickFilter';
import {DocumentListQuickFilterConfig} from '@/documents/lists/listConfigs';
import {CancelDocumentOperation} from '@/documents/operations/CancelDocumentOperation';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import {ExaminedOperation} from '@/documents/operations/ExaminedOperation';
import {MultipleSelectionOperation} from '@/documents/operations/MultipleSelectionOperation';
import {DropDownMenu} from '@/documents/toolbars/DropDownMenu';
import {TLDocumentListBottomToolbar} from '@/documents/toolbars/TLDocumentListBottomToolbar';
import {TLDocumentListHeader} from '@/documents/toolbars/TLDocumentListHeader';
import {TLDocumentListItemOperationContainer} from '@/documents/toolbars/TLDocumentListItemOperationContainer';
import {TLDocumentListTopToolbar} from '@/documents/toolbars/TLDocumentListTopToolbar';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** Its server fails at the first request. */
class WarehouseConfig extends DropDownMenuConfig {
  override haveToGetDataAsync = true;
  private hasFailed = false;

  override async getDataAsync() {
    await new Promise((resolve) => setTimeout(resolve, 700));
    if (!this.hasFailed) {
      this.hasFailed = true;
      throw new Error('The server took too long to answer.');
    }
    const names = [
      'Main warehouse',
      '上海市浦东新区成品仓库',
      ...Array.from({length: 20}, (_, i) => `Shelf ${i + 1}`),
    ];
    return [...this.data, ...names.map((name, i) => new DropDownMenuItem(name, {storehouseId: i + 1}))];
  }
}

const everyWarehouse = new DropDownMenuItem('Unlimited', {storehouseId: undefined}, true);
const createMenus = () => ({
  days: new TimeIntervalQuickFilter('Order date', DEFAULT_DATE_FLAGS_WORKBENCH, 'last_30_days'),
  examined: new ExaminedDropDownMenuConfig(),
  sort: new QuickSortConfig([
    new QuickSortOption('Default', {sortType: undefined}, 'sort', true),
    new QuickSortOption('Order date, oldest first', {sortType: 'ORDER_DATE_A'}, 'amountUp'),
    new QuickSortOption('Amount', {sortType: 'COST'}),
  ]),
  warehouse: new WarehouseConfig('Warehouse', [everyWarehouse]),
});

const operations = [
  new ExaminedOperation('WHGL', 'EXAM'),
  new MultipleSelectionOperation(['playground']),
  new CancelDocumentOperation('WHGL'),
  new ExaminedOperation('WHGL', 'UNEXAM'),
];

const sums = summaryToItems({count: 128, debtCount: 12, costSum: 1234567.8, debtCostSum: 86420.5});

export function ToolbarsSection() {
  const {colors} = useAppTheme();
  const [menus] = useState(createMenus);
  const [lists] = useState(() => ({
    full: new DocumentListQuickFilterConfig(Object.values(menus)),
    short: new DocumentListQuickFilterConfig([menus.days, menus.sort]),
  }));
  const [params, setParams] = useState<Params>({});
  const [isDefaultFilter, setIsDefaultFilter] = useState(true);
  const [searchKey, setSearchKey] = useState('');
  const [selectedCount, setSelectedCount] = useState(0);
  const [lastEvent, setLastEvent] = useState('');
  const report = (operation: DocumentOperation) => setLastEvent(operation.name);
  const toolbar = {
    params,
    onChangeParams: setParams,
    onPressFilter: () => setIsDefaultFilter(!isDefaultFilter),
  };
  return (
    <View style={{margin: -DEFAULT_MARGIN}}>
      <TLDocumentListTopToolbar
        {...toolbar}
        quickFilterConfig={lists.full}
        hasFilter
        isDefaultFilter={isDefaultFilter}
      />
      <TLDocumentListHeader
        hasSearchBar
        searchBarPlaceholder="Order number, customer"
        searchKey={searchKey}
        onChangeSearchKey={setSearchKey}
        onEndEditingSearchKey={(text) => setParams({...params, searchKey: text})}
        onClearSearchKey={() => setParams({...params, searchKey: undefined})}
        message="Orders of the last 30 days only. 您只能查询最近30天的单据。"
        hasSummary
        summaryData={sums}
      />
      <TLDocumentListHeader hasSummary summaryData={[...sums, ...sums.slice(0, 1)]} />
      <View style={{flexDirection: 'row', gap: DEFAULT_MARGIN, padding: DEFAULT_MARGIN}}>
        <TLDocumentListItemOperationContainer
          style={{flexShrink: 1}}
          operations={operations}
          onPressOperation={report}
        />
        <TLDocumentListItemOperationContainer operations={[]} onPressOperation={report} />
      </View>
      <TLDocumentListBottomToolbar
        selectedCount={selectedCount}
        operations={operations}
        documentName="Delivery Order"
        onPressCheckAll={() => setSelectedCount(20)}
        onPressCancelCheckAll={() => setSelectedCount(0)}
        onPressOperation={report}
      />
      <Text style={{margin: DEFAULT_MARGIN, color: colors.SecondaryLabelColor}}>
        {JSON.stringify(params)} {lastEvent}
      </Text>
      <TLDocumentListTopToolbar {...toolbar} quickFilterConfig={lists.short} />
      <View style={{padding: DEFAULT_MARGIN, backgroundColor: colors.SecondaryGroupedBackgroundColor}}>
        <DropDownMenu config={menus.warehouse} params={params} onChangeParams={setParams} />
      </View>
    </View>
  );
}
