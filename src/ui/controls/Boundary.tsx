import {Component, type PropsWithChildren, type ReactNode} from 'react';
import {crashReports} from '../../platform/crashReports';

type Props = PropsWithChildren<{
  /** Called once for each error. */
  onLost: () => void;
  /** Gives what stands there instead; nothing does without it. */
  renderLost?: (retry: () => void) => ReactNode;
}>;

/** An error while something in it is drawn takes away what stands in it, and nothing around it. */
export class Boundary extends Component<Props> {
  static getDerivedStateFromError = () => ({isLost: true});

  override state = {isLost: false};

  override componentDidCatch(error: Error) {
    crashReports.report(error);
    this.props.onLost();
  }

  override render() {
    const {renderLost, children} = this.props;
    return this.state.isLost ? renderLost?.(() => this.setState({isLost: false})) : children;
  }
}
