import { afterEach, expect, test, vi } from 'vitest';
import { Clock } from '../Clock';
import { Stage } from '../Stage';
import { withProps } from '../withProps';
import { textEntry, TextInput } from '../ui/TextInput';

afterEach(() => vi.unstubAllGlobals());

test('the keyboard of one input that closes for another does not end that one, and the player does', async () => {
  let complete = (_typed: { value: string }): void => {};
  const nothing = (): void => {};
  const host = { onKeyboardInput: nothing, onKeyboardConfirm: nothing, showKeyboard: nothing, hideKeyboard: nothing };
  vi.stubGlobal('GameGlobal', {});
  vi.stubGlobal('wx', { ...host, onKeyboardComplete: (heard: typeof complete) => (complete = heard) });
  const { HostKeyboard } = await import('./HostKeyboard');
  textEntry.screen = new HostKeyboard();
  const show = (y: number): TextInput => Stage.ins().addChild(withProps(new TextInput(), { y, width: 100, height: 30 }));
  const name = show(0);
  const message = show(50);
  name.setFocus();
  Clock.ins().advance(1000, 100);
  message.setFocus();
  complete({ value: '云起' });
  expect([message.focused, message.text]).toEqual([true, '']);
  Clock.ins().advance(1000, 100);
  complete({ value: '在吗' });
  expect([message.focused, message.text]).toEqual([false, '在吗']);
});
