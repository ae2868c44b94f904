import type { Answer } from '../../../app/contracts';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { timestampStr } from '../../../common/CommonUtil';
import { openPanel } from '../../../common/openPanel';
import * as Net from '../../../ids/netMessages';
import { Panel_LDLHChestUI, Panel_LDLHRecordUI } from '../../../ids/panels';
import type { Button, Group, Label, Scroller } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { Assist_Liudaolunhui } from '../assists';
import { LadderBossItem_IR } from '../LadderBossItem_IR';
import { ladderSweep } from '../ladderSweep';
import { TeamFubenRewardItem_IR } from '../rewardItems';
import { TeamFubenMgr } from '../TeamFubenMgr';
import { TeamFubenStagePanel } from '../TeamFubenStagePanel';
import { autoJoinOf } from '../TeamGroup';
import { LiudaolunhuiCfg } from './LiudaolunhuiCfg';
import { LiudaolunhuiMgr } from './LiudaolunhuiMgr';

type Record = Answer<typeof Net.NetMsg_DUNGEON_LiuDaoLunHuiRecord>;

export class LDLHTeamFubenBossItem_IR extends LadderBossItem_IR {
  protected readonly cfg = LiudaolunhuiCfg.ins();
  protected readonly ladder = LiudaolunhuiMgr.ins();

  /** The table knows no other for further wins. */
  protected override passRewards(id: number): ReturnType<LiudaolunhuiCfg['getDisplayPassRewards']> {
    return this.cfg.getDisplayPassRewards(id);
  }
}

/** The small stages of a big one. */
export class SubLDLHTeamFubenUI extends TeamFubenStagePanel<{ fight_type: number; big_id: number }> {
  readonly pskinName = 'subLDLHTeamFubenUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_DUNGEON_DungeonCleanout, Net.NetMsg_DUNGEON_LiuDaoLunHuiOpenChest];
  declare stageNameLabel: Label;
  declare recordLabel: Label;
  declare chestBtn: Button;
  /** Who won the stage first, and who the fastest. */
  declare recordGrp: Group;
  declare firstLabel: Label;
  declare fastestLabel: Label;
  declare rewardScroller: Scroller;
  /** The stage that the record is about. */
  private recorded = 0;
  protected readonly fightType = this.data.fight_type;
  protected readonly autoJoin = autoJoinOf(this.fightType);
  private readonly cfg = TeamFubenMgr.ins().getCfg(this.fightType)!;
  protected readonly bossItem = { ir: LDLHTeamFubenBossItem_IR, irsn: 'ldlhteamfuben_bossitem01' };
  protected readonly progress = Net.NetMsg_DUNGEON_LiuDaoLunHuiNty;
  protected override readonly sweep = ladderSweep(this.fightType, LiudaolunhuiMgr.ins(), () => this.fubenId);

  protected getFubenIds(): readonly number[] {
    return this.cfg.getIdsByBigId(this.data.big_id);
  }
  protected getAutoSelFubenId(): number {
    const ids = this.getFubenIds();
    return ids.find((id) => !LiudaolunhuiMgr.ins().hasLDLHGuanqiaPassToday(id)) ?? ids.at(-1) ?? 0;
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindAssist(Assist_Liudaolunhui, () => this.cfg.getFubenIdByLv(RoleMgr.ins().getLv()));
    this.bindLink(this.recordLabel, () => {
      openPanel(Panel_LDLHRecordUI, { guanqia_id: this.fubenId });
      this.reqAndRefreshRecordGrp();
    });
    this.bindTap(this.chestBtn, () => openPanel(Panel_LDLHChestUI, { guanqia_id: this.fubenId }));
  }
  protected refreshFuben(): void {
    const mgr = LiudaolunhuiMgr.ins();
    const shown = this.mgr.isInTeam() ? this.mgr.getCurFubenId() : this.fubenId;
    this.stageNameLabel.text = LiudaolunhuiCfg.ins().getName(shown);
    rewardStrip(this.rewardScroller, this.cfg.getDisplayPassReward(this.fubenId), { ir: TeamFubenRewardItem_IR, irsn: 'reward_item05', gap: 8 });
    this.recordGrp.visible = this.recorded === this.fubenId;
    this.chestBtn.visible = mgr.hasLDLHGuanqiaPassToday(this.fubenId) && !mgr.hasChestOpenToday(this.fubenId);
  }

  private reqAndRefreshRecordGrp(): void {
    const guanqiaId = this.fubenId;
    this.requestMsg(Net.NetMsg_DUNGEON_LiuDaoLunHuiRecord, { guanqiaId }, (record) => {
      if (this.recorded !== guanqiaId) this.firstLabel.text = this.fastestLabel.text = '';
      this.recorded = guanqiaId;
      this.refreshRecordGrp(record);
    });
  }
  private refreshRecordGrp({ firstChallenge, fastestChallenge }: Record): void {
    this.recordGrp.visible = this.recorded === this.fubenId;
    const text = ({ names, round, time }: NonNullable<Record['firstChallenge']>): string => `${names.join(',')}  ${round}  ${timestampStr(time)}`;
    if (firstChallenge) this.firstLabel.text = text(firstChallenge);
    if (fastestChallenge) this.fastestLabel.text = text(fastestChallenge);
  }
}
