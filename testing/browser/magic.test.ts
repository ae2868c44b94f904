import { afterEach, expect, test } from 'vitest';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

test('a player hunts a mingge and wears it, and lets magic rise by itself', async () => {
  game = await Game.enterWorld();
  await game.tap('townBtn');
  await game.tap('minggeBtn');
  await game.tap('nimingBtn');
  await game.tap('huntBtn');
  await game.find('iconImg', 'mingge_huntitem');
  await game.tap('minggeBtn', 'minggeUISkin');
  await game.tap('minggeComp1');
  await game.tap('equipBtn', 'mingge_equipitem');
  await game.gone('equipBtn', 'mingge_equipitem');
  expect((await game.find('nameLabel', 'subMinggeUISkin')).text).toMatch(/Lv\.1$/);
  await game.tap('closeBtn', 'minggeUISkin');

  await game.tap('roleBtnGrp');
  await game.tap('roleBtn');
  await game.tap('magicBtn');
  const magicLv = async (): Promise<number> => Number((await game.find('lvLabel', 'subMagicUISkin')).text);
  expect(await magicLv()).toBe(1);
  await game.tap('autoUpgradeBtn', 'subMagicUISkin');
  await expect.poll(magicLv).toBeGreaterThan(1);
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
