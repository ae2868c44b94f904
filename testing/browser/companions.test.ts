import { afterEach, expect, test } from 'vitest';
import type { Untyped } from '../../src/platform/untyped';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

const RECORD_KIND_TIANXIAN = 9;

/** Runs in the page: who of the own side is a tianxian in the present fight. */
function tianxianInFight(kind: number): number[] {
  const search = (node: Untyped): Untyped => (node._battleLayer ? node : node.children.map(search).find(Boolean));
  const { _battleLayer: stage } = search((window as Untyped).stage);
  const fighters = [...stage.br_actors.values()] as Untyped[];
  return fighters.filter(({ type, group }) => type === kind && group === 1).map(({ protoId }) => protoId);
}

test('a tianxian is activated, raised and lined up, and fights beside the role from then on', async () => {
  game = await Game.enterWorld();
  await game.tap('partnerBtnGrp');
  await game.tap('tianxianBtn');
  await game.tap('activeBtn');
  await game.tap('confirmBtn', 'unlockNewFormUISkin'); // it is celebrated
  await game.gone('confirmBtn', 'unlockNewFormUISkin');
  const cost = async (): Promise<string> => (await game.find('upgradeCostLabel')).text;
  const before = await cost();
  await game.tap('upgradeBtn');
  await expect.poll(cost).not.toBe(before);
  await game.tap('autoUpgradeBtn');
  await expect.poll(async () => Number((await game.find('lvLabel', 'tianxianUISkin')).text)).toBeGreaterThan(1);
  await game.tap('cancelUpgradeBtn');

  await game.tap('battleBtn');
  await game.tap('battleBtn', 'tianxianBattleUISkin');
  await game.gone('battleBtn', 'tianxianBattleUISkin');
  await game.find('restBtn');
  await game.tap('closeBtn');
  await expect.poll(() => game.page.evaluate(tianxianInFight, RECORD_KIND_TIANXIAN)).toEqual([1]);
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
