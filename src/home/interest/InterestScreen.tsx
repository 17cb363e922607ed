import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {moduleName} from '@/modules/moduleGroups';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import {TLScreen} from '@/ui/TLScreen';
import type {HomeRoutes} from '../routes';
import {InterestTab} from './InterestTab';
import {InterestTabBar} from './InterestTabBar';
import {SwipePages} from './SwipePages';

/** What the counters of the home screen have counted, one tab for each. */
export function InterestScreen({route}: ScreenProps<HomeRoutes, 'Interest'>) {
  const {moduleCodes, initialIndex} = route.params;
  const [selectedIndex, setSelectedIndex] = useState(initialIndex);
  const titles = moduleCodes.map(moduleName);
  return (
    <TLScreen
      bar={
        <TLNavigationBar
          title={titles[selectedIndex]}
          renderBarMiddleItems={(width, height) => (
            <InterestTabBar
              titles={titles}
              selectedIndex={selectedIndex}
              width={width}
              height={height}
              onPress={setSelectedIndex}
            />
          )}
        />
      }
    >
      <SwipePages
        keys={moduleCodes}
        selectedIndex={selectedIndex}
        onChangeIndex={setSelectedIndex}
        renderPage={(code) => <InterestTab moduleCode={code} />}
      />
    </TLScreen>
  );
}
