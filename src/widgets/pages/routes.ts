import type { PictureSource } from '../../ui';

export interface BrowserParams {
  /** The service's web site when missing. */
  url?: string;
  /** Keeps the user waiting until the page is there. */
  showBusy?: boolean;
  /** How the back control leaves: "normal" always goes back one screen. */
  type?: string;
  /** Hears where the page goes; a truthy answer closes the screen. */
  onURLChanged?: (address: string) => unknown;
  /** Gets that answer just before the screen closes. */
  onAfterPress?: (answer: unknown) => void;
  /** Part of the address at which `closeOnUrlAction` is called. */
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
      /** One video over the whole screen. */
      VideoPlayer: { url?: string } | undefined;
    }
  }
}
