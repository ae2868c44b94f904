/*
 * Sets up a mine fight scene on the client by pushing messages: companions, three kinds of mines,
 * rob attempts and possible targets. playMines does the whole of it, and prepareTeam adds a reset
 * of the team display for the panel that edits a team. Samples that name a kind use 15, whose
 * units and target match the pushed data.
 */
import { AuxType_tianxian, AuxType_xiantong, AuxType_xingjun } from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import { MineFightMgr } from '../../src/pvp/arena/mineFight/MineFightMgr';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

const now = (): number => Math.floor(Date.now() / 1000);
/**
 * Unit ids by mine kind. Object.entries walks such integer keys in ascending order, so the kinds
 * are pushed as 4, 9, 15.
 */
const units = { 15: [1, 2, 3], 9: [8001, 8002, 8011], 4: [1, 2, 3] };
/**
 * Strength is 30,000 a unit, so teamOf() is an empty team of strength 0.
 */
const teamOf = (...ids: number[]) => ({ team: ids.map((id) => ({ id })), fc: 30_000 * ids.length });
const reward = [
  { ck: 3, cv: 12_000 },
  { ck: 1001, cv: 2 },
];
const robbers = ['苏小小', '陆长庚', '白玉京', '柳如是', '花想容'];

/** Of each kind: a mine with its reward, one whose cart is out, a locked one. One of five players has been robbed. */
export function playMines(): void {
  for (const [auxType, ids] of [
    [AuxType_xiantong, units[15]],
    [AuxType_xingjun, units[9]],
    [AuxType_tianxian, units[4]],
  ] as const)
    for (const typeId of ids) server.push('Aux2InstanceInfoNty', { auxType, info: { typeId, lv: 3, stage: 1, star: 1 } });
  // The locked mine is an empty object: its missing isUnlock stands for false.
  const mines = [{ isUnlock: true, hasReward: true }, { isUnlock: true, isDigging: true, endTime: now() + 1500 }, {}];
  const kinds = Object.entries(units).map(([type, [first, second]]) => ({
    type: Number(type),
    mines,
    digTeams: [teamOf(first!), teamOf(second!), teamOf()],
    robTeams: [teamOf(first!, second!), teamOf(), teamOf()],
  }));
  server.push('Minefight30477Nty', { kinds });
  server.push('Minefight30479Nty', { robTimes: 3, restoreTime: now() + 900 });
  for (const [type, ids] of Object.entries(units)) {
    const teams = ids.map((id) => ({ ...teamOf(id), reward }));
    // Strength falls by 9000 a place, from 180,000 to 144,000.
    const persons = robbers.map((name, i) => ({ roleId: 30001 + i, name, serverId: 3, fc: 180_000 - 9000 * i, defeat: i === 2, teams }));
    server.push('Minefight30475Nty', { type: Number(type), persons, refreshTime: now() + 2400 });
  }
}
const prepare = playMines;
function prepareTeam(): void {
  playMines();
  MineFightMgr.ins().resetDisplayTeamInfo(true);
}
/**
 * Repeats the first robber pushed for kind 15, so the panel and the list agree.
 */
const target = { roleId: 30001, name: '苏小小', serverId: 3, fc: 180_000, defeat: false, teams: [1, 2, 3].map((id) => ({ ...teamOf(id), reward })) };

export const samples: Record<number, Sample> = {
  [Panel.Panel_MineFightAreaUI]: { prepare, data: { mineFightType: 15 } },
  [Panel.Panel_MineFightDigPlanUI]: { prepare, data: { type: 15, mine: 0 } },
  [Panel.Panel_MineFightDigRewardUI]: { prepare, data: { type: 15 } },
  [Panel.Panel_MineFightInTeamUI]: { prepare, data: { type: 15, isDig: true } },
  [Panel.Panel_MineFightSetTeam]: { prepare: prepareTeam, data: { gameObjectType: 15, index: 0, isDig: true } },
  [Panel.Panel_MineFightRobUI]: { prepare, data: { type: 15 } },
  [Panel.Panel_MineFightRobTarget]: { prepare, data: { type: 15, data: target } },
  [Panel.Panel_MineFightBeRobLogUI]: { prepare },
  [Panel.Panel_MineFightExplainUI]: { prepare },
};
