import type { PhoneBridge } from '../../src/platform/phone.ts';

/** What a test decides about the phone that the page finds itself in. */
export interface PhoneSetting {
  platform: 'Android' | 'iOS';
  cacheDirectory: string;
}

interface FakePhone {
  /** Records a call on the test's side, which may answer it. */
  callPhone(name: string, ...values: unknown[]): Promise<{ answer?: never; failure?: unknown }>;
  receivePush?(additionalData: object): void;
  /** The message that has started the app. */
  startedBy?: object;
}

/** Runs in the page before its own scripts: a phone shell whose every call goes to the test. */
export function installBridge({ platform, cacheDirectory }: PhoneSetting): void {
  const page = globalThis as unknown as FakePhone;
  const call =
    (name: string) =>
    async (...values: unknown[]) => {
      const { answer, failure } = await page.callPhone(name, ...values);
      if (failure) throw failure;
      return answer as never;
    };
  const tell =
    (name: string) =>
    (...values: unknown[]) =>
      void call(name)(...values);

  const bridge: PhoneBridge = {
    ready: Promise.resolve(),
    device: { platform, version: '17.2', model: 'Test phone', uuid: 'test-phone-1' },
    statusBar: {
      show: tell('statusBar.show'),
      hide: tell('statusBar.hide'),
      setStyle: tell('statusBar.setStyle'),
    },
    splashScreen: { hide: tell('splashScreen.hide') },
    keyboard: {
      showFormAccessoryBar: tell('keyboard.showFormAccessoryBar'),
      setResizeMode: tell('keyboard.setResizeMode'),
    },
    camera: { take: call('camera.take') },
    actionSheet: { choose: call('actionSheet.choose') },
    files: { cacheDirectory, clearCache: call('files.clearCache') },
    transfer: { upload: call('transfer.upload'), download: call('transfer.download') },
    network: { type: 'wifi' },
    dialogs: { confirm: call('dialogs.confirm'), beep: tell('dialogs.beep') },
    vibrate: tell('vibrate'),
    browser: {
      open(...values) {
        tell('browser.open')(...values);
        return {
          onLoadStop: () => {},
          onClose: () => {},
          run: call('browser.run'),
          close: tell('browser.close'),
        };
      },
    },
    push: {
      register(settings, handlers) {
        tell('push.register')(settings);
        page.receivePush = (additionalData) =>
          handlers.notification({ additionalData: { ...additionalData } });
        handlers.registration({ registrationId: 'test-push-token' });
        if (page.startedBy) queueMicrotask(() => page.receivePush!({ brindlo: page.startedBy }));
      },
    },
    appleSignIn: { signIn: call('appleSignIn.signIn') },
    social: { login: call('social.login'), share: call('social.share') },
    exitApp: tell('exitApp'),
  };
  globalThis.phoneBridge = bridge;
}
