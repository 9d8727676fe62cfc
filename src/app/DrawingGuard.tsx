import { Component, type ReactNode } from "react";

interface Props {
  children: ReactNode;
  /** Tells the member; once it has resolved, the children are drawn anew. */
  onFailure(error: Error): Promise<void>;
}

/** Keeps an element that can't be drawn from taking the whole app off the screen for good. */
export class DrawingGuard extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  async componentDidCatch(error: Error) {
    await this.props.onFailure(error);
    this.setState({ hasFailed: false });
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
