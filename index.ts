import {registerRootComponent} from 'expo';
import {App} from '@/app/App';
import {registerKinds} from '@/app/kinds';

registerKinds();
registerRootComponent(App);
