import {registerRootComponent} from 'expo';
import {preventAutoHideAsync} from 'expo-splash-screen';
import {App} from '@/app/App';

void preventAutoHideAsync(); // until App has something to show
registerRootComponent(App);
