/*
 * Shows the shenmo skills that the config names for viewing, in a grid of four columns. The list
 * is filled once at set-up, since it comes from the config and not from what the player owns. Each
 * row looks up its own icon, frame and name by skill id, and a tap on the icon opens the tip of
 * that skill.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { openPanel } from '../../../common/openPanel';
import { AuxType_yijieshenmo } from '../../../ids/auxTypes';
import { Panel_Aux2SkillTipUI } from '../../../ids/panels';
import { ArrayCollection, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { Aux2Mgr } from '../Aux2Mgr';
import { Aux2SkillTipUI, Skill_Shenmo } from '../Aux2SkillTipUI';
import { Aux2Util } from '../Aux2Util';

/** All skills that the slots of a shenmo can hold. */
export class YJSMSkillViewUI extends PanelUILayer {
  readonly pskinName = 'yjsmSkillViewUISkin';
  declare bgComp: BgComp;
  declare skillAuxScroller: Scroller;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const skillIds = Aux2Mgr.ins().getCfg(AuxType_yijieshenmo).getShenmoPassiveSkillViewIds();
    this.bindList(this.skillAuxScroller, {
      dp: new ArrayCollection(skillIds.map((skillId) => ({ skillId }))),
      ir: YJSMSkillItem_IR,
      irsn: 'shenmo_skillitem02',
      layout: new TileLayout({ requestedColumnCount: 4 }),
    });
    this.skillAuxScroller.scrollPolicyH = 'off';
  }
}

/**
 * One skill of the grid. Its tap and its redraw both read this.data, so a row that is given
 * another skill needs no new binding.
 */
export class YJSMSkillItem_IR extends PanelRow<{ skillId: number }> {
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;

  protected override onUIComplete(): void {
    super.onUIComplete();
    // The 0 stands where YJSMUI passes the chosen shenmo, as this list belongs to no single one.
    // No level is passed either.
    this.bindTap(this.iconImg, () =>
      openPanel(Panel_Aux2SkillTipUI, Aux2SkillTipUI.genTipData(0, AuxType_yijieshenmo, Skill_Shenmo, this.data.skillId)),
    );
  }
  override dataChanged(): void {
    const { skillId } = this.data;
    const cfg = Aux2Mgr.ins().getCfg(AuxType_yijieshenmo);
    // The level comes from the skill id alone and sets the look of both the frame and the name.
    const lv = cfg.getShenmoPassiveSkillLv(skillId);
    this.iconImg.source = cfg.getShenmoPassiveSkillIconUrl(skillId);
    this.bgImg.source = Aux2Util.getPassiveBg(lv);
    this.nameLabel.htmlText = Aux2Util.getPassiveNameTextFlow(cfg.getShenmoPassiveSkillName(skillId), lv);
  }
}
