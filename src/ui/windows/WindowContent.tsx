import { Component, type ReactNode } from 'react';

interface WindowContentProps {
  children: ReactNode;
  onFail: (error: unknown) => void;
}

/** An error in here would reach the host, and with it all screens. */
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
