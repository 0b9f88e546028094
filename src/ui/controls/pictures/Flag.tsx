/*
 * Draws the flag of a name from a fixed set of bundled pictures, through `Drawing`.
 */
import belgium from '../../../../assets/flags/belgium.png';
import france from '../../../../assets/flags/france.png';
import netherlands from '../../../../assets/flags/netherlands.png';
import restOfTheWorld from '../../../../assets/flags/restOfTheWorld.png';
import unitedKingdom from '../../../../assets/flags/unitedKingdom.png';
import type {FlagName} from '../../../common/FlagCatalog';
import {Drawing, type DrawingProps} from './Drawing';

const FLAGS = {
  belgium,
  france,
  netherlands,
  restOfTheWorld,
  unitedKingdom,
};

type Props = DrawingProps & {name: FlagName};

/**
 * The caller's props come last, so a given width or height replaces the 24 by 18 default.
 */
export const Flag = ({name, ...others}: Props) => (
  <Drawing picture={FLAGS[name]} width={24} height={18} {...others} />
);
