export {App as root} from './App';
