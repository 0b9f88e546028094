import {NavigationContainerRefContext} from '@react-navigation/native';
import {type Ref, useContext} from 'react';
import {StyleSheet, View} from 'react-native';
import {EMPTY_STRING, removeTagsFromHTML} from '../../../common/general';
import {IconsCatalog} from '../../../common/IconsCatalog';
import {MAIN_PATHS} from '../../../common/routeNames';
import {AlertVariantEnum} from '../../../content/elements/componentTexts';
import {getKontentAITextWithParameter} from '../../../content/elements/contentTexts';
import type {DisruptionBannersAccessibilityLabelsDTO} from '../../../content/pages/generalLabels';
import {goTo} from '../../../core/navigation/goTo';
import {useAppSelector} from '../../../core/store/hooks';
import {Pressable} from '../../controls/buttons/Pressable';
import {Icon, type IconProps} from '../../controls/pictures/Icon';
import {AccessibilityRoles} from '../../controls/speech/AccessibilityRoles';
import {AccessibleView} from '../../controls/speech/AccessibleView';
import {speakInTurn} from '../../controls/speech/speakInTurn';
import {Text} from '../../controls/texts/Text';
import {TypographyPresetsEnum} from '../../theme/typography';
import {AlertBody} from './AlertBody';
import {AlertIconButton} from './AlertIconButton';
import {AlertPagination} from './AlertPagination';
import {useAlert} from './useAlert';
import {useAlertLabels} from './useAlertLabels';

const testIDs = {container: 'alert', closeButton: 'alert-close-button'};

export type AlertProps = {
  text: string;
  /** The text has markup and links. */
  isHTML?: boolean;
  title?: string;
  hyperlinkText?: string;
  hyperLinkUrl?: string;
  /** Without it there is no close button. */
  onPressClose?: () => void;
  variant?: AlertVariantEnum;
  /** The alert is one of a series. */
  isPaginationEnabled?: boolean;
  currentIndex?: number;
  totalCount?: number;
  goToPrev?: () => void;
  goToNext?: () => void;
  titleTextRef?: Ref<View>;
  /** Hears of the links in the text. */
  onLinkPressed?: (url: string) => void;
  /** Leaves the links in the text to `onLinkPressed`. */
  preventLinkPress?: boolean;
  textColor: string;
  backgroundColor: string;
  borderColor: string;
  icon?: IconProps;
  closeIconColor: string;
  paginationIconColor: string;
  kind: keyof DisruptionBannersAccessibilityLabelsDTO['alertType'];
};

const HYPERLINK = /<a\s/i;

/** A message inside a page. Screens take one of `AlertTemplates`. */
export const Alert = ({
  text,
  isHTML = false,
  title,
  hyperlinkText,
  hyperLinkUrl,
  onPressClose,
  variant = AlertVariantEnum.FLOATING,
  isPaginationEnabled = false,
  currentIndex,
  totalCount,
  goToPrev,
  goToNext,
  titleTextRef,
  onLinkPressed,
  preventLinkPress,
  textColor,
  backgroundColor,
  borderColor,
  icon,
  closeIconColor,
  paginationIconColor,
  kind,
}: AlertProps) => {
  const labels = useAlertLabels();
  const {stepper} = useAppSelector(({kontentAI}) => kontentAI.generalLabels.data.accessibility);
  const spokenKind = labels.alertType[kind];
  const {getBorderPreset, getPaddingPreset, getGapPreset, disabledIconColor} = useAlert({variant});
  const gaps = getGapPreset();
  const navigation = useContext(NavigationContainerRefContext);

  const position = isPaginationEnabled
    ? getKontentAITextWithParameter(stepper, {
        currentIndex: (currentIndex ?? 0) + 1,
        totalCount: totalCount ?? 1,
      })
    : EMPTY_STRING;
  const spokenText = isHTML ? removeTagsFromHTML(text) : text;
  const textLabel = title ? spokenText : speakInTurn(spokenKind, spokenText);
  const hasLinks = isHTML && HYPERLINK.test(text);

  const row = [styles.row, {gap: gaps.rowEnds}];
  const start = [styles.start, {gap: gaps.icon}];
  // Where the text is read in parts, the icon says what kind of message it is.
  const leadingIcon = icon && (
    <Icon {...icon} accessibilityLabel={!title && hasLinks ? spokenKind : undefined} />
  );
  const closeButton = onPressClose && (
    <AlertIconButton
      testID={testIDs.closeButton}
      name={IconsCatalog.Cross}
      label={labels.dismissButtonLabel}
      color={closeIconColor}
      onPress={onPressClose}
    />
  );

  return (
    <View
      testID={testIDs.container}
      style={[{backgroundColor, borderColor, gap: gaps.rows}, getBorderPreset(), getPaddingPreset()]}
    >
      {title && (
        <View style={row}>
          <View style={start}>
            {leadingIcon}
            <AccessibleView
              ref={titleTextRef}
              accessibilityRole={AccessibilityRoles.HEADER}
              accessibilityLabel={speakInTurn(position, spokenKind, title)}
              style={styles.text}
            >
              <Text
                text={title}
                accessible={false}
                presetV2={TypographyPresetsEnum.BodySBold}
                color={textColor}
              />
            </AccessibleView>
          </View>
          {closeButton}
        </View>
      )}
      <View style={row}>
        <View style={start}>
          {!title && leadingIcon}
          <View style={styles.text}>
            {isHTML ? (
              <AlertBody
                html={text}
                color={textColor}
                label={hasLinks ? undefined : textLabel}
                onLinkPressed={onLinkPressed}
                preventLinkPress={preventLinkPress}
              />
            ) : (
              <Text
                text={text}
                accessibilityLabel={textLabel}
                presetV2={TypographyPresetsEnum.BodySRegular}
                color={textColor}
              />
            )}
          </View>
        </View>
        {!title && closeButton}
      </View>
      {(hyperlinkText || isPaginationEnabled) && (
        <View style={styles.row}>
          {hyperlinkText && (
            <Pressable
              accessibilityLabel={hyperlinkText}
              accessibilityHint={labels.buttonHint}
              onPress={() =>
                hyperLinkUrl && navigation && goTo(navigation, MAIN_PATHS.WEB_VIEW, {url: hyperLinkUrl})
              }
              style={styles.link}
            >
              <Text
                text={hyperlinkText}
                accessible={false}
                presetV2={TypographyPresetsEnum.BodySBold}
                color={textColor}
                extraStyle={styles.underlined}
              />
            </Pressable>
          )}
          {isPaginationEnabled && currentIndex !== undefined && totalCount !== undefined && (
            <AlertPagination
              currentIndex={currentIndex}
              totalCount={totalCount}
              goToPrev={goToPrev}
              goToNext={goToNext}
              labels={labels}
              position={position}
              textColor={textColor}
              iconColor={paginationIconColor}
              disabledIconColor={disabledIconColor}
              gap={gaps.pagination}
            />
          )}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between'},
  start: {flex: 1, flexDirection: 'row'},
  text: {flex: 1},
  // Larger for a finger than for what stands around it.
  link: {flexShrink: 1, paddingVertical: 8, marginVertical: -8},
  underlined: {textDecorationLine: 'underline'},
});
