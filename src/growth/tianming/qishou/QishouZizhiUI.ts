/*
 * Shows one beast's stage with its present and next attributes, and lets the player move through
 * the beasts with two arrows. The panel starts on the beast handed to it and then keeps its own
 * selection. The stage rows and the raising itself are left to showStage and upStage, to which
 * this panel passes its parts and the selected id. Dots are redrawn at the end of each refresh,
 * and alone when just the dots change.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillAttrs } from '../../../common/growth/attrLines';
import { isBelowTop } from '../../../common/growth/Line';
import { show } from '../../../common/item/cellParts';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import * as Net from '../../../ids/netMessages';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { Dot_QishouStage } from '../tianming/dotKinds';
import { stageLine } from '../tianming/lines';
import { TianmingCfg } from '../tianming/TianmingCfg';
import { TianmingMgr } from '../tianming/TianmingMgr';
import { showStage, type StageParts, upStage } from './stages';

/** Pixels by which the badges of the arrows are moved. */
const ARROW_BADGE = -10;

/** Raises the talent (zizhi) of the beasts, stage by stage. */
export class QishouZizhiUI extends PanelUILayer<{ selIndex: number }> implements StageParts {
  readonly pskinName = 'qishouZizhiUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_TIANMING_onTmQishouNty];
  declare bgComp?: BgComp;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare iconImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare stageAttrLabelList: Parts<Label>;
  declare nextStageAttrLabelList: Parts<Label>;
  /** What the stage gives from its first moment. */
  declare attrLabelList: Parts<Label>;
  declare nextAttrLabelList: Parts<Label>;
  declare upStageImgList: Parts<Image>;
  declare upStageCostGrp?: Group;
  declare upStageCostImg: Image;
  declare upStageCostLabel: Label;
  declare upStageBtn: Button;
  /**
   * Copied once as the panel is created, so whoever opens it must pass selIndex, and later moves
   * here do not reach the opener's selection.
   */
  selIndex = this.data.selIndex;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.preBtn, () => this.select(this.selIndex - 1));
    this.bindTap(this.nextBtn, () => this.select(this.selIndex + 1));
    this.bindTap(this.upStageBtn, () => upStage(this.selIndex));
    for (const arrow of [this.preBtn, this.nextBtn]) this.addDotImg(arrow, ARROW_BADGE);
    this.addDotImg(this.upStageBtn);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => {
      const cfg = TianmingCfg.ins();
      // The items of all beasts count, not just those of the selected one, because the arrows
      // carry dots for the others.
      if (cfg.getQishouIds().some((id) => cfg.getQishouUpstageItemId(id) === itemId)) this.refresh();
    });
  }
  protected override onDotsChanged(): void {
    this.refreshDotImgs();
  }
  private select(id: number): void {
    // The arrows ask for a neighbour without checking the ends. With five beasts, the next one
    // after 5 would be 6, which is ignored here.
    if (!TianmingCfg.ins().getQishouIds().includes(id)) return;
    this.selIndex = id;
    this.refresh();
  }

  protected override refresh(): void {
    const cfg = TianmingCfg.ins();
    const { selIndex: id } = this;
    const stage = TianmingMgr.ins().getQishouStage(id);
    this.iconImg.source = cfg.getQishouIconUrl(id);
    this.nameLabel.text = cfg.getQishouName(id);
    this.lvLabel.text = String(stage);
    const rows = { now: this.stageAttrLabelList, next: this.nextStageAttrLabelList, stars: this.upStageImgList };
    showStage(this, rows, id);
    const form = { sep: '+', colour: GREEN_COLOR1_STR, none: SN.GS('wu') };
    fillAttrs(this.attrLabelList, cfg.getQishouUpstageAttrs(id, stage), form);
    // The attributes of stage + 1 are looked up only below the top, and the empty list used
    // otherwise shows the text for none.
    fillAttrs(this.nextAttrLabelList, isBelowTop(stageLine, id) ? cfg.getQishouUpstageAttrs(id, stage + 1) : [], form);
    // An arrow is hidden where no beast lies in its direction, which relies on ids running from 1
    // up to the number of beasts.
    show(id > 1, this.preBtn);
    show(id < cfg.getQishouIds().length, this.nextBtn);
    this.refreshDotImgs();
  }
  private refreshDotImgs(): void {
    const ids = TianmingCfg.ins().getQishouIds();
    const lit = (id: number): boolean => DotUtil.isTianmingDotActive(id, Dot_QishouStage);
    // Each arrow gathers the dots of the beasts on its side. With ids 1 to 5 and beast 3 selected,
    // the first slice gives 1 and 2 and the second gives 4 and 5, so the selected beast lights
    // just its own button.
    this.switchDotImg(this.preBtn, ids.slice(0, this.selIndex - 1).some(lit));
    this.switchDotImg(this.nextBtn, ids.slice(this.selIndex).some(lit));
    this.switchDotImg(this.upStageBtn, lit(this.selIndex));
  }
}
