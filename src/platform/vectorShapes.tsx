import {Circle, LinearGradient, Stop, Svg} from 'react-native-svg';
import type {VectorShapes} from './vectorShapes.types';

export const vectorShapes: VectorShapes = {
  Svg: props => <Svg {...props} />,
  LinearGradient: props => <LinearGradient {...props} />,
  Stop: props => <Stop {...props} />,
  Circle: props => <Circle {...props} />,
};
