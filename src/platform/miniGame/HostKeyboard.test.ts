import { afterEach, expect, test, vi } from 'vitest';
import { Clock } from '../Clock';
import { Stage } from '../Stage';
import { textEntry, TextInput } from '../ui/TextInput';

afterEach(() => vi.unstubAllGlobals());

test('the keyboard of one input that closes for another does not end that one, and the player does', async () => {
  let complete = (): void => {};
  const nothing = (): void => {};
  const host = { onKeyboardInput: nothing, onKeyboardConfirm: nothing, showKeyboard: nothing, hideKeyboard: nothing };
  vi.stubGlobal('GameGlobal', {});
  vi.stubGlobal('wx', { ...host, onKeyboardComplete: (heard: () => void) => (complete = heard) });
  const { HostKeyboard } = await import('./HostKeyboard');
  textEntry.screen = new HostKeyboard();
  const name = Stage.ins().addChild(new TextInput());
  const message = Stage.ins().addChild(new TextInput());
  name.setFocus();
  Clock.ins().advance(1000, 100);
  message.setFocus();
  complete();
  expect(message.focused).toBe(true);
  Clock.ins().advance(1000, 100);
  complete();
  expect(message.focused).toBe(false);
  textEntry.screen = null;
});
