export {ComingLater as default} from './ComingLater';
