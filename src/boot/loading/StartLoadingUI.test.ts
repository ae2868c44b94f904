/*
 * Checks the first screen with a clock moved by hand and only two files served, the bar and the
 * logo. No background ever arrives, which is what the first test needs; the second watches the
 * texts and pictures of the review mode.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { serveFiles, settle } from '../../../testing/files';
import { Clock } from '../../platform/Clock';
import { outside } from '../../platform/outside';
import { Bitmap } from '../../platform/display/Bitmap';
import { Label } from '../../platform/ui/Label';
import { StartLoadingUI } from './StartLoadingUI';

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  serveFiles({ 'resource/start/27lantiao.png': 'x', 'resource/start/logo.png': 'x' });
});

test('the page’s own loading view closes also when the picture never comes', async () => {
  const closeLoadingView = vi.fn();
  Object.assign(outside.page, { closeLoadingView, SERVER_CNF: { LOADING_BG_DELAY: 500 } });
  new StartLoadingUI().setState(1);
  Clock.ins().advance(3400);
  await settle();
  // The background is asked for at 500 ms and the view closes 3000 ms after that, at 3500: not yet
  // at 3400, but by 3900.
  expect(closeLoadingView).not.toHaveBeenCalled();
  Clock.ins().advance(500);
  expect(closeLoadingView).toHaveBeenCalledOnce();
});

test('a store’s reviewer reads changing lines in place of the steps', async () => {
  Object.assign(outside.page, { SERVER_CNF: { IOS_SHENHE: true } });
  const splash = new StartLoadingUI();
  Object.assign(outside.page, { SHENHE: 1 }); // the version reply says so while the pictures are under way
  await settle();
  expect(splash.children.filter((child) => child instanceof Bitmap && child.visible)).toEqual([]); // neither logo nor bar
  const after = (seconds: number): string => {
    for (let i = 0; i < seconds; i++) splash.update(1);
    splash.setState(2);
    return splash.children.find((child) => child instanceof Label)!.text;
  };
  expect([after(1), after(3), after(36)]).toEqual(['游戏正在努力启动中.', expect.stringMatching(/，启动中$/), '游戏正在努力启动中']);
});
