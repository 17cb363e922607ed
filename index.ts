import {registerRootComponent} from 'expo';
import {preventAutoHideAsync} from 'expo-splash-screen';
import {App} from '@/app/App';
import {registerKinds} from '@/app/kinds';

void preventAutoHideAsync(); // until App has something to show
registerKinds();
registerRootComponent(App);
