import { afterEach, expect, test } from 'vitest';
import { countOf } from '../../sample/common/server';
import type { Untyped } from '../../src/platform/untyped';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

const RECORD_KIND_PET = 3;
const RECORD_KIND_TIANXIAN = 9;
const FOX = 1;
const FOX_ITEM = 1013;

/** Runs in the page: who of the own side is of this kind in the present fight. */
function ownInFight(kind: number): number[] {
  const search = (node: Untyped): Untyped => (node._battleLayer ? node : node.children.map(search).find(Boolean));
  const { _battleLayer: stage } = search((window as Untyped).stage);
  const fighters = [...stage.br_actors.values()] as Untyped[];
  return fighters.filter(({ type, group }) => type === kind && group === 1).map(({ protoId }) => protoId);
}

/** Runs in the page: the pet that follows the player on the map. */
function petBeside(): number | undefined {
  const search = (node: Untyped): Untyped => (node._curPlayer ? node : node.children.map(search).find(Boolean));
  const map = search((window as Untyped).stage);
  return map.getPet(map._curPlayer._entityId)?.getProtoId();
}

test('a tianxian is activated, raised and lined up, and fights beside the role from then on', async () => {
  game = await Game.enterWorld();
  await game.find('guanqiaImg');
  await game.tap('partnerBtnGrp');
  await game.tap('tianxianBtn');
  await game.celebrate('activeBtn');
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
  await expect.poll(() => game.page.evaluate(ownInFight, RECORD_KIND_TIANXIAN)).toEqual([1]);
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});

test('a wild pet is captured, activated and lined up, and follows and fights from then on', async () => {
  game = await Game.enterWorld();
  await game.find('guanqiaImg');
  const player = [...game.sandbox.state.players].find(({ line, inWorld }) => line === 'game' && inWorld)!;
  const held = countOf(player, FOX_ITEM);
  player.push('PetCaptureInfoNty', { petId: FOX, timeUtc: 0 }); // the first one would come in a minute
  await game.tap('petCaptureBtn');
  await game.tap('petCaptureBtn', 'battleUISkin');
  await game.gone('petCaptureBtn', 'battleUISkin');
  expect(countOf(player, FOX_ITEM)).toBe(held + 1);

  await game.tap('petBtnGrp');
  await game.celebrate('activeBtn');
  const cost = async (): Promise<string> => (await game.find('upgradeCostLabel')).text;
  const before = await cost();
  await game.tap('upgradeBtn');
  await expect.poll(cost).not.toBe(before);
  await game.tap('battleBtn');
  await game.tap('battleBtn', 'petBattleUISkin');
  await game.gone('battleBtn', 'petBattleUISkin');
  await game.find('restBtn');
  await game.tap('closeBtn');
  await expect.poll(() => game.page.evaluate(petBeside)).toBe(FOX);
  await expect.poll(() => game.page.evaluate(ownInFight, RECORD_KIND_PET)).toEqual([FOX]);
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
