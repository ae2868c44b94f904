/*
 * Lets a player fight the fish king by hand or by a clock that challenges on its own. Button and
 * clock share onChallengeBtnTab, so both stop at a dead boss and both ask for the ranking before
 * the fight. The automatic mode lives in a static flag of KuafuFisheryMgr and thus outlasts the
 * panel, while the clock belongs to the panel and advances only through its update.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { BattleUtil } from '../../battle/BattleUtil';
import { GuajiTrigger } from '../../battle/GuajiTrigger';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { rewardStrip } from '../../common/item/rewardStrip';
import { toCountDownTimeStr } from '../../common/timeTexts';
import { FightType_KuafuFisheryBoss } from '../../ids/fightTypes';
import { LocalMsg_GUAJI_refreshAutoFight } from '../../ids/localMessages';
import { NetMsg_KUAFUFISHERY_LookFishingScoreRank } from '../../ids/netMessages';
import { Panel_KuafuFisheryFishKingRankUI } from '../../ids/panels';
import type { Button, CheckBox, Label, Scroller } from '../../platform/ui/controls';
import { PlayActivityRewardItem_IR } from '../../task/play/PlayActivityRewardItem_IR';
import { ChallengeClock } from '../ChallengeClock';
import { KuafuFisheryCfg } from './KuafuFisheryCfg';
import { KuafuFisheryMgr } from './KuafuFisheryMgr';

export const RankType_FishKing = 1;

/** The fish king, whom all fishers may fight. */
export class KuafuFisheryBossUI extends PanelUILayer {
  readonly pskinName = 'kuafuFisheryBossUISkin';
  declare bgComp?: BgComp;
  declare rewardScroller: Scroller;
  declare remainTimeLabel: Label;
  declare rankLabel: Label;
  declare challengeBtn: Button;
  declare autoChallengeCheck: CheckBox;
  /**
   * Set in initCommon, so update must not run before that.
   */
  private clock!: ChallengeClock;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // The strip shows what first place wins; without such a row it stays empty.
    const rewards = KuafuFisheryCfg.ins().getFishKingRankRewardByRank(1) ?? [];
    rewardStrip(this.rewardScroller, rewards, { ir: PlayActivityRewardItem_IR, irsn: 'reward_item19', gap: 16, centre: [5, 92, 10] });
    this.countdown(this.remainTimeLabel, () => KuafuFisheryMgr.ins().getCloseTime(), toCountDownTimeStr);
    this.rankLabel.underline = true;
    this.bindPanel(this.rankLabel, Panel_KuafuFisheryFishKingRankUI);
    this.bindTap(this.challengeBtn, () => this.onChallengeBtnTab());
    // Switching goes through setAutoChallenge and not straight to the flag, because turning it on
    // must also stop the idle fights.
    const mode = { isOn: () => KuafuFisheryMgr.isAutoChallenge, set: (on: boolean) => this.setAutoChallenge(on) };
    this.clock = new ChallengeClock(this.autoChallengeCheck, { mode, challenge: () => this.onChallengeBtnTab() });
  }
  /** It takes the place of the idle fights. */
  private setAutoChallenge(on: boolean): void {
    KuafuFisheryMgr.isAutoChallenge = on;
    if (!on) return;
    // Idle fights are stopped before the message goes out, so its listeners find the new state.
    // Turning the mode off returns early and does not start them again.
    GuajiTrigger.ins().setAutoFight(false);
    SN.DLM(LocalMsg_GUAJI_refreshAutoFight);
  }
  override update(dt: number): void {
    super.update(dt);
    this.clock.update(dt);
  }

  private onChallengeBtnTab(): void {
    if (KuafuFisheryMgr.ins().getBossHp() <= 0) return SN.AMTK('festivalboss_already_ownered');
    // The fight is requested in the callback, after the ranking has been answered, and the panel
    // closes only then. If no answer comes, it stays open.
    this.requestMsg(NetMsg_KUAFUFISHERY_LookFishingScoreRank, { rankType: RankType_FishKing }, () => {
      BattleUtil.reqDungeonChallenge(FightType_KuafuFisheryBoss, KuafuFisheryMgr.ins().getBossId());
      this.close();
    });
  }
}
