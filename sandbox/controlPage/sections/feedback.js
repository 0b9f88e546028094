/*
 * Lists the feedback that was sent, with its language and app version, or says that there is none.
 */
import {note, table} from '../kit.js';

export const feedback = {
  title: 'Feedback',
  show: ({feedback}) => [
    feedback.length
      ? table(feedback.map(({text, lang, appVersion}) => [text, `${lang}, version ${appVersion}`]))
      : note('Nobody has sent any yet. The form opens from the app’s More tab.'),
  ],
};
