/*
 * Keeps the jackpot and its winners as the server reports them, and makes draws for gold. The
 * message handler fills both fields. A draw runs from reqDraw through payGold to the request, and
 * its reply goes to showPrizes unless the caller asked for silence; such a caller can pass the
 * same reply to isDrawJackpotReward and showPrizes itself.
 */
import { SN } from '../../../boot/SN';
import { fillMarkup } from '../../../common/fillMarkup';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { drawOnce } from '../../base/draw/Playback';
import { listPrizes } from '../../base/draw/listPrizes';
import { Activity_FestivalFireworksCelebration, Activity_WonderfulFireworksCelebration } from '../../../ids/activities';
import { AttrType_Gold } from '../../../ids/attrTypes';
import type { Messages } from '../../../ids/messages';
import { NetMsg_FIREWORKSCELEBRATION_FireworksCelebrationDraw } from '../../../ids/netMessages';
import { Panel_TreasureGetRewardUI } from '../../../ids/panels';
import { singleState } from '../../../platform/single';
import { payGold } from '../../../shop/pay';
import { act } from '../../base/act';
import { FWActivityUtil } from '../../base/FWActivityUtil';
import type { BoardPrize, DrawWay } from './drawBoard';
import { FireworksCelebrationCfg } from './FireworksCelebrationCfg';

type Logs = Messages['ViewCelebrationLotteryLogRes']['logs'];
type Drawn = Messages['CelebrationLotteryRes'];
interface LuckyRecord {
  /** Markup. */
  desc: string;
  /** Server seconds. */
  time: number;
}

/** Fireworks that may win a share of the jackpot. */
export class FireworksCelebrationMgr {
  static ins = singleState(() => new FireworksCelebrationMgr());
  /**
   * Stays 0 until the first push after a start or a clear.
   */
  private jackpot = 0;
  private records: LuckyRecord[] = [];

  clear(): void {
    this.jackpot = 0;
    this.records = [];
  }
  getActivityId = (): number => FWActivityUtil.getActivityId(Activity_FestivalFireworksCelebration, Activity_WonderfulFireworksCelebration);
  getShowRewards = (plan: number): BoardPrize[] => FireworksCelebrationCfg.ins().getItemsByPlanId(plan, this.getActivityId());
  getJackpot = (): number => this.jackpot;
  setJackpot(jackpot: number): void {
    this.jackpot = jackpot;
  }
  /** Stores who won a share of the jackpot, the newest first. */
  setLuckyRecords(logs: Logs): void {
    // Entries not marked special are dropped. In those that stay, item is the id of a jackpot row,
    // from which the percentage is read. The text takes name, percentage and count in this order.
    // Since filter and map build new arrays, sorting does not reorder the server's logs; times
    // 100, 300, 200 end up as 300, 200, 100.
    this.records = logs
      .filter(({ special }) => special)
      .map(({ name, item, count, addTime }) => ({
        desc: fillMarkup(SN.GS('fireworkscelebration_jackpot_record'), [name, FireworksCelebrationCfg.ins().getPercent(item), count]),
        time: addTime,
      }))
      .sort((a, b) => b.time - a.time);
  }
  getLuckyRecords = (): readonly LuckyRecord[] => this.records;

  /** `silent`: whoever hears of the reply shows what it brings. */
  reqDraw({ needGold, times }: DrawWay, silent = false): void {
    const drawn = (reply: Drawn): void => {
      if (!silent) this.showPrizes(reply);
    };
    // The request sits in the callback of payGold, so it is sent only once that calls back, not as
    // soon as the button is tapped.
    payGold(needGold, () => drawOnce(NetMsg_FIREWORKSCELEBRATION_FireworksCelebrationDraw, { times }, drawn));
  }
  showPrizes({ gainTips }: Drawn): void {
    // A reply without gains opens no panel.
    if (!gainTips) return;
    const activityId = this.getActivityId();
    const gainTipsNty = RewardItemUtil.getItemListByAwardTips(gainTips);
    listPrizes(Panel_TreasureGetRewardUI, { activityId, planId: act(activityId).plan(), gainTipsNty });
  }
  /** The draw has won a share of the jackpot: only that pays gold. */
  isDrawJackpotReward = ({ gainTips }: Drawn): boolean => !!gainTips?.kvs.some(({ ck }) => ck === AttrType_Gold);
  /** No badge: fireworks always cost gold. */
  isShowDot = (): boolean => false;
}
