/*
 * Presents the office of the role, with its level, attributes, progress to the next level and the
 * activities that earn points. LilianGuanzhiMgr holds the state, while the level picks the rows of
 * two configs: LilianGuanzhiCfg for the points needed and LilianRetrieveCfg for the attributes.
 * Taps send requests or open other panels and change nothing locally. The new state comes with the
 * office push, on which the panel redraws.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { fillAttrs } from '../../common/growth/attrLines';
import { openPanel } from '../../common/openPanel';
import { RewardType_Salary } from '../../common/reward/rewardKinds';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import { Badge } from '../../ids/badges';
import * as Net from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import { ArrayCollection, type Button, type Label, type Parts, type ProgressBar, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { LilianGuanzhiCfg, Reward_Promotion } from './LilianGuanzhiCfg';
import { LilianGuanzhiMgr } from './LilianGuanzhiMgr';
import { LilianHuodongItem_IR } from './LilianHuodongItem_IR';
import { canBePromoted, isSalaryReady } from './lilianReady';
import { Tab_RetrievePractice } from './lilianTabs';
import { LilianRetrieveCfg } from './retrieve/LilianRetrieveCfg';

/** The role's office: what raises it, its pay, and the attributes that it gives. */
export class SubLilianGuanzhiUI extends PanelUILayer {
  readonly pskinName = 'subLilianGuanzhiUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_LILIAN_onGuanzhiInfoNty];
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcLabel: Label;
  declare attrLabelList: Parts<Label>;
  declare expLabel: Label;
  declare expBar: ProgressBar;
  declare upgradeBtn: Button;
  declare drawBtn: Button;
  declare previewBtn: Button;
  declare retrieveBtn: Button;
  declare huodongScroller: Scroller;
  private readonly activities = new ArrayCollection<number>();

  protected override initCommon(): void {
    const layout = new VerticalLayout({ gap: 4 });
    this.bindList(this.huodongScroller, { dp: this.activities, ir: LilianHuodongItem_IR, irsn: 'lilianguanzhi_item01', layout });
    this.bindTap(this.upgradeBtn, () => this.requestOnce(Net.NetMsg_LILIAN_GuanzhiUpgrade, undefined));
    this.bindTap(this.drawBtn, () => this.openSalary());
    // The third argument becomes the data of the preview panel, which takes it as the tab to start
    // on.
    this.bindPanel(this.previewBtn, Panel.Panel_LilianGuanzhiRewardPreviewUI, Reward_Promotion);
    this.bindPanel(this.retrieveBtn, Panel.Panel_LilianRetrieveUI, { tabType: Tab_RetrievePractice });
  }
  /** The common panel shows what was drawn already. */
  private openSalary(): void {
    // Tested at the tap, so the same button leads to the drawing panel while pay is due and to a
    // plain view of the level's pay afterwards.
    if (isSalaryReady()) openPanel(Panel.Panel_LilianGuanzhiRewardUI);
    else openPanel(Panel.Panel_CommonRewardUI, { rewardType: RewardType_Salary, rewardId: LilianGuanzhiMgr.ins().getLevel() });
  }
  protected override regDots(): void {
    this.regDot(Badge.LilianGuanzhiDraw, this.drawBtn);
    this.regDot(Badge.LilianGuanzhiUpgrade, this.upgradeBtn);
    this.regDot(Badge.LilianRetrievePractice, this.retrieveBtn);
  }
  protected override refresh(): void {
    const office = LilianGuanzhiMgr.ins();
    // The attributes of an office level are kept in the retrieve config, not in LilianGuanzhiCfg.
    const attrs = LilianRetrieveCfg.ins();
    const cfg = LilianGuanzhiCfg.ins();
    const level = office.getLevel();
    this.nameLabel.text = cfg.getNameByGuanzhiId(office.getGuanzhi());
    this.lvLabel.text = String(level);
    this.fcLabel.text = String(attrs.getFc(level));
    const pairs = [
      [AttrType_Hp, attrs.getHp(level)],
      [AttrType_Atk, attrs.getAtk(level)],
      [AttrType_Defense, attrs.getDefense(level)],
    ] as const;
    fillAttrs(this.attrLabelList, pairs, { sep: '+' });
    // The row of a level holds the points needed to reach it, hence level + 1. At level 4 with 120
    // points and 200 in row 5, the label reads 120/200. At the top level there is no such row, and
    // the points stand alone.
    const need = cfg.getExp(level + 1);
    this.expLabel.text = need === undefined ? String(office.getExp()) : `${office.getExp()}/${need}`;
    // Keeps the maximum above 0 when there is no next level. The bar is then 1 of 1 and looks
    // full, however many points are left.
    this.expBar.maximum = need || 1;
    this.expBar.value = need === undefined ? 1 : office.getExp();
    this.upgradeBtn.enabled = canBePromoted();
    // The list gets bare ids; each row fetches its own count and limit in LilianHuodongItem_IR.
    this.activities.source = cfg.getHuodongIds();
  }
}
