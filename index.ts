import { registerRootComponent } from 'expo';
import { App } from './src/app/start/App';

registerRootComponent(App);
