import {button, changeWorld, note, setNextAnswer} from '../kit.js';

const ANSWERS = {
  'Fail the next list of airports': {path: '/route-search/v1/airports', status: 500, count: 1},
  'Fail the next list of destinations': {path: '/route-search/v1/routes', status: 500, count: 1},
  'Take the backend down': {path: '/backend/', status: 503},
  'Take the CMS down': {path: '/cms/', status: 503},
  'Make the backend slow (5 s)': {path: '/backend/', delay: 5000},
};

export const answers = {
  title: 'Next answers',
  show: ({nextAnswers}) => [
    ...Object.entries(ANSWERS).map(([name, answer]) => button(name, () => setNextAnswer(answer))),
    button('Answer normally again', () => changeWorld({nextAnswers: []})),
    note(nextAnswers.length ? `${nextAnswers.length} set` : 'None set'),
  ],
};
