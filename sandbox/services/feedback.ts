import {form, notFound, type Route} from '../route';
import {feedbackPage, thanksPage} from '../site/feedbackPage';

/** With the version of the app and the language that it speaks. */
export type Feedback = {text: string; lang: string; appVersion: string};

const FORM = '/feedback/form';
const EVENT = '_button';

/** The outside service for feedback. It has one form, for the one event that the app knows. */
export const feedbackRoutes: Route[] = [
  [
    'GET',
    '/feedback/:deployment/events/:event',
    ({url, params}) => (params.event === EVENT ? {json: {form: `${url.origin}${FORM}`}} : notFound),
  ],
  ['GET', FORM, ({url}) => feedbackPage(url.searchParams.get('lang') ?? '')],
  [
    'POST',
    FORM,
    (ask, {feedback}) => {
      const [lang = '', appVersion = ''] = ['lang', 'appVersion'].map(
        name => ask.url.searchParams.get(name) ?? '',
      );
      const text = form(ask).get('text')?.trim();
      if (!text) return feedbackPage(lang);
      feedback.push({text, lang, appVersion});
      return thanksPage(lang);
    },
  ],
];
