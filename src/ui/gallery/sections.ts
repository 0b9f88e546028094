import type {ComponentType} from 'react';
import {ColourSection} from './ColourSection';
import {IconSection} from './IconSection';
import {LicenceSection} from './LicenceSection';
import {LogoSection} from './LogoSection';
import {PresetSection} from './PresetSection';
import {SpokenSection} from './SpokenSection';
import {TextSection} from './TextSection';

/** Each control shows itself in a section of its own. */
export const sections: Record<string, ComponentType> = {
  Colours: ColourSection,
  Texts: TextSection,
  Presets: PresetSection,
  Icons: IconSection,
  'Logos and pictures': LogoSection,
  Spoken: SpokenSection,
  Licences: LicenceSection,
};
