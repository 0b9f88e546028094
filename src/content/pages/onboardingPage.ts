import {contentRecord, image, linked, list, required, requiredLink, text} from '../elements/contentRecord';
import {usp} from '../elements/generalItems';
import {pageOperation} from './contentOperation';

const picture = image('general_asset_from_bynder__kontent_asset', {width: 654, height: 654});

const frame = <Page extends string>(page: Page) => ({
  title: text(`onboarding_${page}_title`),
  description: text(`onboarding_${page}_info`),
  imageUrl: required(linked(`onboarding_${page}_images`, picture)),
});

const accessPage = <Page extends string>(page: Page) =>
  contentRecord({
    ...frame(page),
    primaryButtonLabel: text(`onboarding_${page}_allow_button`),
    secondaryButtonLabel: text(`onboarding_${page}_not_now_button`),
  });

const locationAccessPage = accessPage('location_access');
const INITIAL_SINGLE_ONBOARDING_PAGE_DTO = locationAccessPage.initial;

export const onboardingPage = contentRecord({
  stepCounterAnnouncement: text('mobile_onboarding_step_counter_announcement'),
  welcomeToKorbelundPage: {
    ...contentRecord({
      ...frame('welcome'),
      primaryButtonLabel: text('onboarding_welcome_continue_button'),
    }),
    initial: INITIAL_SINGLE_ONBOARDING_PAGE_DTO,
  },
  locationAccessPage,
  notificationAccessPage: accessPage('notification_access'),
  loginPage: contentRecord({
    ...frame('login'),
    primaryButtonLabel: requiredLink(linked('onboarding_login_register_button', text('text'))),
    secondaryButtonLabel: text('onboarding_login_go_to_app_button'),
    uspList: required(list('onboarding_login_usp_list', usp)),
  }),
});
export const INITIAL_ONBOARDING_DTO = onboardingPage.initial;
export const getOnboardingPageData = pageOperation(
  'getOnboardingPageData',
  'onboardingKontentAIRepository',
  onboardingPage,
);
