import './src/platform/runtime';
import {appRecord} from './src/app/appRecord';
import {root} from './src/app/root';
import {launch} from './src/platform/launch';

launch(appRecord.name, root);
