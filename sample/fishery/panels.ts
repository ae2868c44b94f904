/*
 * Fills the client with an invented fishing ground for the seven fishery panels. playFishery
 * pushes the bag, the event, the king, the ranking and the log as server notices, then gives the
 * manager the looked-at role's data and the room counts directly. All panels share this one
 * preparation.
 */
import { BagType_Main } from '../../src/common/item/itemTypes';
import * as Panel from '../../src/ids/panels';
import { KuafuFisheryMgr } from '../../src/pve/fishery/KuafuFisheryMgr';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { inSeconds, ranks } from '../../testing/specialMaps';
import { playRole } from '../role/panels';

const silver = 17800;
const koi = 17801;
const jade = 17802;
const gold = 17803;

export function playFishery(): void {
  playRole();
  // Two silver and one koi, from 2 - i.
  const fish = [silver, koi].map((itemId, i) => ({ id: itemId, itemId, count: 2 - i }));
  for (const one of fish) server.push('BagItemChangeNty', { ...one, bagType: BagType_Main });
  server.push('FishingInfoNty', { isOpen: true, closeTime: inSeconds(1500) });
  server.push('FishKingInfoNty', { bossId: 1, hp: 400 });
  server.push('LookFishingScoreRankNty', { ranks, selfRank: 12, selfScore: 640 });
  // The index serves three ends: it picks the name from ranks, sets the log's type 0, 1 or 2, and
  // dates it 0, 60 or 120 seconds back.
  const logs = [silver, koi, gold].map((itemId, type) => ({
    type,
    name: ranks[type].name,
    itemId,
    roleId: ranks[type].roleId,
    tick: inSeconds(-60 * type),
  }));
  server.push('FishingLogNty', { logs });
  KuafuFisheryMgr.ins().initRoleFc(1_250_000);
  KuafuFisheryMgr.ins().initRoleFishList([silver, koi, jade, gold, koi]);
  // Nine layers, from 40 fishers in the first down to 40 - 32 = 8 in the ninth.
  KuafuFisheryMgr.ins().initMapLayerInfo(Array.from({ length: 9 }, (_, i) => ({ layer: i + 1, curCount: 40 - 4 * i })));
}

const prepare = playFishery;
export const samples: Record<number, Sample> = {
  [Panel.Panel_KuafuFisheryBossUI]: { prepare },
  [Panel.Panel_KuafuFisheryLook]: { prepare, data: { roleId: ranks[1].roleId, nameStr: ranks[1].name } },
  [Panel.Panel_KuafuFisheryScoreRank]: { prepare },
  [Panel.Panel_KuafuFisheryRecordUI]: { prepare },
  [Panel.Panel_KuafuFisheryChangeRoomUI]: { prepare },
  [Panel.Panel_KuafuFisheryFishKingRankUI]: { prepare },
  [Panel.Panel_KuafuFisheryCreelUI]: { prepare },
};
