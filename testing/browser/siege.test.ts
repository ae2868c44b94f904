import { afterEach, expect, test } from 'vitest';
import { Activity_KuafuBLCX } from '../../src/ids/activities';
import { Game } from './game';

let game: Game;
afterEach(async () => {
  const errors = game.lines.filter((line) => line.startsWith('error'));
  await game.close();
  expect(errors).toEqual([]);
});
/** The gate falls. */
const PHASE_END = 3;
/** Where the row of events begins and ends. */
const ROW_START = 30;
const ROW_END = 300;

/** The icons of the events that run are a row of its own, drawn to the left until the last ones can be seen; it is in order only once the world is loaded. */
async function tapLastEvent(icon: string): Promise<void> {
  const { mouse } = game.page;
  const isSeen = (at: { x: number; covered: boolean }): boolean => !at.covered && at.x >= ROW_START && at.x <= ROW_END;
  for (let at = await game.find(icon); !isSeen(at); at = await game.find(icon)) {
    await game.page.waitForTimeout(300);
    if (at.x >= ROW_START && at.x <= ROW_END) continue;
    const [from, to] = at.x > ROW_END ? [ROW_END, ROW_START] : [ROW_START, ROW_END];
    await mouse.move(from, at.y);
    await mouse.down();
    await mouse.move((from + to) / 2, at.y, { steps: 6 });
    await game.page.waitForTimeout(200); // the row does not glide on
    await mouse.up();
  }
  await game.tap(icon);
}

test('a player joins the siege, strikes the wall, claims a reward for that, and sees how the siege ended', async () => {
  game = await Game.enterWorld();
  await tapLastEvent('BLCXGrp');
  await game.tap('attackLabel', 'mainBLCXUISkin');
  await game.find('exitBtn', 'battleWinUISkin'); // it leaves by itself
  await game.gone('exitBtn', 'battleWinUISkin');
  const progress = async (): Promise<string> => (await game.find('taskStateLabel', 'mainBLCXUISkin')).text;
  expect(await progress()).toBe('120/100');
  await game.tap('taskGrp', 'mainBLCXUISkin');
  await expect.poll(progress).toBe('120/400');

  await fetch(new URL('control', game.sandbox.url), { method: 'POST', body: JSON.stringify({ phases: { [Activity_KuafuBLCX]: PHASE_END } }) });
  await game.tap('returnBtn', 'mainBLCXUISkin');
  await game.find('winImg', 'blcxRewardUISkin');
  await game.tap('exitBtn', 'blcxRewardUISkin');
  await game.gone('winImg', 'blcxRewardUISkin');
});
