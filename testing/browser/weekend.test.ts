/*
 * Plays one throw on the weekend board, reached through the activity hall, and then claims a
 * log-in reward from another panel. Only the activities in the list are left running. Since the
 * die is random, the test compares the board before and after the throw and expects no fixed
 * number.
 */
import { afterEach, expect, test } from 'vitest';
import * as Activity from '../../src/ids/activities';
import { Game } from './game';
import { PATIENCE } from './patience.mjs';

let game: Game;
afterEach(() => game.close());

const LOGINS = 241;
const shown: number[] = [Activity.Activity_PlayWeekendMonopoly, Activity.Activity_WonderfulLoginReward, Activity.Activity_WonderfulAccumulateCharge];

/** The first rows of the hall fill the screen. */
async function scrollTo(activityId: number): Promise<void> {
  const { mouse } = game.page;
  const list = await game.find('itemScroller', 'subCommonActivityUISkin');
  // A row that is not found at all counts as hidden too, so the pulling goes on.
  const isHidden = async (): Promise<boolean> => (await game.look('enterGrp', activityId))?.covered ?? true;
  // At most 20 pulls; after that it returns without an error, even if the row is still hidden.
  for (let pulls = 0; pulls < 20 && (await isHidden()); pulls++) {
    // With the list at y 500 the mouse goes from 700 up to 300, which brings later rows into view.
    await mouse.move(list.x, list.y + 200);
    await mouse.down();
    await mouse.move(list.x, list.y - 200, { steps: 6 });
    await mouse.up();
    await game.page.waitForTimeout(300); // the list glides on
  }
}

// Has more time than the 3 * PATIENCE of the config, because of the scrolling and the walk.
test('a player throws the die on the board of the weekend, walks, and claims a reward for logging in', { timeout: 5 * PATIENCE }, async () => {
  game = await Game.enterWorld();
  await game.endActivities({ but: shown });
  await game.tap('townBtn');
  await game.tap('activityImg');
  await scrollTo(Activity.Activity_PlayWeekendMonopoly);
  await game.tap('enterGrp', Activity.Activity_PlayWeekendMonopoly);

  const board = 'subWMMonopolyUISkin';
  const text = async (part: string): Promise<string> => (await game.find(part, board)).text;
  const place = async (): Promise<number> => Math.round((await game.find('headGrp', board)).x);
  // Place and free throws must be read before the throw, or there is nothing to compare with.
  const start = await place();
  const free = await text('freeLab');
  expect(await text('stepLab')).toBe('0/20');
  await game.tap('throwBtn', board);
  await expect.poll(() => text('freeLab')).not.toBe(free); // once the piece has arrived
  // From '4/20' this takes the 4.
  const [steps] = (await text('stepLab')).split('/').map(Number);
  expect(steps).toBeGreaterThan(0);
  expect(await place()).toBeGreaterThan(start);
  await game.tap('closeBtn', 'weekendMonopolyUISkin');
  await game.tap('closeBtn', 'activityHallUISkin');

  await game.tap('wonderfulActivityGrp');
  await game.tap('iconImg', LOGINS);
  await game.tap('drawBtn', 1);
  await game.gone('drawBtn', 1); // taken rows go to the end of the list
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
