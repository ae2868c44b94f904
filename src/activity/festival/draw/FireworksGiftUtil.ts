/*
 * Answers what the fireworks screens ask about the current activity: whether it is open, its id
 * and plan, its end, and the two hint texts. The handle is fetched again at each call, so nothing
 * here has to be reset.
 */
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { Activity_BgFireworksGift, Activity_KaifuFireworksGift } from '../../../ids/activities';
import { act, type ActivityHandle } from '../../base/act';
import { FireworksGiftCfg } from './FireworksGiftCfg';
import { FireworksGiftMgr } from './FireworksGiftMgr';

/** The activity of a new server's opening, or the one that can be planned for any server. */
export const fireworks = (): ActivityHandle => act(Activity_KaifuFireworksGift, Activity_BgFireworksGift, Activity_KaifuFireworksGift);

export class FireworksGiftUtil {
  static checkFireworksOpen = (): boolean => fireworks().isOpen();
  /**
   * A plan of 0 counts as plan 1, so callers get a plan that they can look up.
   */
  static getActPlanId = (): [activityId: number, plan: number] => [fireworks().id, fireworks().plan() || 1];
  static getEndTime = (): number => fireworks().endTime();
  /** What the next firework still takes. */
  static getFireNumTipStr(plan: number): string {
    // With nothing more needed, that is 0 or less, the text turns to the limit one instead of
    // naming an amount.
    const need = FireworksGiftCfg.ins().getNeedGold(plan, FireworksGiftMgr.ins().getGold());
    return need > 0 ? StrUtil.ins().getParamStr('fireworksgift_needgold', need) : SN.GS('fireworksgift_limitnum');
  }
  static getTipStrIntro = (): string => StrUtil.ins().getParamStr('fireworksgift_consumenum', FireworksGiftCfg.ins().getPerGold() ?? '');
}
