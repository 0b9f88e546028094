/*
 * Turns each entry of the licence table into one line of text. The work serves as the React key,
 * so it must be unique in the table.
 */
import {licences} from '../../common/licences';
import {Text} from '../controls/texts/Text';
import {TypographyPresetsEnum} from '../theme/typography';
import {Shelf} from './Specimen';

export const LicenceSection = () => (
  <Shelf title="Licences">
    {licences.map(({work, owner, licence, usedFor}) => (
      <Text
        key={work}
        text={`${usedFor}: ${work} by ${owner}, ${licence}`}
        presetV2={TypographyPresetsEnum.BodySRegular}
      />
    ))}
  </Shelf>
);
