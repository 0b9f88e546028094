import type {HtmlView as Type} from './htmlView.types';

/** A phone draws a document in the size that it asks for; a frame knows only the real one. */
const getScale = (html: string) => Number(/initial-scale=([\d.]+)/.exec(html)?.[1]) || 1;

export const HtmlView: Type = ({html, title}) => {
  return (
    <iframe
      // Another document in the same frame would be a step of the browser's history.
      key={html}
      title={title}
      srcDoc={html}
      sandbox="allow-scripts"
      // Keys have nothing to do in it.
      tabIndex={-1}
      style={{width: '100%', height: '100%', border: 0, pointerEvents: 'none', zoom: getScale(html)}}
    />
  );
};
