import type {PropsWithChildren} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {Button} from '../../ui/controls/buttons/Button';
import {ButtonSizesEnum, type ButtonStatesEnum, ButtonTypesEnum} from '../../ui/controls/buttons/useButton';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {NoticePicture} from './NoticePicture';
import {NoticeText} from './NoticeText';

type Props = PropsWithChildren<{
  id: string;
  title: string;
  description: string;
  imageUrl: string;
  primaryButtonLabel: string;
  primaryButtonAction: () => void;
  primaryButtonState?: ButtonStatesEnum;
  secondaryButtonLabel?: string;
  /** Without one there is no second button. */
  secondaryButtonAction?: () => void;
}>;

/** One page of the welcome, as wide as the window. */
export const OnboardingItem = ({
  id,
  title,
  description,
  imageUrl,
  primaryButtonLabel,
  primaryButtonAction,
  primaryButtonState,
  secondaryButtonLabel = '',
  secondaryButtonAction,
  children,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {width} = useWindowDimensions();
  return (
    <View style={[styles.page, {width}]}>
      <ScrollView tabIndex={0} bounces={false} contentContainerStyle={styles.body}>
        <View style={styles.above} />
        <NoticePicture url={imageUrl} roomForOthers={children ? 440 : undefined} />
        <NoticeText title={title} description={description} />
        {children && <View style={styles.more}>{children}</View>}
        <View style={styles.below} />
      </ScrollView>
      <View style={styles.buttons}>
        {primaryButtonLabel !== '' && (
          <Button
            testID={`onboarding-primary-button-${id}`}
            type={ButtonTypesEnum.Primary}
            size={ButtonSizesEnum.Large}
            state={primaryButtonState}
            label={primaryButtonLabel}
            onPress={primaryButtonAction}
          />
        )}
        {secondaryButtonAction && secondaryButtonLabel !== '' && (
          <Button
            testID={`onboarding-secondary-button-${id}`}
            type={ButtonTypesEnum.Secondary}
            size={ButtonSizesEnum.Large}
            label={secondaryButtonLabel}
            onPress={secondaryButtonAction}
          />
        )}
      </View>
    </View>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    page: {flex: 1},
    body: {flexGrow: 1, padding: spacing[SpacingPresetsEnum.SP6]},
    // Mostly below: so the pictures hardly rise or fall while the pages glide past.
    above: {flexGrow: 1},
    below: {flexGrow: 3},
    more: {gap: spacing[SpacingPresetsEnum.SP2], marginTop: spacing[SpacingPresetsEnum.SP4]},
    buttons: {
      gap: spacing[SpacingPresetsEnum.SP3],
      padding: spacing[SpacingPresetsEnum.SP6],
      paddingTop: spacing[SpacingPresetsEnum.SP3],
    },
  });
