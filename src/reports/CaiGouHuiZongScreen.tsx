import {useState} from 'react';
import {textsBelow} from '@/i18n/textsBelow';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {DocumentListContainer} from '@/documents/lists/DocumentListContainer';
import {TLNavigationBarSegmented} from '@/ui/bars/TLNavigationBarSegmented';
import {TLScreen} from '@/ui/TLScreen';
import {CaiLiaoCaiGouHuiZongList, GongYingShangCaiGouHuiZongList} from './purchaseSummaries';

const text = textsBelow('screens:caigou_huizong');

/** What was bought, by supplier or by material. Each begins anew when the user goes over to it. */
export function CaiGouHuiZongScreen() {
  const [{documentList, selectedIndex}, setShown] = useState(() => show(0));
  return (
    <TLScreen
      bar={
        <TLNavigationBarSegmented
          values={[text('supplier_summary'), text('material_summary')]}
          selectedIndex={selectedIndex}
          onChangedIndex={(index) => setShown(show(index))}
        />
      }
    >
      <DocumentListContainer key={selectedIndex} documentList={documentList} />
    </TLScreen>
  );
}

function show(selectedIndex: number): {selectedIndex: number; documentList: DocumentList} {
  const List = selectedIndex ? CaiLiaoCaiGouHuiZongList : GongYingShangCaiGouHuiZongList;
  return {selectedIndex, documentList: new List()};
}
