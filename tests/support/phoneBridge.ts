import type { PhoneBridge } from '../../src/platform/phone.ts';

/** The properties of the simulated phone. */
export interface PhoneSetting {
  platform: 'Android' | 'iOS';
  cacheDirectory: string;
}

interface FakePhone {
  /** Passes a call of a phone service to the test, which records it and returns the answer. */
  callPhone(name: string, ...values: unknown[]): Promise<{ answer?: never; failure?: unknown }>;
  receivePush?(additionalData: object): void;
  /** The push message that started the app, if there is one. */
  startedBy?: object;
}

/** Creates the simulated phone in the page, before the app starts. It passes every call to the test. */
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
