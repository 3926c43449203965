/**
 * The services of the phone, which the native part of the phone app offers to our code. The native part sets the global
 * `phoneBridge` before our scripts run. Services that a platform doesn't have are missing in `phoneBridge`. The phone's
 * events arrive as DOM events: "backbutton", "pause", "resume", "active", "offline" and "online" on the document,
 * "native.keyboardshow", "keyboardWillShow" and "keyboardWillHide" on the window.
 */
export interface PhoneBridge {
  /** Settles when the phone's services can be used. */
  ready: Promise<void>;
  device: { platform: 'Android' | 'iOS'; version: string; model: string; uuid: string };
  statusBar: {
    show(): void;
    hide(): void;
    /** "light" is light text for dark backgrounds. */
    setStyle(style: 'default' | 'light'): void;
  };
  splashScreen: { hide(): void };
  keyboard: { showFormAccessoryBar(shown: boolean): void; setResizeMode(mode: 'native'): void };
  camera: { take(options: PictureOptions): Promise<string> };
  /** Resolves with the number of the chosen button, from 1; the cancel button comes last. */
  actionSheet: { choose(title: string, buttons: string[], cancel: string): Promise<number> };
  files: {
    /** Address of the app's cache directory, with a "/" at its end. */
    cacheDirectory: string;
    /** Removes the cache directory with everything in it. */
    clearCache(): Promise<void>;
  };
  transfer: {
    /** Rejects with a `TransferFailure`. */
    upload(file: string, address: string, options: UploadOptions): Promise<{ response: string }>;
    /** Saves the response in a file in the cache directory. */
    download(address: string, fileName: string): Promise<{ name?: string }>;
  };
  network: { type: string };
  dialogs: {
    /** Resolves with the number of the chosen button, from 1; `buttons` are separated by commas. */
    confirm(message: string, title: string, buttons: string): Promise<number>;
    beep(times: number): void;
  };
  vibrate(milliseconds: number): void;
  browser: { open(address: string, target?: '_system' | '_blank', options?: string): PhoneBrowser };
  push: { register(settings: object, handlers: PushHandlers): void };
  appleSignIn: { signIn(request: { requestedScopes: number[] }): Promise<AppleSignIn> };
  social: {
    /** No `authResponse` when the person canceled. */
    login(permissions: string[]): Promise<{ authResponse?: { accessToken: string } }>;
    share(record: object): Promise<unknown>;
  };
  exitApp(): void;
}

export interface PictureOptions {
  source: 'camera' | 'library';
  /** 0 to 100. */
  quality: number;
  /** "data" gives the picture in base64, "file" its address. */
  destination: 'file' | 'data';
  allowEdit: boolean;
  correctOrientation: boolean;
  saveToPhotoAlbum: boolean;
}

export interface UploadOptions {
  fileKey: string;
  fileName: string;
  mimeType: string;
  params: Record<string, unknown>;
}

export interface TransferFailure {
  status: number;
  /** The text of the response, when there was one. */
  body?: string;
}

/** A page opened over the app. */
export interface PhoneBrowser {
  onLoadStop(handler: () => void): void;
  onClose(handler: () => void): void;
  /** Runs a script in the page and returns its result. */
  run(script: string): Promise<unknown>;
  close(): void;
}

export interface PushHandlers {
  registration(answer: { registrationId: string }): void;
  notification(message: { additionalData: Record<string, unknown> }): void;
  error(failure: unknown): void;
}

export interface AppleSignIn {
  state?: string;
  authorizationCode: string;
  identityToken: string;
  email?: string;
  fullName?: { givenName?: string; familyName?: string };
}

declare global {
  var phoneBridge: PhoneBridge | undefined;
}

/** Returns the phone's services. The web site has none, so each is optional: `phone().statusBar?.hide()`. */
export const phone = (): Partial<PhoneBridge> => globalThis.phoneBridge ?? {};
