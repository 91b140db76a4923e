import { Component, type ReactNode } from 'react';
import { loadLanguage } from '../i18n';
import { restartApp } from '../platform/restart';
import { services } from '../runtime/services';
import { CrashPage } from './CrashPage';

interface Props {
  children: ReactNode;
  /** What shows in place of the crash page; without anything to show, the guard around this one takes the error. */
  instead?: () => ReactNode;
  /** What the children show. Something new gets a chance of its own. */
  subject?: unknown;
}

interface State {
  failure?: { error: unknown };
}

/** Shows a way on where an error in a screen would leave the app empty. */
export class CrashGuard extends Component<Props, State> {
  state: State = {};
  private hasTriedAgain = false;

  static getDerivedStateFromError = (error: unknown): State => ({ failure: { error } });

  componentDidCatch(error: unknown): void {
    services.SentryManager.logError(error);
    // A browser has no texts yet at the choice of a language.
    void loadLanguage().then(() => this.forceUpdate());
  }

  componentDidUpdate({ subject }: Props): void {
    if (this.state.failure && subject !== this.props.subject) this.setState({ failure: undefined });
  }

  private tryAgain = (): void => {
    if (this.hasTriedAgain) restartApp().catch(services.SentryManager.logError);
    else this.setState({ failure: undefined });
    this.hasTriedAgain = true;
  };

  render(): ReactNode {
    const { failure } = this.state;
    const { children, instead } = this.props;
    if (!failure) return children;
    if (!instead) return <CrashPage onRetry={this.tryAgain} />;
    const notice = instead();
    if (!notice) throw failure.error;
    return notice;
  }
}
