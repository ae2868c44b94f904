/*
 * Shows the activity's timetable, rewards and last champions, and leads into it. What depends on
 * the configuration is written once at set-up; what depends on TTBZMgr is repainted by refresh,
 * for which redrawsOn names the messages. The tab keeps no state of its own.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { Activity_KuafuTTBZ } from '../../../ids/activities';
import { NetMsg_TTBZ_TiantingInfoNty, NetMsg_TTBZ_TiantingStateNty } from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Image, Label, Scroller } from '../../../platform/ui/controls';
import { ActivityHallUtil } from '../../../task/play/ActivityHallUtil';
import { PlayActivityCfg } from '../../../task/play/PlayActivityCfg';
import { PlayActivityUtil } from '../../../task/play/PlayActivityUtil';
import type { ChampionsCell } from './ChampionsCell';
import { TTBZMgr } from './TTBZMgr';
import { TTBZUtil } from './TTBZUtil';

/** The fight for the heavenly court, in the arena hall: its last champions, when it runs, and the way in. */
export class SubTTBZUI extends PanelUILayer {
  readonly pskinName = 'subTTBZUISkin';
  protected override readonly redrawsOn = [NetMsg_TTBZ_TiantingInfoNty, NetMsg_TTBZ_TiantingStateNty];
  declare descBtn: Button;
  declare championsComp: ChampionsCell;
  /** Shown in place of champions. */
  declare vacantImg: Image;
  declare weekLabel: Label;
  declare timeLabel: Label;
  declare stateLabel: Label;
  declare enterCntLabel: Label;
  declare rewardScroller: Scroller;
  declare rankBtn: Button;
  declare recordBtn: Button;
  declare progressBtn: Button;
  declare enterBtn: Button;
  protected override readonly descKey = 'ttbz_desc';

  protected override initCommon(): void {
    this.bindPanel(this.rankBtn, Panel.Panel_TTBZRankRewardUI);
    this.bindPanel(this.recordBtn, Panel.Panel_TTBZRecordUI);
    this.bindPanel(this.progressBtn, Panel.Panel_TTBZYazhuUI, { resultIdx: 0 });
    // Goes through the shared entry of the activities, so the tab adds no conditions of its own
    // beyond disabling the button while closed.
    this.bindTap(this.enterBtn, () => PlayActivityUtil.enter(Activity_KuafuTTBZ));
    this.weekLabel.text = ActivityHallUtil.getWeekStr(Activity_KuafuTTBZ);
    this.timeLabel.text = PlayActivityCfg.ins().getTimeStr(Activity_KuafuTTBZ);
    // The centring takes five cells of 84 pixels with a gap of 16; that last number has to match
    // the gap option, or the strip would sit off the middle.
    rewardStrip(this.rewardScroller, PlayActivityCfg.ins().getReward(Activity_KuafuTTBZ), { irsn: 'reward_item19', gap: 16, centre: [5, 84, 16] });
  }
  protected override refresh(): void {
    const mgr = TTBZMgr.ins();
    const champions = mgr.getChampionInfos();
    this.championsComp.show(champions);
    // An empty list hides all three places in the cell, and this picture fills the space.
    this.vacantImg.visible = !champions.length;
    this.enterCntLabel.text = String(mgr.getEnterCnt());
    this.stateLabel.text = stateText(mgr);
    // Needs both: the finals alone don't show the button once the activity is closed.
    this.progressBtn.visible = mgr.isOpen() && mgr.isFinally();
    this.enterBtn.enabled = mgr.isOpen();
  }
}

/**
 * Closed is tested first, so a leftover finals state can't show after the end. While open, the
 * finals have a text per state, and all before them counts as qualifying.
 */
function stateText(mgr: TTBZMgr): string {
  if (!mgr.isOpen()) return SN.GS('ttbz_not_open');
  return mgr.isFinally() ? TTBZUtil.getStateStr(mgr.getStateNum()) : SN.GS('ttbz_qualifying');
}
