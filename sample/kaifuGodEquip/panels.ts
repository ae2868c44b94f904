/*
 * Prepares the sample panels of the god equipment race by running its activities and pushing
 * invented server notices. The four panels share one preparation, play, so they show the same
 * ranking and the same lottery state.
 */
import * as Act from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { RankType_GodEquip } from '../../src/ids/rankTypes';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { tellEggHunt } from '../egg/panels';
import { playGodEquip } from '../godEquip/panels';

const names = ['陆长庚', '柳如是', '云中鹤', '花想容'];
function play(): void {
  playGodEquip();
  runActivities(
    Act.Activity_KaifuGodEquipRank,
    Act.Activity_KaifuGodEquipDiscount_1111,
    Act.Activity_KaifuGodEquipLuxuryGift,
    Act.Activity_KaifuGodEquipShop,
    Act.Activity_KaifuGodEquipFeedBack,
    Act.Activity_KaifuCDLR_1152,
    Act.Activity_KaifuCDLR_1154,
    Act.Activity_KaifuCDLRRecharge,
  );
  tellEggHunt();
  // The scores fall by 9000 a place: 184600, 175600, 166600 and 157600 for ranks 1 to 4.
  const rankMetaDatas = names.map((name, i) => ({ rank: i + 1, name, param1: 184_600 - 9000 * i }));
  server.push('RankDatasNty', { rankDatas: { rankType: RankType_GodEquip, userInfo1st: { id: 903, name: names[0], career: 3 }, rankMetaDatas } });
  // laveCnt is what remains after the prizes already won, so 2 beside the one won row 3 stands for
  // three earned draws.
  server.push('KaifuGodRankLotteryNty', { maxCnt: 12, laveCnt: 2, getCfgId: [3] });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_GodEquipRankUI]: { prepare: play },
  [Panel.Panel_DetailDescUI]: { prepare: play },
  [Panel.Panel_GodEquipDiscountUI]: { prepare: play },
  [Panel.Panel_GodEquipFeedBackUI]: { prepare: play },
};
