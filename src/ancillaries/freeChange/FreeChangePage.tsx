import type {PropsWithChildren, ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useTexts} from '../../content/pages/useTexts';
import {FlightHeader} from '../../shopping/shared/FlightHeader';
import {useFailureTexts} from '../../shopping/shared/useFailureTexts';
import type {CallFailure} from '../../shopping/shoppingSlice';
import {Spinner} from '../../ui/components/loading/Spinner';
import {StateBannerTemplates} from '../../ui/components/messages/StateBannerTemplates';
import {Page} from '../../ui/components/pages/Page';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';

type Props = PropsWithChildren<{
  title: string;
  isLoading: boolean;
  /** Under the spinner. */
  loadingText?: string;
  failure?: CallFailure;
  /** Nobody knows whether the flight has changed. */
  changeFailure?: CallFailure;
  tryAgain: () => void;
  footer: ReactNode;
}>;

/** The frame of the pages of a free change: what they show, or why they cannot. */
export const FreeChangePage = ({
  title,
  isLoading,
  loadingText,
  failure,
  changeFailure,
  tryAgain,
  footer,
  children,
}: Props) => {
  const styles = useStyles(makeStyles);
  const pageTexts = useTexts('goShow');
  const {failedToLoad} = pageTexts.data.errors;
  const failureTexts = useFailureTexts(
    {ofPage: failure, ofOrder: changeFailure},
    {title: failedToLoad.title, desc: failedToLoad.text},
  );
  const isReady = !isLoading && !failureTexts;
  return (
    <Page texts={pageTexts} header={<FlightHeader title={title} />} footer={isReady && footer}>
      {isLoading && <Spinner text={loadingText} />}
      {!isLoading && failureTexts && (
        <StateBannerTemplates.PrimaryError
          {...failureTexts}
          firstButtonLabel={failedToLoad.primaryButtonText}
          onPressFirstButton={tryAgain}
        />
      )}
      {isReady && <View style={styles.column}>{children}</View>}
    </Page>
  );
};

const makeStyles = ({spacing}: Theme) => StyleSheet.create({column: {gap: spacing[SpacingPresetsEnum.SP4]}});
