/*
 * Lists the boarding passes in the wallet and the files that were shared, with a link to each
 * file.
 */
import {make, note, table} from '../kit.js';

/** What the app handed over to the phone. */
export const kept = {
  title: 'Kept and shared',
  // The address counts from 1 where the list counts from 0: the first file is
  // /services/shared-files/1.
  show: ({wallet, sharedFiles}) =>
    wallet.length + sharedFiles.length
      ? [
          table([
            ...wallet.map(({name, flight, seat}) => ['In the wallet', `${name}, ${flight}, ${seat}`]),
            ...sharedFiles.map(({name}, index) => [
              'Shared as a PDF',
              make('a', {href: `/services/shared-files/${index + 1}`, target: '_blank'}, name),
            ]),
          ]),
        ]
      : [note('Boarding passes that are added to the wallet or shared are listed here.')],
};
