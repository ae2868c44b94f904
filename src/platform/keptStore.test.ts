import { expect, test } from 'vitest';
import { keptStore } from './keptStore';

test('a full storage does not bring back an older value', () => {
  const kept = new Map<string, string>();
  let isFull = false;
  const set = (key: string, value: string): void => {
    if (isFull) throw new Error('full');
    kept.set(key, value);
  };
  const store = keptStore({ get: (key) => kept.get(key) ?? null, set, remove: (key) => void kept.delete(key) });
  store.set('level', '1');
  isFull = true;
  store.set('level', '2');
  expect(store.get('level')).toBe('2');
  isFull = false;
  store.set('level', '3');
  expect([store.get('level'), kept.get('level')]).toEqual(['3', '3']);
  store.remove('level');
  expect(store.get('level')).toBeNull();
});
