import type { PictureSource } from '../../ui';

export interface BrowserParams {
  /** By default the service's website. */
  url?: string;
  /** Shows that the app is busy until the page has loaded. */
  showBusy?: boolean;
  /** How the back control leaves: "normal" always goes back one screen. */
  type?: string;
  /** Called with each new address. A truthy answer closes the screen. */
  onURLChanged?: (address: string) => unknown;
  /** Called with the answer of `onURLChanged`, just before the screen closes. */
  onAfterPress?: (answer: unknown) => void;
  /** Calls `closeOnUrlAction` when the address contains this text. The screen doesn't close by itself. */
  closeOnUrl?: string;
  closeOnUrlAction?: () => void;
}

export interface DetailViewParams {
  /** An address, a path on the content host or a built-in picture. */
  data?: PictureSource | string;
  /** Only an "image" is shown, which is the usual type. */
  type?: string;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Browser: BrowserParams | undefined;
      DetailView: DetailViewParams | undefined;
      VideoPlayer: { url?: string } | undefined;
    }
  }
}
