/*
 * Draws each icon of the catalogue above or beside its key, so a new entry appears here by itself.
 */
import {IconsCatalog} from '../../common/IconsCatalog';
import {Icon} from '../controls/pictures/Icon';
import {Shelf, Specimen} from './Specimen';

export const IconSection = () => (
  <Shelf title="Icons">
    {Object.entries(IconsCatalog).map(([key, name]) => (
      <Specimen key={key} name={key} width={82}>
        <Icon name={name} />
      </Specimen>
    ))}
  </Shelf>
);
