import {useEffect, useId, useImperativeHandle, useLayoutEffect, useRef, useState} from 'react';
import {createWebFrame, type WebFrame} from './browser/webFrame';
import type {WebView as Type} from './webView.types';

const filling = {position: 'absolute', inset: 0, width: '100%', height: '100%', border: 0} as const;

/**
 * Not private: a frame that forgets its cookies also forgets a page that came with headers, and cannot go
 * back to it.
 */
export const WebView: Type = props => {
  const {ref, source, loader, renderLost} = props;
  const name = useId();
  // Of the page, for screen readers; none until the first page has come.
  const [title, setTitle] = useState<string>();
  const [dismissals, setDismissals] = useState(0);
  const [isLost, setIsLost] = useState(false);
  const element = useRef<HTMLIFrameElement>(null);
  const frame = useRef<WebFrame>(undefined);
  const owner = useRef(props);
  useLayoutEffect(() => {
    owner.current = props;
  });

  useLayoutEffect(() => {
    if (!element.current) return undefined;
    frame.current = createWebFrame(element.current, {
      owner: () => owner.current,
      onLoaded: (title, isLost) => {
        setTitle(title);
        setIsLost(isLost);
      },
      onDismissed: () => setDismissals(count => count + 1),
    });
    return frame.current.leave;
  }, []);
  useImperativeHandle(
    ref,
    () => ({
      goBack: () => {
        if (!frame.current?.goBack()) owner.current.onFirstPageLeft?.();
      },
      reload: () => frame.current?.reload(),
    }),
    [],
  );
  useEffect(() => frame.current?.load(source), [source]);
  // Comes after the load that the owner may have chosen in place of what was dismissed.
  useEffect(() => {
    if (dismissals) frame.current?.returnFromDismissed();
  }, [dismissals]);

  return (
    <div style={{position: 'relative', flex: 1}}>
      <iframe ref={element} name={name} title={title ?? ''} style={filling} />
      {title === undefined && <div style={{...filling, display: 'flex'}}>{loader}</div>}
      {isLost && (
        <div style={{...filling, display: 'flex', background: 'white'}}>
          {renderLost(() => {
            setIsLost(false);
            setTitle(undefined);
            frame.current?.retry();
          })}
        </div>
      )}
    </div>
  );
};
