import $ from 'jquery';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { config } from '@/config';
import { addElementOperations } from '@/lib/loading';
import { ErrorManager } from '@/util/ErrorManager';
import { LoggerManager } from '@/util/LoggerManager';
import { LoginManager } from '@/util/LoginManager';
import { HttpErrorManager } from './HttpErrorManager';

const { base, ecommerceBase, kibblewiseBase } = config.urls;
const expired = { error_description: 'The access token provided has expired.' };
const expiredRefresh = { error_description: 'Refresh token has expired' };
const contentType = 'application/x-www-form-urlencoded; charset=UTF-8';

const fail = (method: string, url: string, status: number, responseJSON?: object, more: object = {}) =>
  $(document).trigger('ajaxError', [
    { status, responseJSON, statusText: 'error' },
    { url, type: method, contentType, ...more },
  ]);

beforeAll(() => {
  addElementOperations();
  HttpErrorManager.init();
  globalThis.Logger = LoggerManager;
});

beforeEach(() => {
  vi.spyOn(ErrorManager, 'renderModalError').mockReturnValue();
  vi.spyOn(LoginManager, 'endSession').mockReturnValue();
  vi.spyOn(LoggerManager, 'sendHttpError').mockReturnValue();
});

test.each([
  ['GET', `${ecommerceBase}/orders/`, 0, undefined, 'nothing'],
  ['GET', `${ecommerceBase}/catalog/products/7`, 404, undefined, 'nothing'],
  ['GET', `${ecommerceBase}/catalog/products/`, 400, undefined, 'banner'],
  ['POST', `${ecommerceBase}/order/`, 400, undefined, 'nothing'],
  ['POST', `${ecommerceBase}/order/`, 0, undefined, 'banner'],
  ['POST', `${ecommerceBase}/order/`, 503, undefined, 'banner'],
  ['GET', `${ecommerceBase}/membership/user/`, 404, undefined, 'nothing'],
  ['POST', `${ecommerceBase}/membership/user/`, 404, undefined, 'banner'],
  ['GET', `${ecommerceBase}/orders/`, 401, expired, 'banner'],
  ['GET', `${base}/api/pets.json`, 0, undefined, 'nothing'],
  ['GET', `${base}/api/pets.json`, 503, undefined, 'nothing'],
  ['POST', `${base}/api/pets.json`, 0, undefined, 'banner'],
  ['POST', `${base}/api/pets.json`, 503, undefined, 'banner'],
  ['GET', `${base}/api/pets.json`, 500, undefined, 'nothing'],
  ['POST', `${base}/api/pets.json`, 500, undefined, 'banner'],
  ['GET', `${base}/api/pets.json`, 401, expired, 'sign-out'],
  ['GET', `${base}/api/pets.json`, 401, { error_description: 'Other' }, 'nothing'],
  ['POST', `${base}/oauth/v2/token`, 400, expiredRefresh, 'sign-out'],
  ['POST', `${kibblewiseBase}/foods`, 500, undefined, 'banner'],
])('the reaction to %s %s with the response %i %j: %s', (method, url, status, answer, reaction) => {
  fail(method, url, status, answer);
  expect(ErrorManager.renderModalError).toHaveBeenCalledTimes(reaction === 'banner' ? 1 : 0);
  expect(LoginManager.endSession).toHaveBeenCalledTimes(reaction === 'sign-out' ? 1 : 0);
  expect(LoggerManager.sendHttpError).toHaveBeenCalledTimes(url.startsWith(kibblewiseBase) ? 0 : 1);
});

test('a failed request with `quiet` is sent to the log, and no banner is shown', () => {
  fail('POST', `${base}/api/pets.json`, 503, undefined, { quiet: true });
  expect(ErrorManager.renderModalError).not.toHaveBeenCalled();
  expect(LoggerManager.sendHttpError).toHaveBeenCalledOnce();
});

test.each([
  ['name=Rex%20II&mood=100%&mood=calm&empty', { name: 'Rex II', mood: 'calm', empty: undefined }],
  ['name=Rex', {}],
  [new FormData(), {}],
])('with the request body %j, the log gets the fields %j', (body, params) => {
  fail('POST', `${base}/api/pets.json`, 400, { meta: { code: 400 } }, { data: body });
  expect(LoggerManager.sendHttpError).toHaveBeenCalledWith(
    expect.objectContaining({
      request: expect.objectContaining({ params }),
      response: { meta: { code: 400 } },
    }),
  );
});
