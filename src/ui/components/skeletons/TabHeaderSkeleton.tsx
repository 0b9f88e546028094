/*
 * Puts a text bar and, by default, an icon shape in the real header's box, which keeps its height
 * and insets.
 */
import {View} from 'react-native';
import {useTabHeaderStyle} from '../../controls/TabHeader';
import {IconSkeleton} from './IconSkeleton';
import {TextSkeleton, TextSkeletonType} from './TextSkeleton';

export const TabHeaderSkeleton = ({isCloseVisible = true}: {isCloseVisible?: boolean}) => (
  <View style={useTabHeaderStyle()}>
    <TextSkeleton type={TextSkeletonType.SHORT_MEDIUM_WIDTH} />
    {isCloseVisible && <IconSkeleton />}
  </View>
);
