import { totalRecharge } from '../../sandbox/ledger';
import * as Act from '../../src/ids/activities';
import * as Aux from '../../src/ids/auxTypes';
import { handlers as claims, taken } from '../activity/server/claims';
import { runs as isRunning } from '../activity/server/calendar';
import { companionsOf } from '../aux2/server';
import { flyLvOf } from '../fly/server';
import type { Handlers } from '../../sandbox/server/handlers';
import { type Player } from '../../sandbox/server/Player';
import { number } from '../../sandbox/server/tables';

/** Kinds of targets that the server counts itself. */
const Task_Level = 2;
const Task_Recharge = 3;
/** Kinds of targets that tell a list: a quality, and the levels that companions of it have. */
const DETAILED = [1, 6, 7, 11];
/** Bosses that a new role has beaten in the forbidden land. */
const HUNTED = 1;

type Levels = { ck: number; cv: number }[];
const levelsOf =
  (auxType: number, table: string) =>
  (player: Player): Levels =>
    companionsOf(player, auxType).map(({ typeId, lv = 1 }) => ({ ck: number(table, typeId, 'quality'), cv: lv }));
interface Family {
  up: number;
  limit: number;
  recharge: number;
  levels: (player: Player) => Levels;
}
const families: readonly Family[] = [
  {
    up: Act.Activity_KaifuChangeProUp,
    limit: Act.Activity_KaifuChangeProLimit,
    recharge: Act.Activity_KaifuChangeProRecharge,
    levels: levelsOf(Aux.AuxType_faxiang, 'faxiang'),
  },
  {
    up: Act.Activity_KaifuXingjunUp,
    limit: Act.Activity_KaifuXingjunLimit,
    recharge: Act.Activity_KaifuXingjunRecharge,
    levels: levelsOf(Aux.AuxType_xingjun, 'xingjun'),
  },
  {
    up: Act.Activity_KaifuFlyUp,
    limit: Act.Activity_KaifuFlyLimit,
    recharge: Act.Activity_KaifuFlyRecharge,
    levels: (player) => [{ ck: 1, cv: flyLvOf(player) }],
  },
  {
    up: Act.Activity_KaifuTianxianUp,
    limit: Act.Activity_KaifuTianxianLimit,
    recharge: Act.Activity_KaifuTianxianRecharge,
    levels: levelsOf(Aux.AuxType_tianxian, 'tianxian'),
  },
];

export const runs = {
  opening: [
    Act.Activity_KaifuUpRankMount,
    ...families.flatMap(({ up, limit, recharge }) => [up, limit, recharge]),
    Act.Activity_KaifuChangeProRank,
    Act.Activity_KaifuChangeProShop,
    Act.Activity_KaifuJindiHunt,
    Act.Activity_KaifuXunbaoHunt,
    Act.Activity_KaifuFaxiangRank,
    Act.Activity_KaifuXingjunRank,
    Act.Activity_KaifuXingjunShop,
    Act.Activity_KaifuFlyRank,
    Act.Activity_KaifuFlyShop,
    Act.Activity_KaifuTianxianRank,
    Act.Activity_KaifuTianxianShop,
    Act.Activity_KaifuShenqiUp,
    Act.Activity_KaifuShenqiRank,
    Act.Activity_KaifuShenqiShop,
    Act.Activity_KaifuShenqiRecharge,
  ],
};
export const rewards = {
  [Act.Activity_KaifuChangeProUp]: 'zhuanzhi_upgrade',
  [Act.Activity_KaifuChangeProLimit]: 'zhuanzhi_xianshi_mubiao',
  [Act.Activity_KaifuChangeProRecharge]: 'zhuanzhi_recharge',
  [Act.Activity_KaifuJindiHunt]: 'zhuanzhi_jindi_lieren',
  [Act.Activity_KaifuXingjunUp]: 'xingjun_paihang_upgrade',
  [Act.Activity_KaifuXingjunLimit]: 'xingjun_xianshi_mubiao',
  [Act.Activity_KaifuXingjunRecharge]: 'xingjun_recharge',
  [Act.Activity_KaifuFlyUp]: 'feisheng_paihang_upgrade',
  [Act.Activity_KaifuFlyLimit]: 'feisheng_xianshi_mubiao',
  [Act.Activity_KaifuFlyRecharge]: 'feisheng_recharge',
  [Act.Activity_KaifuTianxianUp]: 'tianxian_paihang_upgrade',
  [Act.Activity_KaifuTianxianLimit]: 'tianxian_xianshi_mubiao',
  [Act.Activity_KaifuTianxianRecharge]: 'tianxian_recharge',
  [Act.Activity_KaifuShenqiUp]: 'kaifu_shenqi_upgrade',
  [Act.Activity_KaifuShenqiRecharge]: 'kaifu_shenqi_recharge',
};

function tellFamily(player: Player, { up, limit, recharge, levels }: Family): void {
  const hadData = levels(player);
  const rmb = totalRecharge(player);
  const cv = hadData.reduce((sum, one) => sum + one.cv, 0);
  const got = (activityId: number): number[] => taken(player, activityId);
  player.push('RankActivityUpgradeNty', { activityId: up, upgradeData: [{ ck: 1, cv }], gotGiftIds: got(up) });
  player.push('RankActivityTaskNty', {
    activityId: limit,
    taskData: [
      { ck: Task_Level, cv },
      { ck: Task_Recharge, cv: rmb },
    ],
    complexTaskData: DETAILED.map((taskId) => ({ taskId, hadData })),
    gotGiftIds: got(limit),
  });
  player.push('RankActivityRechargeNty', { activityId: recharge, rmb, rechargeGifts: got(recharge) });
}
/** How far the player is in the races of the server's opening; whoever raises what they count calls this. */
export function tellRaces(player: Player): void {
  if (!isRunning(player, Act.Activity_KaifuXingjunUp)) return;
  for (const family of families) tellFamily(player, family);
  const hunt = Act.Activity_KaifuJindiHunt;
  player.push('RankActivityTaskNty', { activityId: hunt, taskData: [{ ck: 1, cv: HUNTED }], gotGiftIds: taken(player, hunt) });
  player.push('KaifuShenqiRechargeNty', { rmb: totalRecharge(player) });
}
export const entered = tellRaces;
export const paid = tellRaces;

export const handlers: Handlers = {
  RankActivityGetReq: (request, player) => {
    claims.KaifuActivityGetReq!(request, player);
    tellRaces(player); // before the answer
  },
};
