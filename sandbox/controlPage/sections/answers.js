/*
 * Lets the tester choose a call, what goes wrong with it and how often, and adds that to
 * `nextAnswers` in the world. The three selects are made once, when the module loads, and each
 * drawing puts the same elements back, so a choice survives it. Their options have no value of
 * their own; the text is the value, and so it serves as the key into `calls`, `OUTCOMES` and
 * `COUNTS`. Below them stand the answers still waiting, each with a button that takes it out.
 */
import {button, changeWorld, make, note, readWorld, setNextAnswer, table} from '../kit.js';

/* A call is known by a part of its address. A new service adds a group of its own. */
const SESSIONS = '/shopping/v2/sessions';
/**
 * Is also the beginning of the address of one booking, which goes on with a slash. That is why the
 * call for the whole list excepts the address with the slash.
 */
const BOOKINGS = '/customer-profile/v3/my/bookings';
/**
 * The groups are only for the eye: `calls` puts their contents together, so a name has to be
 * unique across all groups or the later one wins. Where a path is also part of another call's
 * address, `except` names what must not be hit. "Pay nothing", for one, has the beginning that
 * iDEAL and card share, and excepts both.
 */
const CALLS = {
  Everything: {
    'Any call to the backend': {path: '/backend/'},
    'Any text from the CMS': {path: '/cms/'},
  },
  'The account and feedback': {
    'The profile': {path: '/customer-profile/v3/my/profile'},
    'Which feedback form there is': {path: '/feedback/'},
  },
  Home: {
    'Recommended flights': {path: '/next-best-action/v2/recommendations'},
    'The fare of a campaign': {path: '/communication-fares'},
  },
  'Flight search': {
    'The list of airports': {path: '/route-search/v1/airports'},
    'The list of destinations': {path: '/route-search/v1/routes'},
  },
  'My trips': {
    'The search for a booking': {method: 'POST', path: '/token-exchange/v1/token'},
    'The bookings of an account, or of a guest': {method: 'GET', path: BOOKINGS, except: `${BOOKINGS}/`},
    'One booking of an account': {method: 'GET', path: `${BOOKINGS}/`},
    'Add a booking to an account': {method: 'POST', path: BOOKINGS},
  },
  'A booking open for changes': {
    'Open it': {method: 'POST', path: `${SESSIONS}?`},
    'Read it again': {method: 'GET', path: 'include=flights,'},
    'What is to be paid': {method: 'GET', path: 'include=financialSummary'},
    'Cabin bags on sale': {method: 'GET', path: 'include=cabinluggageProducts'},
    'Hold bags on sale': {method: 'GET', path: 'include=holdLuggageProducts'},
    'Lounge access on sale': {method: 'GET', path: 'include=loungeProducts'},
    'Add a bag or the lounge': {method: 'POST', path: '/products?'},
    'Take one out': {method: 'DELETE', path: '/products/'},
    'The seats of a flight': {method: 'GET', path: '/seats?'},
    'Choose seats': {method: 'POST', path: '/seats?'},
    'Close it': {method: 'DELETE', path: `${SESSIONS}/`, except: '/products/'},
  },
  'Check-in and free changes': {
    'The flights to check in for': {path: '/check-in/v1/my/flights'},
    'A boarding pass': {path: 'boardingPassType=html'},
    'A pass for the wallet of an iPhone': {path: 'boardingPassType=PassBook'},
    'A pass for the wallet of Android': {path: 'boardingPassType=Google'},
    'Which flights can be changed': {path: '/availability'},
    'Take another flight': {method: 'POST', path: '/move'},
  },
  Payment: {
    'Which methods there are': {path: '/payment/v2/methods'},
    'What kind of card it is': {path: '/card/details'},
    'Pay with iDEAL': {method: 'POST', path: '/payment/v2/ideal', except: '/authorization'},
    'Pay by card': {method: 'POST', path: '/payment/v2/card', except: '/card/'},
    'Pay nothing': {method: 'POST', path: '/payment/v2/', except: ['/ideal', '/card']},
    'How a payment stands': {path: '/status'},
    'Hand over what the bank said': {path: '/authorization'},
  },
};
/**
 * These fields are laid over those of the call, so they must not use `path`, `method` or `except`.
 */
const OUTCOMES = {
  'fails (500)': {status: 500},
  'is refused (403)': {status: 403},
  'finds nothing (404)': {status: 404},
  'finds it gone (409)': {status: 409},
  'does it, but the answer is lost': {status: 502, isDone: true},
  'answers without content': {status: 200, json: {}},
  'takes 5 seconds': {delay: 5000},
  'takes longer than the app waits': {delay: 40_000},
};
/**
 * JSON leaves out a field that is undefined, so "always" is sent as an answer without a count.
 */
const COUNTS = {once: 1, 'three times': 3, always: undefined};

const options = choices => Object.keys(choices).map(name => make('option', {}, name));
const groups = Object.entries(CALLS).map(([label, calls]) => make('optgroup', {label}, ...options(calls)));
/**
 * The order of the three names has to be that of the three lists.
 */
const [call, outcome, count] = [groups, options(OUTCOMES), options(COUNTS)].map(choices =>
  make('select', {}, ...choices),
);

/**
 * One flat object from name to call, for looking up what was chosen and for `nameOf`.
 */
const calls = Object.assign({}, ...Object.values(CALLS));

/**
 * Finds the name by path and method together, as the bookings have one path for both GET and POST.
 * An answer for that path without a method fits neither, and is shown by its path.
 */
const nameOf = ({path, method}) =>
  Object.keys(calls).find(name => calls[name].path === path && calls[name].method === method) ?? path;

/**
 * {delay: 5000, count: 3} reads "after 5 s, 3 more", and {status: 500} reads "500, always". Parts
 * that are missing fall out in the filter.
 */
const tell = ({status, delay, count}) =>
  [delay && `after ${delay / 1000} s`, status, count ? `${count} more` : 'always'].filter(Boolean).join(', ');

/**
 * A change replaces the whole list, so it is read again first; otherwise answers added since the
 * last drawing would be lost.
 */
const remove = async index => {
  const {nextAnswers} = await readWorld();
  await changeWorld({nextAnswers: nextAnswers.toSpliced(index, 1)});
};

export const answers = {
  title: 'Break a call',
  // "Pay with iDEAL", "fails (500)" and "three times" together send the method POST, the path
  // /payment/v2/ideal, the exception /authorization, status 500 and count 3.
  show: ({nextAnswers}) => [
    make('label', {}, 'The next', call),
    make('label', {}, 'What it does', outcome),
    make('label', {}, 'How often', count),
    button('Break it', () =>
      setNextAnswer({...calls[call.value], ...OUTCOMES[outcome.value], count: COUNTS[count.value]}),
    ),
    ...(nextAnswers.length
      ? [
          button('Answer normally again', () => changeWorld({nextAnswers: []})),
          table(
            nextAnswers.map((answer, index) => [
              nameOf(answer),
              tell(answer),
              button('Remove', () => remove(index)),
            ]),
          ),
        ]
      : [note('All calls are answered normally.')]),
  ],
};
