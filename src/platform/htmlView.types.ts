import type {ComponentType} from 'react';

/**
 * Shows an HTML document that the app holds, see-through and in its own size. Touches go to what lies beneath
 * it, and its scripts reach nothing of the app.
 */
export type HtmlView = ComponentType<{
  html: string;
  /** For screen readers. */
  title: string;
}>;
