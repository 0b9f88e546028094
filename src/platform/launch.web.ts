import {AppRegistry} from 'react-native';
import type {Launch} from './launch.types';

const LONGEST_WAIT = 3000;

export const launch: Launch = (name, root) => {
  AppRegistry.registerComponent(name, () => root);
  const run = () => AppRegistry.runApplication(name, {rootTag: document.getElementById('root')});
  // Text that changes its face after the first draw jumps. Quick fonts cost nothing here.
  const fonts = [...document.fonts].filter(({display}) => display === 'block');
  const limit = new Promise(resolve => setTimeout(resolve, LONGEST_WAIT));
  Promise.race([Promise.all(fonts.map(font => font.load())), limit]).then(run, run);
};
