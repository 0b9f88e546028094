import {useEffect, useRef, useState} from 'react';
import {type ScrollView, View} from 'react-native';
import {reportPress} from '../../analytics/reportPress';
import {COMPONENT_ID} from '../../common/componentIds';
import {CONSENT_NAME, ContentStatusEnum} from '../../common/enums';
import {getTestIDsWithPrefix} from '../../common/general';
import {useOpenWebPage} from '../../core/navigation/useOpenWebPage';
import {Button} from '../../ui/controls/buttons/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../../ui/controls/buttons/useButton';
import {Divider} from '../../ui/controls/Divider';
import {useMoveFocus} from '../../ui/controls/speech/useMoveFocus';
import {HTML} from '../../ui/controls/texts/HTML';
import {BottomSheet} from '../../ui/controls/windows/BottomSheet';
import {BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import {useBottomSheetV2} from '../../ui/controls/windows/useBottomSheetV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {CookieCategory} from './CookieCategory';
import {CookieBottomSheetType} from './cookieSheet.types';
import {useCookieChoice} from './useCookieChoice';

const {cookiePreferences: FIRST_CHOICE, homePageCookieSettings: LATER_CHOICE} = COMPONENT_ID;

const TEST_IDS = getTestIDsWithPrefix('cookie-permission', {
  ACCEPT_ALL: 'accept-all',
  SAVE_SETTINGS: 'save-settings',
  CONTINUE_WITHOUT_ACCEPTING: 'continue-without-accepting',
  ACCEPT_ALL_INSIDE: 'accept-all-inside',
  SAVE_SETTINGS_INSIDE: 'save-settings-inside',
});

const VARIANTS = {
  [ContentStatusEnum.Changed]: 'changedText',
  [ContentStatusEnum.Merged]: 'mergeText',
  [ContentStatusEnum.Switched]: 'switchText',
} as const;

const getVariant = (status: ContentStatusEnum) => VARIANTS[status as keyof typeof VARIANTS];

/** Asks which cookies may be used, or tells of a choice that was made elsewhere. Only an answer closes it. */
export const CookiePermission = () => {
  const {payload, hideSheet} = useBottomSheetV2(BottomSheetType.COOKIE_PERMISSION);
  const {title, cookieBannerDto: texts, cookieBottomSheetType, consentStatus} = payload;
  const {cookieTypes, buttons, accessibility} = texts;
  const {choice, toggle, save, handleContinueWithoutAcceptingPress} = useCookieChoice(payload, hideSheet);
  const [isChoosing, setIsChoosing] = useState(false);
  const openWebPage = useOpenWebPage();
  const body = useRef<ScrollView>(null);
  const firstBox = useRef<View>(null);
  const moveFocus = useMoveFocus();
  const isAskedAgain = Boolean(consentStatus);
  const variant = consentStatus && getVariant(consentStatus);

  useEffect(() => {
    if (isChoosing) moveFocus(firstBox);
  }, [isChoosing, moveFocus]);

  const firstLabel = isAskedAgain ? buttons.acknowledge : buttons.acceptAllCookies;
  const secondLabel = isAskedAgain ? buttons.merge.text : buttons.setPreferences;
  const continueButton = {
    testID: TEST_IDS.CONTINUE_WITHOUT_ACCEPTING,
    type: ButtonTypesEnum.Tertiary,
    label: buttons.continueWithoutAccepting,
    onPress: handleContinueWithoutAcceptingPress,
  };
  const questionButtons = [
    {
      testID: TEST_IDS.ACCEPT_ALL,
      type: ButtonTypesEnum.Primary,
      label: firstLabel,
      onPress: () =>
        save(!isAskedAgain, firstLabel, isAskedAgain ? LATER_CHOICE.ACCEPT : FIRST_CHOICE.ACCEPT_COOKIES),
    },
    {
      testID: TEST_IDS.SAVE_SETTINGS,
      type: ButtonTypesEnum.Secondary,
      label: secondLabel,
      onPress: () => {
        setIsChoosing(true);
        reportPress(secondLabel, isAskedAgain ? LATER_CHOICE.MODIFY : FIRST_CHOICE.SET_PREFERENCES);
      },
    },
    ...(isAskedAgain ? [] : [continueButton]),
  ];
  const choiceButtons = [
    {
      testID: TEST_IDS.SAVE_SETTINGS_INSIDE,
      type: ButtonTypesEnum.Primary,
      label: buttons.saveSettings,
      onPress: () => save(false, buttons.saveSettings, FIRST_CHOICE.SAVE_PREFERENCES),
    },
    {
      testID: TEST_IDS.ACCEPT_ALL_INSIDE,
      type: ButtonTypesEnum.Secondary,
      label: buttons.acceptAllCookies,
      onPress: () => save(true, buttons.acceptAllCookies, FIRST_CHOICE.ACCEPT_ALL_COOKIES),
    },
    continueButton,
  ];
  const collapsedHint = accessibility.sectionCollapsedHint;
  return (
    <BottomSheet
      title={isAskedAgain ? cookieTypes.variantCookie.header : title}
      isCloseable={false}
      height={isChoosing || cookieBottomSheetType === CookieBottomSheetType.ONBOARDING ? '100%' : undefined}
      bodyRef={body}
      footer={(isChoosing ? choiceButtons : questionButtons).map(button => (
        <Button key={button.testID} size={ButtonSizesEnum.Large} {...button} />
      ))}
    >
      <HTML
        html={variant ? cookieTypes.variantCookie[variant] : texts.text}
        preset={TypographyPresetsEnum.BodyMRegular}
        onLinkPressed={url => {
          hideSheet();
          openWebPage(url);
        }}
      />
      {isChoosing && (
        <>
          {/* On a small phone the choices come up to the top, over the text. */}
          <View onLayout={({nativeEvent}) => body.current?.scrollTo({y: nativeEvent.layout.y})}>
            <Divider />
          </View>
          <View>
            <CookieCategory
              ref={firstBox}
              texts={cookieTypes.functionalCookie}
              isOpenAtFirst
              collapsedHint={collapsedHint}
              accessibilityHint={accessibility.sectionBasicCookieSelectedHint}
              isChecked={choice.preferences}
              disabled
              onCheck={() => {}}
            />
            <Divider />
            <CookieCategory
              texts={cookieTypes.statisticCookie}
              collapsedHint={collapsedHint}
              isChecked={choice.statistics}
              onCheck={() => toggle(CONSENT_NAME.STATISTICS)}
            />
            <Divider />
            <CookieCategory
              texts={cookieTypes.marketingCookie}
              collapsedHint={collapsedHint}
              isChecked={choice.marketing}
              onCheck={() => toggle(CONSENT_NAME.MARKETING)}
            />
          </View>
        </>
      )}
    </BottomSheet>
  );
};
