import './src/platform/runtime';
import {App} from './src/app/App';
import {appRecord} from './src/app/appRecord';
import {launch} from './src/platform/launch';

launch(appRecord.name, App);
