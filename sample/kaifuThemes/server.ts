import { totalRecharge } from '../../sandbox/ledger';
import * as Act from '../../src/ids/activities';
import { AuxType_xiantong } from '../../src/ids/auxTypes';
import { handlers as claims, taken } from '../activity/server/claims';
import { runs as isRunning } from '../activity/server/calendar';
import { companionsOf } from '../aux2/server';
import { minggesOf, qualityOf } from '../mingge/server/bag';
import type { Handlers } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, rowIds } from '../../sandbox/server/tables';

export const runs = {
  opening: [
    Act.Activity_KaifuMinggeUp,
    Act.Activity_KaifuMinggeRank,
    Act.Activity_KaifuMinggeShop,
    Act.Activity_KaifuMinggeRecharge,
    Act.Activity_KaifuMinggeSevenStar,
    Act.Activity_KaifuXiantongUp,
    Act.Activity_KaifuXiantongRank,
    Act.Activity_KaifuXiantongShop,
    Act.Activity_KaifuXiantongRecharge,
    Act.Activity_KaifuXianJun,
  ],
};
export const rewards = {
  [Act.Activity_KaifuMinggeUp]: 'kaifu_mingge_upgrade',
  [Act.Activity_KaifuMinggeRecharge]: 'kaifu_mingge_recharge',
  [Act.Activity_KaifuMinggeSevenStar]: 'kaifu_mingge_qixinglianzhu',
  [Act.Activity_KaifuXiantongUp]: 'kaifu_xiantong_upgrade',
  [Act.Activity_KaifuXiantongRecharge]: 'kaifu_xiantong_recharge',
  [Act.Activity_KaifuXianJun]: 'kaifu_xiantong_xingjundianhuan',
};

/** Kinds of xianjun tasks that the sample game has. */
const Task_Level = 1;
const Task_Recharge = 3;
const done = perRole(() => ({ hunts: 0 }));

/** How far the player is with mingge; whoever changes these calls it. */
export function tellMingges(player: Player, hunts = 0): void {
  done(player).hunts += hunts;
  if (!isRunning(player, Act.Activity_KaifuMinggeUp)) return;
  const all = minggesOf(player);
  const levels = [...new Set(all.map(({ lv }) => lv))].toSorted((a, b) => a - b);
  /** Rows name a quality, and how many of it or finer ones are needed. */
  const reached = (table: string, name: string): number[] =>
    rowIds(table).filter((id) => {
      const [quality = 0, count = 0] = column<number[]>(table, id, name);
      return all.filter((one) => qualityOf(one) >= quality).length >= count;
    });
  player.push('MinggeRankGiftNty', {
    minggeGotGift: taken(player, Act.Activity_KaifuMinggeUp),
    minggeRecharge: taken(player, Act.Activity_KaifuMinggeRecharge),
    minggeGift: reached('kaifu_mingge_upgrade', 'cond'),
    safetProductIds: reached('kaifu_mingge_shop', 'cond_cnt'),
    huntCount: done(player).hunts,
    totalLv: all.reduce((sum, { lv }) => sum + lv, 0),
    qualityNum: [1, 2, 3, 4, 5].map((ck) => ({ ck, cv: all.filter((one) => qualityOf(one) === ck).length })),
    equipNum: levels.map((cv) => ({ ck: all.filter(({ lv }) => lv >= cv).length, cv })),
    qixinglianzhu: taken(player, Act.Activity_KaifuMinggeSevenStar),
  });
  player.push('KaifuMinggeRechargeNty', { rmb: totalRecharge(player) });
}
export function tellXiantongs(player: Player): void {
  if (!isRunning(player, Act.Activity_KaifuXiantongUp)) return;
  const cv = companionsOf(player, AuxType_xiantong).reduce((sum, { lv = 1 }) => sum + lv, 0);
  player.push('XiantongActivityGiftNty', {
    xiantongGift: taken(player, Act.Activity_KaifuXiantongUp),
    xiantongRecharge: taken(player, Act.Activity_KaifuXiantongRecharge),
  });
  player.push('KaifuXiantongRechargeNty', { rmb: totalRecharge(player) });
  player.push('XingjundianhuanTaskNty', {
    taskData: [
      { ck: Task_Level, cv },
      { ck: Task_Recharge, cv: totalRecharge(player) },
    ],
    giftIds: taken(player, Act.Activity_KaifuXianJun),
  });
}
export function entered(player: Player): void {
  tellMingges(player);
  tellXiantongs(player);
}
export const paid = entered;

export const handlers: Handlers = {
  MinggeRankGetReq: (request, player) => {
    const claimed = claims.KaifuActivityGetReq!(request, player);
    tellMingges(player); // before the answer
    return claimed;
  },
  XiantongActivityGetReq: (request, player) => {
    const claimed = claims.KaifuActivityGetReq!(request, player);
    tellXiantongs(player);
    return claimed;
  },
};
