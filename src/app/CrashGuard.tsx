import { Component, type ReactNode } from 'react';
import { loadLanguage } from '../i18n';
import { restartApp } from '../platform/restart';
import { services } from '../runtime/services';
import { CrashPage } from './CrashPage';

interface Props {
  children: ReactNode;
  /** Shown in place of the crash page. If it returns nothing, the next `CrashGuard` above takes the error. */
  instead?: () => ReactNode;
  /** What the children show, such as a page's parameters. After an error, a new value renders them again. */
  subject?: unknown;
}

interface State {
  failure?: { error: unknown };
}

/** Shows the crash page in place of children that have thrown an error. Without it, the whole app would be empty. */
export class CrashGuard extends Component<Props, State> {
  state: State = {};
  private hasTriedAgain = false;

  static getDerivedStateFromError = (error: unknown): State => ({ failure: { error } });

  componentDidCatch(error: unknown): void {
    services.SentryManager.logError(error);
    // In a browser the app's texts aren't loaded yet on the language screen.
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
