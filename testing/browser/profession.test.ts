import { afterEach, expect, test } from 'vitest';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

const TRANSFER_LV = 32;

test('a role changes its profession, and what that opens has its effect', async () => {
  game = await Game.enterWorld(TRANSFER_LV);
  await game.tap('roleBtnGrp');
  await game.tap('professionBtn');
  await game.tap('transferBtn');
  await game.tap('changeBtn');
  await game.gone('changeBtn'); // the world is built anew around the new figure

  await game.tap('roleBtnGrp');
  await game.tap('professionBtn');
  await game.tap('equipAllBtn');
  await game.gone('noEquipGrp');
  await game.tap('xiulianBtn');
  await game.tap('autoUpBtn');
  await game.find('breakGrp');
  await game.tap('breakBtn');
  await expect.poll(async () => (await game.find('curParamLabel')).text).toContain('700');
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
