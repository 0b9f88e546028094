import type {IconName} from '../../src/common/IconsCatalog';
import type {projectModel} from '../../src/content/access/projectModel';
import type {ElementsOf} from '../../src/content/elements/contentRecord';
import type {generalDialog, generalTextLink, inputField} from '../../src/content/elements/generalItems';
import {everywhere, type Texts} from '../texts';
import type {Drawing} from './drawings';

/**
 * How the editors write. A page is written for the record that the app makes of it: an element or a
 * language that is missing does not compile. Linked items stand where they are linked, or in a constant
 * when several pages share them.
 */
export type Value =
  | Texts
  | {html: Texts}
  | {sitePath: string}
  | {choice: Option[]}
  | {images: Drawing[]}
  | {date: (now: Date) => Date}
  | Item
  | Item[];

type Option = {codename: string; name: string};

export type Item<Elements = unknown> = {
  /** Without one it is named after the place that links it. */
  codename?: string;
  type: string;
  values: Readonly<Record<string, Value>>;
  /** Only a type: what the app can read of it. */
  elements?: Elements;
};

type ValueOf<Kind> = Kind extends 'text'
  ? Texts | {sitePath: string}
  : Kind extends 'html'
    ? {html: Texts}
    : Kind extends 'image'
      ? {images: Drawing[]}
      : Kind extends 'choice'
        ? {choice: Option[]}
        : Kind extends 'date'
          ? {date: (now: Date) => Date}
          : Kind extends {linked: infer Elements}
            ? Item<Elements>
            : Kind extends {list: infer Elements}
              ? Item<Elements>[]
              : never;
type ValuesOf<Elements> = {[Codename in keyof Elements]: ValueOf<Elements[Codename]>};

/** A page that the app asks for by name, or an item whose name it knows. */
export const page = <Of>(codename: string, values: ValuesOf<ElementsOf<Of>>): Item<ElementsOf<Of>> => ({
  codename,
  type: codename,
  values,
});

/** An item that another one links. */
export const part = <Elements>(values: NoInfer<ValuesOf<Elements>>, codename?: string): Item<Elements> => ({
  codename,
  type: 'part',
  values,
});

/** What the app reads of an item that a page links: for items that are written in a file of their own. */
export type LinkedBy<Of, Codename extends keyof ElementsOf<Of>> = ElementsOf<Of>[Codename] extends {
  linked: infer Elements;
}
  ? Elements
  : never;

/** Links to the airline's site begin with "site:", as in `<a href="site:/privacy">`. */
export const html = (texts: Texts) => ({html: texts});
export const image = (...images: Drawing[]) => ({images});
export const none = everywhere('');

/** An address on the airline's site, which the language of the reader goes in front of. */
export const site = (path: `/${string}`) => ({sitePath: path});

/** The name of an option counts only where the app reads it. */
export const choice = (codename: string, name = codename) => ({choice: [{codename, name}]});
export const choices = (...codenames: string[]) => ({
  choice: codenames.map(codename => ({codename, name: codename})),
});

/** Icons are stored in kebab case. */
export const icon = (name?: IconName) =>
  everywhere(name?.replace(/[A-Z]/g, capital => `-${capital.toLowerCase()}`) ?? '');

const DAY = 24 * 60 * 60 * 1000;
export const inDays = (days: number) => ({date: (now: Date) => new Date(now.getTime() + days * DAY)});

type Dialog = {
  icon?: IconName;
  title: Texts;
  text: Texts;
  button?: Texts;
  buttonIcon?: IconName;
  secondButton?: Texts;
  secondButtonIcon?: IconName;
  image?: Drawing;
};

export const dialog = (texts: Dialog, codename?: string) =>
  part<ElementsOf<typeof generalDialog>>(
    {
      dialog_icon: icon(texts.icon),
      dialog_title: texts.title,
      dialog_text: texts.text,
      dialog_primary_button: texts.button ?? none,
      dialog_primary_button_icon: icon(texts.buttonIcon),
      dialog_secondary_button: texts.secondButton ?? none,
      dialog_secondary_button_icon: icon(texts.secondButtonIcon),
      general_dialog_image: image(...(texts.image ? [texts.image] : [])),
    },
    codename,
  );

type Link = {url?: Texts | {sitePath: string}; explanation?: Texts; icon?: IconName; color?: string};

export const link = (text: Texts, {url = none, explanation = none, ...look}: Link = {}, codename?: string) =>
  part<ElementsOf<typeof generalTextLink>>(
    {
      text,
      external_url: url,
      text_link_explanation: explanation,
      icon_name: icon(look.icon),
      general_color__color: {choice: look.color ? [{codename: look.color, name: look.color}] : []},
    },
    codename,
  );

type Input = {label: Texts; placeholder?: Texts; invalid?: Texts; missing?: Texts};

export const input = ({label, placeholder = none, invalid = none, missing = none}: Input) =>
  part<ElementsOf<typeof inputField>>({
    input_field_label: label,
    input_field_placeholder: placeholder,
    input_field_invalid_value: invalid,
    input_field_empty_not_allowed: missing,
  });

type Area = keyof typeof projectModel.taxonomies.mobile_app_area.terms;
type News = {
  type: keyof typeof projectModel.contentTypes.general_news_item.elements.news_item_type.options;
  /** The tabs that show it. */
  areas: Area[];
  title: Texts;
  readMore: Item<ElementsOf<typeof generalTextLink>>;
};

/** A banner on top of a page. */
export const news = (codename: string, {type, areas, title, readMore}: News): Item => ({
  codename,
  type: 'general_news_item',
  values: {
    news_item_title: title,
    news_item_type: choice(type),
    news_item_show_as_disruption_mobile_app: choice('yes'),
    news_item_show_as_disruption: choice('yes'),
    news_item_disruption_message_mobile_app: html(none),
    news_item_disruption_message: html(none),
    news_item_read_more_link: readMore,
    news_item_mobile_app_area: choices(...areas),
  },
});
