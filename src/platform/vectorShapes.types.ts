import type {ElementType, ReactElement, ReactNode} from 'react';

/** The elements of a vector drawing; texts and numbers mean the same on phones and in a page. */
export type VectorShapes = {
  Svg: ElementType<{width: number; height: number; viewBox: string; children: ReactNode}>;
  LinearGradient: ElementType<
    {id: string; children: ReactElement[]} & Record<'x1' | 'x2' | 'y1' | 'y2', string>
  >;
  Stop: ElementType<{offset: number; stopColor: string; stopOpacity: number}>;
  Circle: ElementType<{
    cx: number;
    cy: number;
    r: number;
    fill: string;
    stroke: string;
    strokeWidth: number;
    strokeLinecap?: 'round';
    strokeDasharray?: string;
    strokeDashoffset?: number;
  }>;
};
