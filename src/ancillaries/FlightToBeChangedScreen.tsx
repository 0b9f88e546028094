export {ComingLater as default} from '../ui/components/ComingLater';
