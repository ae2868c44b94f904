import { afterEach, expect, test } from 'vitest';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

const UPGRADE = 'subGodEquipUpgradeUISkin';
const REROLL = 'subGodEquipUISkin';
const ARTIFACTS = 'subShenqiUISkin';

test('a player wears god equipment, raises and rerolls it, and activates an artifact', async () => {
  game = await Game.enterWorld();
  const text = async (part: string, page: string): Promise<string> => (await game.find(part, page)).text;
  await game.tap('roleBtnGrp');
  await game.tap('roleBtn');
  await game.tap('godEquipBtn');
  await game.tap('equipAllBtn', UPGRADE);
  await game.gone('equipAllBtn', UPGRADE); // the bag has nothing better left
  const fresh = await text('attrType1Label', UPGRADE);
  await game.tap('upgradeBtn', UPGRADE);
  await expect.poll(() => text('attrType1Label', UPGRADE)).not.toBe(fresh);

  await game.tap('xilianGodEquipBtn');
  const rolled = await text('jpAttrVal1Label', REROLL);
  await game.tap('proXilianBtn', REROLL);
  await expect.poll(() => text('jpAttrVal1Label', REROLL)).not.toBe(rolled);
  await game.tap('closeBtn', 'godEquipUISkin');

  await game.tap('shenqiBtn');
  await game.tap('activeBtn', ARTIFACTS);
  await game.tap('upgradeBtn', ARTIFACTS); // in place of the other button
  await expect.poll(() => text('stageLabel', ARTIFACTS)).toBe('1');
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
