/*
 * Gives the shapes of the texts that banners, alerts, modals and product areas show, together with
 * starting records. Such a record fills each required field, so a component has something complete
 * to show before an answer is there.
 */
import {EMPTY_STRING} from '../../common/general';
import type {IconName} from '../../common/IconsCatalog';

// What components show of the CMS: a page hands these records on as they are.

export enum AlertTypesEnum {
  /**
   * Numbered from 0 to 4 in this order. The first is falsy, so test for undefined and not for
   * truth; a member put in between would shift those after it.
   */
  INFORMATION,
  SUCCESS,
  WARNING,
  ERROR,
  PROMOTION,
}

export enum AlertVariantEnum {
  FULL_WIDTH,
  FLOATING,
}

export type GeneralInformationModalKontentProps = {
  title: string;
  description: string;
  firstButtonLabel: string;
  secondButtonLabel: string;
  tertiaryButtonLabel?: string;
  iconName?: IconName;
};

/**
 * The third label is filled although it is optional; iconName stays absent.
 */
export const INITIAL_GENERAL_INFORMATION_MODAL_KONTENT_PROPS: GeneralInformationModalKontentProps = {
  title: EMPTY_STRING,
  description: EMPTY_STRING,
  firstButtonLabel: EMPTY_STRING,
  secondButtonLabel: EMPTY_STRING,
  tertiaryButtonLabel: EMPTY_STRING,
};

export type StateBannerKontentProps = {
  title: string;
  desc: string;
  firstButtonLabel: string;
  secondButtonLabel: string;
  image?: string;
};

/**
 * No image key at all, so a missing picture reads as undefined.
 */
export const INITIAL_STATE_BANNER_PROPS: StateBannerKontentProps = {
  title: EMPTY_STRING,
  desc: EMPTY_STRING,
  firstButtonLabel: EMPTY_STRING,
  secondButtonLabel: EMPTY_STRING,
};

export type AlertKontentAITypes = {
  text: string;
  title?: string;
  hyperlinkText?: string;
  hyperLinkUrl?: string;
};

export const INITIAL_ALERT_KONTENT_AI_TYPES: AlertKontentAITypes = {
  text: EMPTY_STRING,
  title: EMPTY_STRING,
  hyperlinkText: EMPTY_STRING,
  hyperLinkUrl: EMPTY_STRING,
};

/** One kind of product on the page of a booking, such as seats. */
export type SSRInfoAreaKontentProps = {
  title: string;
  productNotSelected: string;
  productSelectedText: string;
  description?: string;
  defaultProductText?: string;
  buttonLabel?: string;
  badgeText?: string;
  babyLabel?: string;
};

/**
 * Only the required texts are filled; the optional ones stay undefined, unlike in the record for
 * alerts.
 */
export const INITIAL_SSR_INFO_AREA_KONTENT_PROPS: SSRInfoAreaKontentProps = {
  title: EMPTY_STRING,
  productNotSelected: EMPTY_STRING,
  productSelectedText: EMPTY_STRING,
};
