import { afterEach, expect, test } from 'vitest';
import type { Untyped } from '../../src/platform/untyped';
import { Game } from './game';

let game: Game;
afterEach(async () => {
  const errors = game.lines.filter((line) => line.startsWith('error'));
  await game.close();
  expect(errors).toEqual([]);
});
/** Its result leaves by itself, and something that the player has just unlocked may lie over its button. */
async function win(): Promise<void> {
  await game.find('exitBtn', 'battleWinUISkin');
  await game.gone('exitBtn', 'battleWinUISkin');
}

/** Runs in the page: whether the tower's first box bears the mark of those that are claimed. */
function isBoxClaimed(): boolean {
  const find = (node: Untyped): Untyped => (node.pskinName === 'subDemonUISkin' && node.boxComp1 ? node : node.children.map(find).find(Boolean));
  return !!find((window as Untyped).stage)?.boxComp1.gotImg?.shown;
}

test('a tower is climbed by itself, floor after floor, and a box is claimed', async () => {
  game = await Game.enterWorld();
  await game.tap('townBtn');
  await game.tap('fubenImg');
  await game.tap('nextBtn', 'fubenUISkin');
  await game.tap('demonBtn', 'fubenUISkin');
  await game.tap('autoChallengeBtn');
  await win();
  await win();
  await game.tap('autoChallengeBtn');
  await game.tap('boxComp1');
  await game.tap('getBtn', 'commonRewardUISkin');
  await expect.poll(() => game.page.evaluate(isBoxClaimed)).toBe(true);
});

test('strangers join a team for a tower of the demon kings, win with the player, and the way leads on from there', async () => {
  game = await Game.enterWorld();
  await game.tap('townBtn');
  await game.tap('adventureImg');
  await game.tap('yaowangtaBtn', 'adventureUISkin');
  await game.tap('enterBtn'); // of the highest tower that is open
  await game.tap('createTeamBtn');
  await game.tap('callBtn', 'yaowangtaTeamUISkin');
  await game.find('memItem3');
  await game.tap('startBtn', 'yaowangtaTeamUISkin');
  await win();
  await game.find('createTeamBtn');
});
