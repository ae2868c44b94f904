import { NetTimer } from '../../../app/NetTimer';
import { requestOnce } from '../../../boot/NetMsgHdlr';
import { SN } from '../../../boot/SN';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { BagMgr } from '../../../common/item/BagMgr';
import { askWhile, type Question } from '../../../common/tip/confirm';
import { DAY, HOUR } from '../../../common/timeUnits';
import { fontTag } from '../../../common/uiRichText';
import { Activity_PlayFishing } from '../../../ids/activities';
import { NetMsg_FISHACTIVITY_BuyFishingActivityCount } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import { hasGold, payGold, sellWhile } from '../../../shop/pay';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { PlayActivityCfg } from '../../../task/play/PlayActivityCfg';
import { Area_Blue, FishCfg } from './FishCfg';
import { FishMgr } from './FishMgr';

interface Rod {
  img: string;
  img2: string;
  /** The qualities of the fish that the rod catches. */
  qualities: readonly [lower: number, higher: number];
  titles: readonly [rod: string, lower: string, higher: string];
}
// oxfmt-ignore
const rods: readonly Rod[] = [
  { img: '275yugan1_chuji', img2: '275yugan1_chuji1', qualities: [1, 2], titles: ['275yugan_chuji', '275pinzhiyu_lv', '275pinzhiyu_lan'] },
  { img: '275yugan1_zhongji', img2: '275yugan1_zhongji1', qualities: [2, 3], titles: ['275yugan_zhongji', '275pinzhiyu_lan', '275pinzhiyu_zi'] },
  { img: '275yugan1_gaoj', img2: '275yugan1_gaoji1', qualities: [3, 4], titles: ['275yugan_gaoji', '275pinzhiyu_zi', '275pinzhiyu_cheng'] },
];
const rodOf = (type: number): Rod => rods[type - 1] ?? rods[0]!;
const rodPath = (name: string): string => `resource/image/diaoyu/${name}.png`;
const colors = [0x06ff00, 0x26bfff, 0xf332ff, 0xff8400, 0xf91616];
const names = ['fish_qua_lv', 'fish_qua_lan', 'fish_qua_zi', 'fish_qua_cheng', 'fish_qua_hong'];
const global = (key: string): number => GlobalUtil.ins().getValue(`fishing_activity_${key}`);
/** The price of one more fishing, in gold. */
const buyCost = (): number | undefined => global('buy_cost') || undefined;

/** Rods and qualities count from 1. */
export class FishUtil {
  static getRodImg = (type: number): string => rodPath(rodOf(type).img);
  static getRodImg2 = (type: number): string => rodPath(rodOf(type).img2);
  static getRodName = (type: number): string => SN.GS(`rod_type_name_${type}`);
  static getTitleImgs = (type: number): Rod['titles'] => rodOf(type).titles;
  static getQuality = (type: number): Rod['qualities'] => rodOf(type).qualities;
  static getTextColor = (quality: number): number => colors[quality - 1] ?? colors[0]!;
  static getBaitFishName = (quality: number): string => SN.GS(names[quality - 1] ?? '');
  static getAreaFlow = (area: number): string =>
    area === Area_Blue ? fontTag('26bfff', SN.GS('fish_blue_area')) : fontTag('0B9C00', SN.GS('fish_green_area'));

  static checkInActivityTime(showTip = true): boolean {
    const isToday = PlayActivityCfg.ins().getWeek(Activity_PlayFishing).includes(NetTimer.ins().getServerTime_Day());
    if (!isToday && showTip) SN.AMTK('fish_act_was_end');
    return isToday;
  }
  /** The ranking closes on the last day of the week. */
  static getRankEndTime(): number {
    const days = 7 - NetTimer.ins().getServerTime_Day();
    return NetTimer.ins().getTotayZeroPointServerTime() + days * DAY + global('end_hour') * HOUR;
  }
  static canBuyCount = (): boolean => hasGold(buyCost()) && FishMgr.ins().getBuyCount() < global('buy_count');
  static buyCountText = (): string => SN.GS('fish_fr_buy_count').replace('PARAM1', String(buyCost() ?? ''));
  /** Sells one more fishing. */
  static buyCount(asker?: SceneNode): void {
    sellWhile(asker, () => {
      const price = buyCost();
      if (!hasGold(price)) return VipUtil.openGoldNotEnougthTip();
      if (FishMgr.ins().getBuyCount() >= global('buy_count')) return SN.AMTK('fish_buy_count_max');
      return { ask: FishUtil.buyCountText(), price, send: () => requestOnce(NetMsg_FISHACTIVITY_BuyFishingActivityCount, undefined) };
    });
  }

  /** The player has the ticket that the rod takes; only the better rods take one. */
  static hasTickets(type: number): boolean {
    const need = FishCfg.ins().getTicketCost(type);
    return need > 0 && BagMgr.ins().getItemCountByItemId(global('ticket_id')) >= need;
  }
  /** How a cast names its rod to the server. */
  static toCast = (type: number, useGold: boolean): { isBuy: boolean; type: number; useGold: boolean } => ({ isBuy: type > 1, type, useGold });
  /** The first rod is free; tickets go before gold, and the player is asked before gold goes. */
  static payRod(asker: SceneNode, type: number, send: (useGold: boolean) => void): void {
    if (type === 1 || FishUtil.hasTickets(type)) return send(false);
    const pay = (): void => payGold(FishCfg.ins().getCost(type) || undefined, () => send(true));
    if (FishMgr.ins().isNotShow()) pay();
    else askWhile(asker, () => (FishUtil.hasTickets(type) ? undefined : FishUtil.rodQuestion(type, pay)));
  }
  static rodQuestion(type: number, confirmFunc: () => void): Question {
    const msg = SN.GS('fish_rod_gold').replace('PARAM1', String(FishCfg.ins().getCost(type)));
    return { msg, confirmFunc, noTipFunc: (ticked) => FishMgr.ins().setNotShow(ticked) };
  }
  /** How likely the better quality is, in percent; `hit` from 0 to 1 tells how well the rod was pulled. */
  static toRate(type: number, area: number, hit: number): number {
    return Math.round(100 * hit * FishCfg.ins().getBetterShare(type, area, rodOf(type).qualities[1]));
  }
}
