/*
 * Maps each alert type to the template that draws it and sorts news items by severity, both from
 * fixed tables.
 */
import {AlertTypesEnum} from '../../../content/elements/componentTexts';
import type {GeneralNewsItemDTO} from '../../../content/elements/newsItems';
import {AlertTemplates} from './AlertTemplates';

/** The most severe first. */
const ORDER = [
  AlertTypesEnum.ERROR,
  AlertTypesEnum.WARNING,
  AlertTypesEnum.INFORMATION,
  AlertTypesEnum.SUCCESS,
  AlertTypesEnum.PROMOTION,
];

const TEMPLATES = {
  [AlertTypesEnum.ERROR]: AlertTemplates.Error,
  [AlertTypesEnum.WARNING]: AlertTemplates.Warning,
  [AlertTypesEnum.INFORMATION]: AlertTemplates.Information,
  [AlertTypesEnum.SUCCESS]: AlertTemplates.Success,
  [AlertTypesEnum.PROMOTION]: AlertTemplates.Promotion,
};

/**
 * Built once, so the hook returns the same object on every render. The sort compares places in
 * `ORDER`: a warning (1) against a promotion (4) gives -3, so the warning comes first. Items of
 * the same type keep their given order.
 */
const banners = {
  getAlertTemplate: (type: AlertTypesEnum) => TEMPLATES[type],
  /** Leaves the given list as it is. */
  sortDisruptionBanner: (items: readonly GeneralNewsItemDTO[]) =>
    [...items].sort((one, other) => ORDER.indexOf(one.type) - ORDER.indexOf(other.type)),
};

export const useDisruptionBanners = () => banners;
