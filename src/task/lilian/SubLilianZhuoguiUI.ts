/*
 * Shows the ghost at the player's current stage, what catching it pays, how many chances are left
 * and the extra reward for repeated catches. A redraw reads the player's state from the manager
 * and the table values from the config, then passes the level on to refreshExtra for the lower
 * part. The two buttons only send requests and change no label themselves. New numbers reach the
 * panel through the info message or the local message about a recovered chance, the two signals it
 * names for redrawing.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { MonsterCfg } from '../../battle/MonsterCfg';
import * as CommonUtil from '../../common/CommonUtil';
import { rewardStrip } from '../../common/item/rewardStrip';
import { showClaim } from '../../common/claim/showClaim';
import { getValueStr } from '../../common/uiFormat';
import { Badge } from '../../ids/badges';
import { LocalMsg_LILIAN_ZhuoguiCntRecover } from '../../ids/localMessages';
import { Item_Coin, Item_Exp } from '../../ids/moneyItems';
import { NetMsg_LILIAN_onZhuoguiInfoNty, NetMsg_LILIAN_ZhuoguiHunt, NetMsg_LILIAN_ZhuoguiReward } from '../../ids/netMessages';
import type { Button, Group, Image, Label, Scroller } from '../../platform/ui/controls';
import { showBossModel } from '../../pve/BossRow';
import { RoleMgr } from '../../role/RoleMgr';
import { isExtraRewardReady } from './lilianReady';
import { LilianZhuoguiCfg } from './LilianZhuoguiCfg';
import { LilianZhuoguiMgr } from './LilianZhuoguiMgr';

/** A ghost haunts a place; catching it uses up a chance. */
export class SubLilianZhuoguiUI extends PanelUILayer {
  readonly pskinName = 'subLilianZhuoguiUISkin';
  protected override readonly redrawsOn = [NetMsg_LILIAN_onZhuoguiInfoNty];
  protected override readonly redrawsOnLocal = [LocalMsg_LILIAN_ZhuoguiCntRecover];
  declare sceneLabel: Label;
  declare nameLabel: Label;
  declare starLabel: Label;
  declare mcGrp: Group;
  declare leftLabel: Label;
  declare timeLabel: Label;
  declare expLabel: Label;
  declare moneyLabel: Label;
  declare cntLabel: Label;
  declare rewardScroller: Scroller;
  declare drawBtn: Button;
  declare hasDrawImg: Image;
  declare huntBtn: Button;

  protected override initCommon(): void {
    this.bindTap(this.huntBtn, () => this.requestMsg(NetMsg_LILIAN_ZhuoguiHunt, undefined));
    // The claim goes out through requestOnce because the reward can be drawn a single time, while
    // a hunt may be repeated as long as chances remain.
    this.bindTap(this.drawBtn, () => this.requestOnce(NetMsg_LILIAN_ZhuoguiReward, undefined));
  }
  protected override regDots(): void {
    this.regDot(Badge.LilianZhuoguiChallenge, this.huntBtn);
  }

  protected override refresh(): void {
    const cfg = LilianZhuoguiCfg.ins();
    const ghosts = LilianZhuoguiMgr.ins();
    const stage = ghosts.getGuanqiaId();
    const lv = RoleMgr.ins().getLv();
    this.sceneLabel.text = cfg.getSceneName(stage);
    this.nameLabel.text = cfg.getMonName(stage);
    this.starLabel.text = `${ghosts.getStar()}/${cfg.getMaxStarLv()}`;
    // A stage of 0 names no ghost, so the model is not touched then; the labels are filled in
    // either case.
    if (stage) showBossModel(this.mcGrp, MonsterCfg.ins().getResKeyActivity(cfg.getMonId(stage)));
    const ratio = cfg.getRatio(ghosts.getStar());
    // The star's ratio scales the amount for the level, and the fraction is dropped before
    // formatting: 1001 at a ratio of 1.5 is 1501.5 and becomes 1501.
    this.expLabel.text = getValueStr(Math.floor(cfg.getExpByLv(lv) * ratio));
    this.moneyLabel.text = getValueStr(Math.floor(cfg.getMoneyByLv(lv) * ratio));
    this.leftLabel.text = `${ghosts.getLeftTimes()}/${ghosts.getMaxTimes()}`;
    this.huntBtn.enabled = ghosts.getLeftTimes() > 0;
    // The end time is handed over as a function, so it can be read again after the manager has
    // moved it on.
    this.countdown(this.timeLabel, () => ghosts.getUpdateTime(), CommonUtil.toCountDownTimeStr);
    this.refreshExtra(lv);
  }
  private refreshExtra(lv: number): void {
    const cfg = LilianZhuoguiCfg.ins();
    const ghosts = LilianZhuoguiMgr.ins();
    this.cntLabel.text = `${ghosts.getCurTimes()}/${cfg.getExtraTimes(lv)}`;
    const money = [
      [Item_Exp, cfg.getExtraExpByLv(lv)],
      [Item_Coin, cfg.getExtraMoneyByLv(lv)],
    ].filter(([, amount]) => amount);
    // Amounts of zero were filtered out above, so money that pays nothing takes no slot;
    // experience and coins stand before the items.
    rewardStrip(this.rewardScroller, [...money, ...cfg.getExtraReward(lv)], { irsn: 'reward_item04', gap: 8 });
    // Taken is tested first, so a reward that was drawn never shows as ready, whatever the count
    // of catches says.
    const state = ghosts.hasDrawReward() ? 'taken' : isExtraRewardReady() ? 'ready' : 'locked';
    showClaim({ draw: this.drawBtn, taken: this.hasDrawImg }, state);
  }
}
