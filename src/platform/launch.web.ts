import {AppRegistry} from 'react-native';
import type {Launch} from './launch.types';

export const launch: Launch = (name, root) => {
  AppRegistry.registerComponent(name, () => root);
  const run = () => AppRegistry.runApplication(name, {rootTag: document.getElementById('root')});
  // Text that changes its face after the first draw jumps. Quick fonts cost nothing here.
  const fonts = [...document.fonts].filter(({display}) => display === 'block');
  Promise.all(fonts.map(font => font.load())).then(run, run);
};
