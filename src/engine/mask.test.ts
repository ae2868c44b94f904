/*
 * Checks by field name what `masked` hides in objects, nested lists, forms and JSON texts, and
 * what stays readable.
 */
import { expect, test } from 'vitest';
import { masked } from './mask';

// The last row has an escaped quote inside the value: a pattern that ended at the first quote
// would leave the rest of it in the log.
test.each([
  [{ account: 'li', sdk_type: 3, param1: 'secret', param3: '' }, 'li'],
  [{ roleId: 7, key: 'secret', token: 'secret' }, '7'],
  [{ career: 2, params: ['h5', '3', 'secret'] }, '2'],
  [{ DEVICE_ID: 'secret', DEV_APP_KEY: 'secret', MAC_ADDRESS: 12, APP_NAME: 'game' }, 'game'],
  [{ data: [{ res: { session_key: 'secret', userId: 5 } }] }, '5'],
  ['account=li&token=secret&sid=4', 'sid=4'],
  ['{"uid":"o1","openid":"secret","session_key":"sec\\"secret"}', 'o1'],
])('%o is logged without its secrets', (value, shown) => {
  const text = JSON.stringify(masked(value));
  expect(text).not.toContain('secret');
  expect(text).toContain(shown);
});

test('numbers that only share a name with a secret stay', () => {
  const message = { fightType: 4, param1: 12, key: 3, list: [1, null] };
  expect(masked(message)).toEqual(message);
});
