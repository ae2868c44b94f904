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
import { Ev_Change } from '../../platform/events';
import type { Button, CheckBox, Label, Scroller } from '../../platform/ui/controls';
import { PlayActivityRewardItem_IR } from '../../task/play/PlayActivityRewardItem_IR';
import { KuafuFisheryCfg } from './KuafuFisheryCfg';
import { KuafuFisheryMgr } from './KuafuFisheryMgr';

export const RankType_FishKing = 1;

/** The fish king, whom all fishers may fight. */
export class KuafuFisheryBossUI extends PanelUILayer {
  /** Seconds until it is challenged by itself. */
  static readonly DEF_TICK = 5;
  readonly pskinName = 'kuafuFisheryBossUISkin';
  declare bgComp?: BgComp;
  declare rewardScroller: Scroller;
  declare remainTimeLabel: Label;
  declare rankLabel: Label;
  declare challengeBtn: Button;
  declare autoChallengeCheck: CheckBox;
  private tick = KuafuFisheryBossUI.DEF_TICK;
  private hasChallenged = false;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const rewards = KuafuFisheryCfg.ins().getFishKingRankRewardByRank(1) ?? [];
    rewardStrip(this.rewardScroller, rewards, { ir: PlayActivityRewardItem_IR, irsn: 'reward_item19', gap: 16, centre: [5, 92, 10] });
    this.countdown(this.remainTimeLabel, () => KuafuFisheryMgr.ins().getCloseTime(), toCountDownTimeStr);
    this.rankLabel.underline = true;
    this.bindPanel(this.rankLabel, Panel_KuafuFisheryFishKingRankUI);
    this.bindTap(this.challengeBtn, () => this.onChallengeBtnTab());
    this.initAutoChallenge();
  }
  private initAutoChallenge(): void {
    this.autoChallengeCheck.selected = KuafuFisheryMgr.isAutoChallenge;
    this.autoChallengeCheck.label = SN.GS('zidongtiaozhan');
    this.autoChallengeCheck.on(Ev_Change, () => this.setAutoChallenge(this.autoChallengeCheck.selected));
  }
  private setAutoChallenge(on: boolean): void {
    KuafuFisheryMgr.isAutoChallenge = on;
    if (on) {
      GuajiTrigger.ins().setAutoFight(false);
      SN.DLM(LocalMsg_GUAJI_refreshAutoFight);
    } else {
      this.autoChallengeCheck.label = SN.GS('zidongtiaozhan');
      this.tick = KuafuFisheryBossUI.DEF_TICK;
    }
  }
  override update(dt: number): void {
    super.update(dt);
    if (!KuafuFisheryMgr.isAutoChallenge || this.hasChallenged) return;
    this.tick -= dt;
    if (this.tick > 0) this.autoChallengeCheck.label = Math.floor(this.tick) + SN.GS('miaohouzidongtiaozhan');
    else {
      this.hasChallenged = true;
      this.onChallengeBtnTab();
    }
  }

  private onChallengeBtnTab(): void {
    if (KuafuFisheryMgr.ins().getBossHp() <= 0) return SN.AMTK('festivalboss_already_ownered');
    this.requestMsg(NetMsg_KUAFUFISHERY_LookFishingScoreRank, { rankType: RankType_FishKing }, () => {
      BattleUtil.reqDungeonChallenge(FightType_KuafuFisheryBoss, KuafuFisheryMgr.ins().getBossId());
      this.close();
    });
  }
}
