import type {ComponentType} from 'react';
import {BookingSection} from './BookingSection';
import {ButtonSection} from './ButtonSection';
import {CalendarSection} from './CalendarSection';
import {CarouselSection} from './CarouselSection';
import {ChoiceSection} from './ChoiceSection';
import {ColourSection} from './ColourSection';
import {FieldSection} from './FieldSection';
import {FrameSection} from './FrameSection';
import {IconSection} from './IconSection';
import {LicenceSection} from './LicenceSection';
import {LogoSection} from './LogoSection';
import {MessageSection} from './MessageSection';
import {PageSection, SkeletonSection} from './PageSection';
import {PresetSection} from './PresetSection';
import {RowSection} from './RowSection';
import {SpokenSection} from './SpokenSection';
import {SuccessSection} from './SuccessSection';
import {TextSection} from './TextSection';
import {WindowSection} from './WindowSection';

/** Each control shows itself in a section of its own. */
export const sections: Record<string, ComponentType> = {
  Colours: ColourSection,
  Texts: TextSection,
  Presets: PresetSection,
  Icons: IconSection,
  'Logos and pictures': LogoSection,
  Spoken: SpokenSection,
  Buttons: ButtonSection,
  'Sheets and windows': WindowSection,
  Fields: FieldSection,
  'Rows and badges': RowSection,
  Messages: MessageSection,
  Choices: ChoiceSection,
  Carousel: CarouselSection,
  Calendars: CalendarSection,
  Pages: PageSection,
  Frames: FrameSection,
  Bookings: BookingSection,
  Success: SuccessSection,
  Skeletons: SkeletonSection,
  Licences: LicenceSection,
};
