/*
 * Stands in for the page with the account and general links while it loads. One account section,
 * three equal general sections and a centered line of small text follow each other in a column set
 * by makeMoreLayout.
 */
import {StyleSheet, View} from 'react-native';
import {Layout} from '../../controls/Layout';
import {safeAreaEnumValues, useSafeAreaTopInset} from '../../controls/useSafeAreaTopInset';
import type {Theme} from '../../theme/createTheme';
import {RadiusPresetsEnum} from '../../theme/radius';
import {useStyles} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';
import {makeMoreLayout} from '../layout/moreLayout';
import {NavigatorCardItemSkeleton} from './NavigatorCardItemSkeleton';
import {TextSkeleton, TextSkeletonType} from './TextSkeleton';

/**
 * The account row has a fully rounded placeholder and keeps the default title, unlike the general
 * rows. The local style only colors the border.
 */
const YourAccountSkeleton = () => {
  const layout = useStyles(makeMoreLayout);
  const {line} = useStyles(makeStyles);
  return (
    <View style={[layout.account, line]}>
      <View style={layout.title}>
        <TextSkeleton type={TextSkeletonType.SHORT} />
      </View>
      <View style={layout.rows}>
        <NavigatorCardItemSkeleton skeletonBorderRadius={RadiusPresetsEnum.Full} />
      </View>
    </View>
  );
};

/**
 * Takes no props, so the three sections on the page look the same, each with a heading and three
 * rows without a title.
 */
const MoreGeneralSkeleton = () => {
  const layout = useStyles(makeMoreLayout);
  return (
    <View style={layout.section}>
      <TextSkeleton type={TextSkeletonType.SHORT_MEDIUM_WIDTH} />
      <View style={layout.rows}>
        <NavigatorCardItemSkeleton showTitle={false} iconSize={24} />
        <NavigatorCardItemSkeleton showTitle={false} iconSize={24} />
        <NavigatorCardItemSkeleton showTitle={false} iconSize={24} />
      </View>
    </View>
  );
};

export const MorePageSkeleton = () => {
  const layout = useStyles(makeMoreLayout);
  // Known only at run time, so it is added inline. It comes after the page style and therefore
  // replaces a top padding set there.
  const paddingTop = useSafeAreaTopInset(safeAreaEnumValues.tabHeader, true);
  return (
    <Layout>
      <View style={[layout.page, {paddingTop}]}>
        <YourAccountSkeleton />
        <MoreGeneralSkeleton />
        <MoreGeneralSkeleton />
        <MoreGeneralSkeleton />
        <TextSkeleton
          type={TextSkeletonType.SHORT_MEDIUM_WIDTH}
          textPreset={TypographyPresetsEnum.BodySRegular}
          isCentered
        />
      </View>
    </Layout>
  );
};

/**
 * The border color depends on the theme, so it is kept apart from the measures in the shared
 * layout.
 */
const makeStyles = ({semanticColors: {border}}: Theme) =>
  StyleSheet.create({line: {borderColor: border.neutral.secondary}});
