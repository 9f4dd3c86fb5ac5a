import { Component, type ReactNode } from 'react';

import { logError } from '../foundation/crash_log';
import { ErrorBoundaryScreen } from './ErrorBoundaryScreen';

/** Puts the crash screen in place of whatever failed to draw. Reloading draws it anew. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    logError(error, '', '');
  }

  resetError = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? <ErrorBoundaryScreen resetError={this.resetError} /> : this.props.children;
  }
}
