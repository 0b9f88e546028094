import {type ComponentProps, useEffect, useRef} from 'react';
import {SectionList, StyleSheet, View} from 'react-native';
import {IconsCatalog} from '../../common/IconsCatalog';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {BusyView} from '../../ui/controls/speech/BusyView';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import type {AirportDTO} from '../convertAirports';
import {ROW_HEIGHT, SearchFlightListItem} from './SearchFlightListItem';
import {SearchFlightListItemSkeleton} from './SearchFlightListItemSkeleton';

export enum FlightSearchSectionListFlightType {
  Departure,
  Arrive,
}

const TITLE_HEIGHT = 48;

type Section<Row> = {title: string; data: readonly Row[]};

/** Where an entry stands. A section has a title, its rows, and an end without a height. */
const getItemLayout = (sections: readonly Section<AirportDTO>[] | null, index: number) => {
  let offset = 0;
  let position = index;
  for (const {data} of sections ?? []) {
    if (position === 0) return {index, offset, length: TITLE_HEIGHT};
    if (position <= data.length)
      return {index, offset: offset + TITLE_HEIGHT + (position - 1) * ROW_HEIGHT, length: ROW_HEIGHT};
    offset += TITLE_HEIGHT + data.length * ROW_HEIGHT;
    if (position === data.length + 1) return {index, offset, length: 0};
    position -= data.length + 2;
  }
  return {index, offset, length: 0};
};

type Props = {
  data: readonly Section<AirportDTO>[];
  /** Stands there while the airports load. Its rows are numbers. */
  skeletonData: readonly Section<number>[];
  isShowLoading: boolean;
  handleOnPress: (code: string) => void;
  flightType: FlightSearchSectionListFlightType;
  /** The list goes back to its top when it changes. */
  searchText: string;
} & Pick<ComponentProps<typeof SectionList>, 'ListFooterComponent'>;

export const SectionTitle = ({title}: {title: string}) => {
  const styles = useStyles(makeStyles);
  const {secondary} = useThemeV2().theme.semanticColors.text.neutral;
  return (
    <Text
      text={title}
      accessibilityRole={AccessibilityRoles.HEADER}
      presetV2={TypographyPresetsEnum.BodyMBold}
      color={secondary}
      extraStyle={styles.title}
    />
  );
};

const Skeleton = ({sections}: {sections: readonly Section<number>[]}) => (
  <BusyView testID="skeleton-airports-section-list">
    {sections.map(({title, data}) => (
      <View key={title}>
        <SectionTitle title={title} />
        {data.map(row => (
          <SearchFlightListItemSkeleton key={row} />
        ))}
      </View>
    ))}
  </BusyView>
);

export const FlightSearchSectionList = ({
  data,
  skeletonData,
  isShowLoading,
  handleOnPress,
  flightType,
  searchText,
  ...others
}: Props) => {
  const list = useRef<SectionList<AirportDTO, Section<AirportDTO>>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the text tells that another search is shown.
  useEffect(
    () => list.current?.scrollToLocation({sectionIndex: 0, itemIndex: 0, animated: false}),
    [searchText],
  );
  if (isShowLoading) return <Skeleton sections={skeletonData} />;
  const isDeparture = flightType === FlightSearchSectionListFlightType.Departure;
  return (
    <SectionList
      {...others}
      ref={list}
      testID="airports-section-list"
      sections={data}
      keyExtractor={({code}) => `airports-section-list-item-${code}`}
      renderSectionHeader={({section}) => <SectionTitle title={section.title} />}
      renderItem={({item: {code = '', name, country}}) => (
        <SearchFlightListItem
          code={code}
          city={name}
          country={country}
          leadingIcon={isDeparture ? IconsCatalog.Departure : IconsCatalog.Arrival}
          onPress={handleOnPress}
        />
      )}
      stickySectionHeadersEnabled={false}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      // A new list is drawn with every key that is pressed: nothing is measured, and little is
      // drawn out of sight.
      getItemLayout={getItemLayout}
      initialNumToRender={7}
      maxToRenderPerBatch={6}
      windowSize={3}
    />
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    title: {
      height: TITLE_HEIGHT,
      paddingTop: spacing[SpacingPresetsEnum.SP4],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
    },
  });
