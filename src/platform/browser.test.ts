/*
 * Runs the store that `openBrowser` sets up against a fake `localStorage` whose writes can be made
 * to fail.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { openBrowser } from './browser';
import { outside } from './outside';

vi.mock('./net/browserSound', () => ({ makeSound: () => {}, openSound: () => {} }));
afterEach(() => vi.unstubAllGlobals());

test('a full storage does not bring back an older value', () => {
  const kept = new Map<string, string>();
  let isFull = false;
  const setItem = (key: string, value: string): void => {
    if (isFull) throw new Error('full');
    kept.set(key, value);
  };
  // `openBrowser` reads `window` for the page, so the name must exist before the call.
  vi.stubGlobal('window', {});
  vi.stubGlobal('localStorage', { getItem: (key: string) => kept.get(key) ?? null, setItem, removeItem: (key: string) => kept.delete(key) });
  openBrowser();
  outside.store.set('level', '1');
  isFull = true;
  outside.store.set('level', '2');
  // The fake storage still holds '1'; the '2' comes from memory, which is asked first.
  expect(outside.store.get('level')).toBe('2');
  isFull = false;
  outside.store.set('level', '3');
  expect([outside.store.get('level'), kept.get('level')]).toEqual(['3', '3']);
  outside.store.remove('level');
  expect(outside.store.get('level')).toBeNull();
});
