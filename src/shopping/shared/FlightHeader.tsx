import {AppBar} from '../../ui/components/pages/AppBar';

type Props = {
  title: string;
  subtitle?: string;
  /** In the place of going back one screen. */
  handleBack?: () => void;
  /** Of the back button, for analytics. */
  componentId?: string;
};

/** The top of every page that sells something for a booking. */
export const FlightHeader = ({handleBack, ...others}: Props) => (
  <AppBar {...others} leftIconAction={handleBack} leftIconTestID="flight-header-back-button" />
);
