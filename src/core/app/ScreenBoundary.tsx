import { Component, type ReactNode } from "react";

interface Props {
  children: ReactNode;
  /** What to show in place of a screen that couldn't be loaded or drawn. */
  renderFailure: (tryAgain: () => void) => ReactNode;
}

/** Keeps the failure of one screen from taking the app down. */
export class ScreenBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  tryAgain = () => this.setState({ failed: false });

  override render() {
    return this.state.failed ? this.props.renderFailure(this.tryAgain) : this.props.children;
  }
}
