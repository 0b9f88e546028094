import {ScrollView, StyleSheet, View} from 'react-native';
import {getFullName} from '../../common/general';
import type {BoardingPassLabelsDTO} from '../../content/pages/boardingPass';
import {selectError} from '../../core/store/errorSlice';
import {useAppSelector} from '../../core/store/hooks';
import {SnappingRow} from '../../platform/snappingRow';
import {Indicator} from '../../ui/components/carousel/Indicator';
import {IsInSight} from '../../ui/controls/speech/useAnnouncement';
import {useInSpokenLanguage} from '../../ui/controls/speech/useInSpokenLanguage';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {BoardingPassFailedToLoad} from './BoardingPassFailedToLoad';
import {BoardingPassPage} from './BoardingPassPage';
import {BoardingPassSkeleton} from './BoardingPassSkeleton';
import {usePassSize} from './passLayout';
import {useBoardingPass} from './useBoardingPass';
import type {LoadedPasses} from './useLoadedPasses';

/** The editors have no words for it. */
const KEPT_BACK = {
  en: {title: 'Not available in the app', text: 'You’ll get your boarding pass at the check-in desk.'},
  nl: {title: 'Niet beschikbaar in de app', text: 'Je krijgt je boardingpass bij de incheckbalie.'},
  fr: {
    title: 'Non disponible dans l’application',
    text: 'Vous recevrez votre carte d’embarquement au comptoir d’enregistrement.',
  },
};

type Props = LoadedPasses & {
  texts: BoardingPassLabelsDTO['dialog'];
  /** Of the page that is shown. */
  index: number;
  setIndex: (index: number) => void;
};

/** A page for each pass, and dots for them. */
export const BoardingPassPager = ({passes, load, texts: {failedToLoad}, index, setIndex}: Props) => {
  const styles = useStyles(makeStyles);
  const {width, height} = usePassSize();
  const {getBoardingPassBlob} = useBoardingPass();
  const keptBack = useInSpokenLanguage(KEPT_BACK);
  // Who has just been logged out has lost them, and is told so in a moment.
  const hasTokenError = useAppSelector(selectError) !== undefined;
  if (!passes.length)
    return (
      <View style={styles.pager}>
        <View style={{height, flexShrink: 1}}>
          {hasTokenError ? <BoardingPassSkeleton /> : <BoardingPassFailedToLoad texts={keptBack} />}
        </View>
      </View>
    );
  return (
    <View style={styles.pager}>
      {/* On the smallest phones a pass is higher than the screen. Keys scroll it too. */}
      <ScrollView tabIndex={0} style={styles.passes}>
        <SnappingRow
          testID="boarding-pass-pager"
          interval={width}
          stops={passes.length}
          onScroll={offset => setIndex(Math.round(offset / width))}
        >
          {passes.map(({request, card}, position) => (
            <IsInSight key={request.passengerNumber} value={position === index}>
              <View style={{width, height}}>
                <BoardingPassPage
                  card={card}
                  name={getFullName(request)}
                  getBoardingPassBlob={getBoardingPassBlob}
                  texts={failedToLoad}
                  onRetryPress={() => load(request)}
                />
              </View>
            </IsInSight>
          ))}
        </SnappingRow>
      </ScrollView>
      {passes.length > 1 && (
        <View style={styles.dots}>
          {passes.map(({request}, position) => (
            <Indicator key={request.passengerNumber} isSelected={position === index} />
          ))}
        </View>
      )}
    </View>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    pager: {flex: 1, justifyContent: 'center'},
    // As high as a pass, or as what is left of the screen.
    passes: {flexGrow: 0},
    dots: {
      flexDirection: 'row',
      justifyContent: 'center',
      gap: spacing[SpacingPresetsEnum.SP2],
      paddingVertical: spacing[SpacingPresetsEnum.SP3],
    },
  });
