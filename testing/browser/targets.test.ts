/*
 * Follows the badge on an activity icon through its whole life: dark at first, lit once the mount
 * has been raised, dark again when the reward is claimed. The state is read from the node tree in
 * the page, and the other activities are ended so that they cannot disturb it.
 */
import { afterEach, expect, test } from 'vitest';
import { Activity_KaifuPersonUpMount } from '../../src/ids/activities';
import type { Untyped } from '../../src/platform/untyped';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

/** The reward for the second stage of the mount. */
const SecondStage = 1;

/** Whether the icon of the server's opening calls. */
const isLit = (): Promise<boolean> =>
  game.page.evaluate(() => {
    const icon = (node: Untyped): Untyped => node.kaifuActivityGrp ?? node.children.map(icon).find(Boolean);
    // A hidden node hides what is below it, so a dotImg counts only if the nodes above it, up to
    // the icon, are shown too.
    const badge = (node: Untyped): boolean => node.shown && (node.source === 'dotImg' || node.children.some(badge));
    return badge(icon((window as Untyped).stage));
  });

test('a player reaches a target, sees its badge on the HUD and puts it out by claiming the reward', async () => {
  game = await Game.enterWorld();
  await game.endActivities({ but: [Activity_KaifuPersonUpMount] }); // only this one could light the badge
  await game.tap('townBtn');
  // isLit needs the icon to exist, so it is awaited first.
  await game.find('kaifuActivityGrp');
  await expect.poll(isLit).toBe(false);

  await game.tap('roleBtnGrp');
  await game.tap('roleBtn');
  await game.tap('mountBtn');
  await game.celebrate('autoUpBtn');
  await game.tap('closeBtn');
  await expect.poll(isLit).toBe(true);

  await game.tap('kaifuActivityGrp');
  await game.tap('drawBtn', SecondStage);
  await game.find('hasDrawImg', SecondStage);
  await game.tap('closeBtn');
  await expect.poll(isLit).toBe(false);
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
