/*
 * Gives sample data to the panels of the hunt. Those that show its running state share prepare,
 * which pushes the hunt, the buffs and a chest's prize; others get what they need as panel data.
 * The rank panel differs, as its list is pushed through Clock in the next frame and not during
 * prepare itself.
 */
import * as Panel from '../../src/ids/panels';
import { HJXBNpcConfirmUI } from '../../src/pvp/crossserver/hjxb/HJXBNpcConfirmUI';
import { HJXBMgr } from '../../src/pvp/crossserver/hjxb/HJXBMgr';
import { RoleMgr } from '../../src/role/RoleMgr';
import type { Sample } from '../../testing/samples';
import { Clock } from '../../src/platform/Clock';
import { server } from '../../testing/server';
import { inSeconds, ranks } from '../../testing/specialMaps';
import { playRole } from '../role/panels';

/**
 * Pairs each item id with a count of 5 in the ck and cv form of the reward lists.
 */
const rewards = (...itemIds: number[]): { ck: number; cv: number }[] => itemIds.map((ck) => ({ ck, cv: 5 }));
/**
 * Serves both as the prize of the lottery message and as the data of the panel that shows what was
 * won.
 */
const prizes = [{ itemId: 1003, count: 10 }];
function prepare(): void {
  playRole();
  // The layer is set on the manager directly, since none of the messages below carries it.
  HJXBMgr.ins().setCurLayer(1);
  server.push('KFHuanjingInfoNty', { isOpen: true, maps: [1114] });
  server.push('KFBagInfoNty', { buffInfo: [21, 22].map((ck) => ({ ck, cv: inSeconds(45) })) });
  server.push('KFLotteryStartNty', { itemList: prizes });
}
/** The role stands in the middle of the map. */
const mapLayer = { getPlayer: () => ({ x: 1024, y: 768, id: RoleMgr.ins().getRoleId() }) };

export const samples: Record<number, Sample> = {
  [Panel.Panel_HJXBBuffDetailedUI]: { prepare },
  [Panel.Panel_HJXBGetRewardUI]: { data: { gainTipsNty: prizes }, prepare },
  [Panel.Panel_HJXBMiniMapUI]: { data: { mapLayer }, prepare },
  [Panel.Panel_HJXBNpcConfirmUI]: { data: HJXBNpcConfirmUI.toConfirmData(1, null, () => {}) },
  [Panel.Panel_HJXBRank]: { prepare: () => Clock.ins().nextFrame(() => server.push('KFHuanjingRanNty', { ranks, myRank: 12, myHurt: 640 })) },
  [Panel.Panel_HJXBRewardUI]: {
    data: { huanjing_end_nty: { rank: 12, score: 640, scoreRewards: rewards(1001, 1002), campRewards: rewards(1001, 1002, 1003, 1004, 1005, 1008) } },
  },
  [Panel.Panel_HJXBRewardViewUI]: {},
  [Panel.Panel_HJXBTreasureUI]: { data: { boxId: 1018 }, prepare },
};
