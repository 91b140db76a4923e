import { Component, type ReactNode } from 'react';
import { loadLanguage } from '../i18n';
import { restartApp } from '../platform/restart';
import { services } from '../runtime/services';
import { CrashPage } from './CrashPage';

interface State {
  hasFailed: boolean;
}

/** Shows a way on where an error in a screen would leave the app empty. */
export class CrashGuard extends Component<{ children: ReactNode }, State> {
  state: State = { hasFailed: false };
  private hasTriedAgain = false;

  static getDerivedStateFromError = (): State => ({ hasFailed: true });

  componentDidCatch(error: unknown): void {
    services.SentryManager.logError(error);
    // A browser has no texts yet at the choice of a language.
    void loadLanguage().then(() => this.forceUpdate());
  }

  private tryAgain = (): void => {
    if (this.hasTriedAgain) restartApp().catch(services.SentryManager.logError);
    else this.setState({ hasFailed: false });
    this.hasTriedAgain = true;
  };

  render(): ReactNode {
    return this.state.hasFailed ? <CrashPage onRetry={this.tryAgain} /> : this.props.children;
  }
}
