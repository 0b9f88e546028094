import type {VectorShapes} from './vectorShapes.types';

export const vectorShapes: VectorShapes = {
  Svg: 'svg',
  LinearGradient: 'linearGradient',
  Stop: 'stop',
  Circle: 'circle',
};
