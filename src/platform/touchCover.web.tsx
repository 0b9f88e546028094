import {type CSSProperties, type KeyboardEvent, useLayoutEffect, useRef} from 'react';
import {createPortal} from 'react-dom';
import type {TouchCover as Type} from './touchCover.types';

const swallow = (event: KeyboardEvent) => {
  event.preventDefault();
  event.stopPropagation();
};

/** A modal dialog lies above all that the page shows, and the browser itself keeps everything else out of reach. */
const Cover = ({label}: {label: string}) => {
  const dialog = useRef<HTMLDialogElement>(null);
  useLayoutEffect(() => {
    const {current} = dialog;
    current?.showModal();
    // Gives the focus back to where it was.
    return () => current?.close();
  }, []);
  return createPortal(
    <dialog
      ref={dialog}
      aria-label={label}
      aria-busy
      // The back gesture would close it.
      {...{closedby: 'none'}}
      onKeyDown={swallow}
      onKeyUp={swallow}
      className="touch-cover"
      style={filling}
    >
      {/* biome-ignore lint/correctness/noReactNativeRawText: in a page a style is written as text. */}
      <style>{'.touch-cover::backdrop{background:none}'}</style>
    </dialog>,
    document.body,
  );
};

const filling: CSSProperties = {
  position: 'fixed',
  inset: 0,
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  padding: 0,
  border: 0,
  outline: 'none',
  background: 'none',
};

export const TouchCover: Type = ({isUp, label, children}) => (
  <>
    {isUp && <Cover label={label} />}
    {children}
  </>
);
