import {type ComponentPropsWithRef, useState} from 'react';
import {ScrollView} from 'react-native';

type Props = Pick<
  ComponentPropsWithRef<typeof ScrollView>,
  'ref' | 'testID' | 'contentContainerStyle' | 'children'
>;

/** Scrolls when it is taller than its place, and can then be reached with a keyboard even if it is text alone. */
export const SheetBody = (props: Props) => {
  const [place, setPlace] = useState(0);
  const [height, setHeight] = useState(0);
  return (
    <ScrollView
      {...props}
      bounces={false}
      tabIndex={Math.floor(height) > Math.ceil(place) ? 0 : undefined}
      onLayout={({nativeEvent}) => setPlace(nativeEvent.layout.height)}
      onContentSizeChange={(_, contentHeight) => setHeight(contentHeight)}
    />
  );
};
