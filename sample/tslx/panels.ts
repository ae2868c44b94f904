/*
 * Prepares the tower panels with made-up messages. `playTower` pushes the line-up, the rival's
 * image, the buff offers and the player's progress, with the stage as its one parameter. `at`
 * wraps it for the table of samples, and some panels also get the data they are opened with.
 */
import { AuxType_tianxian } from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playTianxian } from '../tianxian/panels';

/**
 * Life is given against a limit of 1000, so 600 is a bar at 60% and 0 is a dead unit.
 */
const unit = (type: number, id: number, hp = 800) => ({ type, id, lv: 3, hp, hpLmt: 1000 });
/** In the middle of the tower: two of the line-up are hurt, one is dead. */
export function playTower(curGuanqia = 3): void {
  playTianxian();
  server.push('Aux2InstanceInfoNty', { auxType: AuxType_tianxian, info: { typeId: 3, lv: 1 } });
  server.push('TslxTeamInfoNty', { teamInfos: [unit(0, 0, 600), unit(13, 0), unit(4, 1, 0), unit(4, 2)], hpLmt: 1000 });
  const units = [unit(0, 0), unit(13, 0), unit(2, 1)];
  server.push('TslxImageInfoNty', { imageInfo: { career: 2, name: '凌云子', fc: 12000, lv: 31, hpLmt: 1000, skins: [{ ck: 17, cv: 1 }], units } });
  // Offers exist for stages 4 and 9 only; the buff panel is therefore shown at stage 4.
  server.push('TslxBuffNty', { offers: [4, 9].map((guanqiaId) => ({ guanqiaId, buffIds: [17401, 17405, 17412] })) });
  server.push('TslxUserInfoNty', {
    curGuanqia,
    cleanUpGuanqia: 9,
    maxGuanqia: Math.max(curGuanqia - 1, 0),
    lastMaxGuanqia: 1,
    canReset: true,
    resetCount: 1,
    maxStar: 21,
    curMaxStar: 9,
    curStar: 4,
    buffs: [17402, 17405, 17410],
    viewed: true,
  });
}
/**
 * Shared by the sweep and recovery rewards. The entry in `extraKvs` has the key and amount that
 * the tower's server sends for a recovery fight.
 */
const gainTipsNty = {
  kvs: [
    { ck: 62, cv: 3200 },
    { ck: 66, cv: 120 },
    { ck: 61, cv: 900 },
  ],
  itemlist: [
    { itemId: 3101, count: 4 },
    { itemId: 1001, count: 10 },
  ],
  equiplist: [],
  auxEquiplist: [],
  godEquiplist: [],
  extraKvs: [{ ck: 4, cv: 30 }],
};
/**
 * The pushes wait until `prepare` is called, so building the table below sends nothing.
 */
const at = (stage: number): Sample => ({ prepare: () => playTower(stage) });
export const samples: Record<number, Sample> = {
  [Panel.Panel_TSLXMonsterUI]: at(3),
  [Panel.Panel_TSLXBox]: at(2),
  [Panel.Panel_TSLXBuffUI]: at(4),
  [Panel.Panel_TSLXPlayer]: at(5),
  [Panel.Panel_TSLXRecoveryUI]: at(6),
  [Panel.Panel_TSLXTeamUI]: at(3),
  [Panel.Panel_TSLXPrepare]: { ...at(3), data: { gameObjectType: 4 } },
  [Panel.Panel_TSLXSweepSettingUI]: at(3),
  [Panel.Panel_TSLXSweepReward]: { ...at(3), data: { fightType: 0, gainTipsNty } },
  [Panel.Panel_TSLXRecoveryWinUI]: { ...at(7), data: { fightType: 37, param1: 6, gainTipsNty } },
  [Panel.Panel_TSLXShopUI]: at(3),
};
