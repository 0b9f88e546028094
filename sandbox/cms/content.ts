import {appStatus} from './content/appStatus';
import {everywhere} from './content/everywhere';
import {more} from './content/more';
import {network} from './content/network';
import {news} from './content/news';
import {tokenErrors} from './content/tokenErrors';
import type {Item} from './writing';

/** Every page of the editors; what they link comes along by itself. */
export const content: Item[] = [...everywhere, ...appStatus, ...tokenErrors, ...more, ...news, ...network];
