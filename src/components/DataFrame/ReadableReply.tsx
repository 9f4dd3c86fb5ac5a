import { Component, type ReactNode } from 'react';

import { logError } from '../../foundation/crash_log';

interface ReadableReplyProps {
  /** In place of a reply that can't be drawn. The same one may be, later: what draws it can fail to arrive. */
  failure: (drawAgain: () => void) => ReactNode;
  children: () => ReactNode;
}

const Drawn = ({ draw }: { draw: () => ReactNode }) => draw();

/** A reply that is not as agreed is a failed request: it must neither end the app nor pass for an empty one. */
export class ReadableReply extends Component<ReadableReplyProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    logError(error, '', '');
  }

  drawAgain = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? this.props.failure(this.drawAgain) : <Drawn draw={this.props.children} />;
  }
}
