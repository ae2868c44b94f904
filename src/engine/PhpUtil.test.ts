import { expect, test, vi } from 'vitest';
import { settle } from '../../testing/files';
import { Clock } from '../platform/Clock';
import { outside } from '../platform/outside';
import { PhpUtil } from './PhpUtil';

const dead = { ok: false, status: 0, text: '' };
const page = { ok: true, status: 200, text: '<html>busy</html>' };
const good = { ok: true, status: 200, text: '{"code":200}' };

/** Answers in turn, and lists at which second each request came. */
function serve(...answers: (typeof dead | 'silent' | 'slow')[]): number[] {
  const seconds: number[] = [];
  outside.post = () => {
    const answer = answers[seconds.length] ?? dead;
    seconds.push(Math.round(Clock.ins().now / 1000));
    if (answer === 'slow') return new Promise((done) => Clock.ins().after(3000, () => done(good)));
    return answer === 'silent' ? new Promise(() => {}) : Promise.resolve(answer);
  };
  return seconds;
}
async function pass(seconds: number): Promise<void> {
  for (let i = 0; i < seconds * 2; i++) {
    Clock.ins().advance(500);
    await settle();
  }
}

test('a form is read back whole', () => {
  const text = PhpUtil.param_2_str({ a: 1, text: 'x & y=1', 空: '无', none: undefined });
  expect(text.startsWith('a=1&text=')).toBe(true);
  expect(Object.fromEntries(new URLSearchParams(text))).toEqual({ a: '1', text: 'x & y=1', 空: '无', none: 'null' });
});

test.each([
  ['the second answers', [dead, good], [0, 2], 1, 0],
  ['the first is slow, the second answers', ['silent', good], [0, 2], 1, 0],
  ['the first answers after the second', ['slow', good], [0, 2], 1, 0],
  ['a page of a proxy is no answer', [page, good], [0, 2], 1, 0],
  ['nobody answers', [dead, page, dead], [0, 2, 4], 0, 1],
] as const)('tries: %s', async (_what, answers, at, answered, failed) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const seconds = serve(...answers);
  const onAnswer = vi.fn();
  const onFailure = vi.fn();
  PhpUtil.post_mt('url', {}, onAnswer, onFailure, null, 3);
  await pass(9);
  expect(seconds).toEqual(at);
  expect([onAnswer.mock.calls.length, onFailure.mock.calls.length]).toEqual([answered, failed]);
});

test('reconnecting begins a new round a second after the last try has failed', async () => {
  const seconds = serve(dead, dead, dead, good);
  const onAnswer = vi.fn();
  PhpUtil.post_reconnect('url', {}, onAnswer, null, 2);
  await pass(12);
  expect(seconds).toEqual([0, 2, 3, 5]);
  expect(onAnswer.mock.calls).toEqual([[{ code: 200 }]]);
});

test('what is logged of an unreadable answer names no credentials', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  serve(page);
  PhpUtil.post('url', { ticket: 'abc1', openid: 'abc2', sid: 7 });
  await settle();
  const line = log.mock.calls[0]!.join('');
  expect(line).toContain('PhpUtil.post JSON.parse(response) url:url param:');
  expect(line).toContain('sid=7');
  expect(line).not.toContain('abc');
});
