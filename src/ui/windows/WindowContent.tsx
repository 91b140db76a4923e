import { Component, type ReactNode } from 'react';

interface WindowContentProps {
  children: ReactNode;
  onFail: (error: unknown) => void;
}

/**
 * Passes on errors in a window's content. Otherwise they would reach the `WindowHost`, and take all screens with them.
 */
export class WindowContent extends Component<WindowContentProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown): void {
    this.props.onFail(error);
  }

  render(): ReactNode {
    return this.state.hasFailed ? null : this.props.children;
  }
}
