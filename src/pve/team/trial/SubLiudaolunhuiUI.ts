import { PanelUILayer } from '../../../app/PanelUILayer';
import { MonsterCfg } from '../../../battle/MonsterCfg';
import { SN } from '../../../boot/SN';
import { showcase } from '../../../common/model/showcase';
import { DEF_FRAME_RATE } from '../../../common/model/values';
import { hideTopThree, showTopThree, type TopThree } from '../../../common/rank/topThree';
import { openPanel } from '../../../common/openPanel';
import { getTitleStr } from '../../../common/UIUtil';
import { FightType_Liudaolunhui } from '../../../ids/fightTypes';
import * as Net from '../../../ids/netMessages';
import { Panel_LiudaolunhuiUI, Panel_DungeonRankUI, Panel_Shop } from '../../../ids/panels';
import { RankType_Liudaolunhui } from '../../../ids/rankTypes';
import type { Button, Group, Label, Parts } from '../../../platform/ui/controls';
import { ShopTab_Liudaolunhui } from '../../../shop/base/playShopTabs';
import { sweepAll } from '../ladderSweep';
import type { BigStageCell } from './BigStageCell';
import { LiudaolunhuiCfg } from './LiudaolunhuiCfg';
import { LiudaolunhuiMgr } from './LiudaolunhuiMgr';

const BEST = 3;
const BOSS_SCALE = 0.9;

/** The cycle of the six paths: its big stages in two modes, and the boss at the end of each. */
export class SubLiudaolunhuiUI extends PanelUILayer<{ guanqia_id?: number }> {
  readonly pskinName = 'subLiudaolunhuiUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_DUNGEON_DungeonCleanout,
    Net.NetMsg_DUNGEON_LiuDaoLunHuiOpenChest,
    Net.NetMsg_DUNGEON_LiuDaoLunHuiNty,
  ];
  declare titleLabel: Label;
  declare shopBtn: Button;
  declare sweepBtn: Button;
  declare hardBtn: Button;
  declare easyBtn: Button;
  declare rankLabel: Label;
  declare rankNameLabelList: Parts<Label>;
  declare rankValLabelList: Parts<Label>;
  declare guanqiaItemList: Parts<BigStageCell>;
  declare bossGrp: Group;
  declare bossLockBtn: Button;
  declare bossBtn: Button;
  private hard = LiudaolunhuiMgr.ins().canEnterHardMode();

  protected override initCommon(): void {
    this.bindPanel(this.shopBtn, Panel_Shop, { tabType: ShopTab_Liudaolunhui });
    this.bindTap(this.sweepBtn, () => sweepAll(FightType_Liudaolunhui, LiudaolunhuiMgr.ins()));
    this.bindTap(this.hardBtn, () => (LiudaolunhuiMgr.ins().canEnterHardMode() ? this.setMode(true) : SN.AMTK('ldlh_hardmode_tip')));
    this.bindTap(this.easyBtn, () => this.setMode(false));
    for (const button of [this.hardBtn, this.easyBtn, this.bossBtn]) this.addDotImg(button);
    this.bindLink(this.rankLabel, () => openPanel(Panel_DungeonRankUI, { rankType: RankType_Liudaolunhui }));
    this.initGuanqiaGrp();
    this.initMcGrp();
    hideTopThree(this.ranking);
    const places = { rankType: RankType_Liudaolunhui, startIndex: 1, endIndex: BEST };
    this.requestMsg(Net.NetMsg_RANK_RankInfo, places, () => showTopThree(this.ranking));
    this.after(0, () => this.autoOpenGuanqiaUI());
  }
  private initGuanqiaGrp(): void {
    this.guanqiaItemList.forEach(({ enterBtn }, i) => {
      this.addDotImg(enterBtn);
      this.bindTap(enterBtn, () => open(this.bigIds[i]));
    });
    for (const button of [this.bossLockBtn, this.bossBtn]) this.bindTap(button, () => this.onBossBtnTab());
  }
  private initMcGrp(): void {
    const cfg = LiudaolunhuiCfg.ins();
    const [stage] = cfg.getSmallGuanqiaIds(LiudaolunhuiMgr.bossOf(this.hard));
    const model = stage && MonsterCfg.ins().getResKey(cfg.getMonsterId(stage));
    if (model) showcase(this.bossGrp, { model }, { scale: BOSS_SCALE, frameRate: DEF_FRAME_RATE });
  }

  private get bigIds(): number[] {
    return LiudaolunhuiCfg.ins().getBigGuanqiaIdsByMode(this.hard);
  }
  private setMode(hard: boolean): void {
    this.hard = hard;
    this.refresh();
  }
  protected override refresh(): void {
    this.refreshEasyHardBtn();
    this.refreshGuanqiaGrp();
    this.refreshBossBtn();
    this.titleLabel.text = getTitleStr('liudaolunhui');
  }
  private refreshEasyHardBtn(): void {
    const mgr = LiudaolunhuiMgr.ins();
    const open = mgr.canEnterHardMode();
    this.easyBtn.visible = open && this.hard;
    this.hardBtn.visible = open && !this.hard;
    this.switchDotImg(this.easyBtn, open && this.hard && mgr.modeCanSweep(false));
    this.switchDotImg(this.hardBtn, open && !this.hard && mgr.modeCanSweep(true));
  }
  private refreshGuanqiaGrp(): void {
    const cfg = LiudaolunhuiCfg.ins();
    const mgr = LiudaolunhuiMgr.ins();
    const { bigIds } = this;
    this.guanqiaItemList.forEach((item, i) => {
      const bigId = bigIds[i];
      if (bigId === undefined) return;
      const done = mgr.hasBigLDLHGuanqiaPassToday(bigId);
      const open = done || mgr.canChallengeBigGuanqia(bigId);
      item.nameLabel.text = cfg.getBigGuanqiaName(bigId);
      item.stateImg.source = done ? '86yitongguan' : '';
      item.enterBtn.visible = open;
      item.tipLabel.visible = !open;
      this.switchDotImg(item.enterBtn, open && mgr.canBigGuanqiaSweep(bigId));
    });
  }
  private refreshBossBtn(): void {
    const mgr = LiudaolunhuiMgr.ins();
    const bossId = LiudaolunhuiMgr.bossOf(this.hard);
    const open = mgr.canChallengeBigGuanqia(bossId);
    this.bossBtn.visible = open;
    this.bossLockBtn.visible = !open;
    this.switchDotImg(this.bossBtn, open && mgr.canBigGuanqiaSweep(bossId));
  }
  private onBossBtnTab(): void {
    const bossId = LiudaolunhuiMgr.bossOf(this.hard);
    const before = LiudaolunhuiCfg.ins().getBigGuanqiaName(bossId - 1);
    if (LiudaolunhuiMgr.ins().canChallengeBigGuanqia(bossId)) open(bossId);
    else SN.AMT(SN.GS('ldlh_boss_challenge_tip').replace('NAME', () => before));
  }

  private get ranking(): TopThree {
    return {
      rankType: RankType_Liudaolunhui,
      names: this.rankNameLabelList,
      values: this.rankValLabelList,
      name: ({ rank, name }) => `${rank}  ${name}`,
      value: ({ param1 }) => param1 + SN.GS('guan'),
    };
  }
  /** Leads back to the stages of the last fight; the bosses have none to go back to. */
  private autoOpenGuanqiaUI(): void {
    if (!this.data.guanqia_id) return;
    const bigId = LiudaolunhuiMgr.ins().getBigIdAfter(this.data.guanqia_id);
    if (!LiudaolunhuiCfg.isBoss(bigId)) open(bigId);
  }
}
const open = (bigId: number): void => openPanel(Panel_LiudaolunhuiUI, { big_id: bigId });
