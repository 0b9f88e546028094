import {lazy, Suspense} from 'react';
import {removeTagsFromHTML} from '../../common/general';
import type {RichTextProps} from './RichText';
import {Text} from './Text';

const PlainText = ({html, style}: RichTextProps) => (
  <Text text={removeTagsFromHTML(html)} extraStyle={style} />
);

// The renderer is heavy. Where it cannot be loaded, the text can still be read.
const RichText = lazy(() => import('./RichText').catch(() => ({default: PlainText})));

export const LazyRichText = (props: RichTextProps) => (
  <Suspense fallback={<PlainText {...props} />}>
    <RichText {...props} />
  </Suspense>
);
