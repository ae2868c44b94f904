/*
 * Plays one sandbox role through the growth line, the arena and the guild war, and compares the
 * unreached goals before and after. It checks the reward rules directly, without claiming
 * anything.
 */
import { expect, test } from 'vitest';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { AuxType_mount } from '../../src/ids/auxTypes';
import * as Act from '../../src/ids/activities';
import { Cost_AutoBuyGold } from '../../src/ids/costs';
import { FightType_Arena } from '../../src/ids/fightTypes';
import { sandboxPlayer } from '../../testing/sandboxRole';
import { enterWorld } from '../../sandbox/server/handlers';
import { rowIds } from '../../sandbox/server/tables';
import { fights } from '../arena/server/arena';
import { handlers as lines, lineStage } from '../aux1/server/lines';
import { changeAmount } from '../role/server/role';
import { foughtWar, rewards } from './server';

test('whoever gets to the top of a line, of the arena and of the guild war has reached what asks for it', () => {
  const player = sandboxPlayer(() => {}, 60);
  enterWorld(player);
  // Lists the rows that are not yet earned, so an empty list means that all the chosen ones are
  // reached.
  const open = (activityId: number, ids = rowIds(rewards[activityId]!.table)): number[] =>
    ids.filter((id) => !rewards[activityId]!.earned(player, id));
  const mounts = [1, 2, 3, 4]; // the rows below are for other lines
  const places = [4, 10];
  const wars = [2, 3];
  const left = (): number[][] => [
    open(Act.Activity_KaifuPersonUpMount, mounts),
    open(Act.Activity_KaifuAllUpMount, mounts),
    open(Act.Activity_KaifuEightDayTargetTask, places),
    open(Act.Activity_KaifuGuildFight, wars),
  ];
  // Three of the four rows for the whole server are met from the start, by the other players
  // alone; row 4 is still open.
  expect(left()).toEqual([mounts, [4], [10], wars]);
  // The upgrades below buy their material with gold, so there has to be plenty of it.
  changeAmount(player, AttrType_Gold, 1e7);
  // Repeats until the stage itself is reached, however many upgrades that takes.
  while (lineStage(player, AuxType_mount) < 5) lines.AuxUpgradeReq!({ auxType: AuxType_mount, costType: Cost_AutoBuyGold } as never, player);
  for (let fight = 0; fight < 2; fight++) fights[FightType_Arena]!.fought(player, 0, true);
  // A single won war fulfils both rows, the one for fighting and the one for winning.
  foughtWar(player, true);
  expect(left()).toEqual([[], [], [], []]);
});
