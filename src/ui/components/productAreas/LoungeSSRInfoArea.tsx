import {StyleSheet, View} from 'react-native';
import {IconsCatalog} from '../../../common/IconsCatalog';
import type {SSRInfoAreaKontentProps} from '../../../content/elements/componentTexts';
import {ButtonStatesEnum} from '../../controls/buttons/useButton';
import {AlertTemplates} from '../messages/AlertTemplates';
import {SSRInfoArea, type SSRInfoAreaProps} from './SSRInfoArea';

type Props = Pick<SSRInfoAreaProps, 'passengerList' | 'babyLabel' | 'headerTestId'> & {
  data: Pick<SSRInfoAreaKontentProps, 'title' | 'productSelectedText' | 'productNotSelected' | 'buttonLabel'>;
  /** Says that there is no lounge. */
  formattedInfoText?: string;
  showInfoAlert?: boolean;
  isButtonVisible?: boolean;
  isButtonDisabled?: boolean;
  onButtonPress?: () => void;
};

export const LoungeSSRInfoArea = ({
  data: {buttonLabel, ...texts},
  passengerList,
  formattedInfoText,
  showInfoAlert = false,
  isButtonVisible,
  isButtonDisabled,
  onButtonPress,
  ...others
}: Props) => (
  <View style={styles.column}>
    <SSRInfoArea
      {...texts}
      {...others}
      icon={{name: IconsCatalog.Lounge}}
      passengerList={passengerList}
      shouldHideButtonIcon={isButtonDisabled}
      button={
        isButtonVisible
          ? {
              label: buttonLabel,
              state: isButtonDisabled ? ButtonStatesEnum.Disabled : ButtonStatesEnum.Default,
              onPress: onButtonPress,
            }
          : undefined
      }
    />
    {!passengerList?.length && showInfoAlert && formattedInfoText && (
      <AlertTemplates.Information text={formattedInfoText} />
    )}
  </View>
);

const styles = StyleSheet.create({column: {gap: 12}});
