/*
 * Presents the tiannv in her first stage, with her skills and the rewards of the VIP level that
 * opens her. Everything is drawn once, when the panel is set up. The VIP level comes from the
 * function's configuration and serves both the link to the VIP panel and the reward strip, so the
 * two can't disagree. A tap on a skill icon opens a tip for that skill.
 */
import { FuncCfg } from '../../../app/FuncCfg';
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { ItemCell } from '../../../common/item/ItemCell';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { openPanel } from '../../../common/openPanel';
import { AuxType_tiannv } from '../../../ids/auxTypes';
import { Func_Tiannv } from '../../../ids/functions';
import { Panel_TiannvSkillTipUI, Panel_VipUI } from '../../../ids/panels';
import type { Button, Group, Parts, Scroller } from '../../../platform/ui/controls';
import { RechargeVipCfg } from '../../../shop/recharge/RechargeVipCfg';
import { AuxMgr } from '../AuxMgr';
import { showFirstTiannv } from './firstTiannv';
import { showTNSkillIcon } from './tnSkills';

/** Cells that are seen at once, their width, and how far apart they stand. */
const REWARDS = { irsn: 'reward_item31', gap: 4, centre: [5, 68, 4] } as const;

/** The tiannv for those who have none yet, and the VIP level that brings her. */
export class TiannvComeUI extends PanelUILayer {
  readonly pskinName = 'tiannvComeUISkin';
  declare closeBtn: Button;
  declare vipBtn: Button;
  declare mcGrp: Group;
  declare skillCompList: Parts<ItemCell, 4>;
  declare rewardScroller: Scroller;

  protected override initCommon(): void {
    const vipSel = FuncCfg.ins().getOpenVip(Func_Tiannv);
    this.bindTap(this.closeBtn, () => this.close());
    this.bindPanel(this.vipBtn, Panel_VipUI, { vipSel });
    // The large figure; with no stage given it shows stage 1.
    showFirstTiannv(this.mcGrp, true);
    this.initSkills();
    rewardStrip(this.rewardScroller, RechargeVipCfg.ins().getReward(vipSel), REWARDS);
  }
  private initSkills(): void {
    // The first kind's table holds the skills of all kinds, so this is the full list.
    const ids = AuxMgr.ins().getCfg(AuxType_tiannv).getTNActSkillIds();
    this.skillCompList.forEach((cell, i) => {
      // Cells beyond the end of the list are hidden: two skills would leave the third and fourth
      // cells unseen.
      cell.visible = i < ids.length;
      showTNSkillIcon(cell, ids[i]);
      cell.iconImg.aett(() => openPanel(Panel_TiannvSkillTipUI, { skillId: ids[i] }));
    });
  }
}
