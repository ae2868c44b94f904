/*
 * Presents the boss event on its tab: time, model, and the rewards of the first place for guild
 * and role. These are set once when the page is built. Whether the way in is offered is checked
 * again each second, because the event can begin or end while the page is open.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { MonsterCfg } from '../../battle/MonsterCfg';
import { rewardStrip } from '../../common/item/rewardStrip';
import { Activity_KuafuBoss } from '../../ids/activities';
import { Panel_KuafuBossRankRewardUI } from '../../ids/panels';
import { PlayActState_Running } from '../../ids/playActStates';
import type { Button, Group, Label, Scroller } from '../../platform/ui/controls';
import { PlayActivityCfg } from '../../task/play/PlayActivityCfg';
import { PlayActivityUtil } from '../../task/play/PlayActivityUtil';
import { showBossModel } from '../BossRow';
import { KuafuBossCfg } from './KuafuBossCfg';
import { KuafuBossMgr } from './KuafuBossMgr';

/**
 * Shared by both reward strips, which differ in their centring.
 */
const CELLS = { irsn: 'reward_item22', gap: 5 };

/** When the boss of all servers comes, what it brings, and the way there. */
export class SubKuafuBossUI extends PanelUILayer {
  readonly pskinName = 'subKuafuBossUISkin';
  declare timeLabel: Label;
  declare mcGrp: Group;
  declare guildRewardScroller: Scroller;
  declare personalRewardScroller: Scroller;
  declare rankBtn: Button;
  declare goBtn: Button;
  /** In place of the button while the event does not run. */
  declare notOpenLabel: Label;

  protected override initCommon(): void {
    const cfg = KuafuBossCfg.ins();
    this.timeLabel.text = PlayActivityCfg.ins().getTimeStr(Activity_KuafuBoss);
    rewardStrip(this.guildRewardScroller, cfg.getGuildRankRewardById(1), { ...CELLS, centre: [4, 66, 5] });
    rewardStrip(this.personalRewardScroller, cfg.getPersonalRankRewardById(1), { ...CELLS, centre: [5, 66, 5] });
    // The level last known to the manager picks the monster, whose key gives the model. It is read
    // here once and does not follow later changes of the level.
    showBossModel(this.mcGrp, MonsterCfg.ins().getResKeyActivity(cfg.getGuanqiaMonsterId(KuafuBossMgr.ins().getBossLv())));
    this.bindPanel(this.rankBtn, Panel_KuafuBossRankRewardUI);
    this.bindTap(this.goBtn, () => PlayActivityUtil.enter(Activity_KuafuBoss));
  }
  /**
   * Exactly one of button and label is visible, so both are set from the same answer.
   */
  protected override refresh(): void {
    const runs = PlayActivityUtil.getActivityState(Activity_KuafuBoss) === PlayActState_Running;
    this.goBtn.visible = runs;
    this.notOpenLabel.visible = !runs;
  }
  /**
   * No message is awaited for start or end; the activity state is simply asked again.
   */
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.refresh();
  }
}
