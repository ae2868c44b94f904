/*
 * Shows the present and the next figure of the role side by side, with the gain in power, the new
 * skills and the price, and sends the change. What depends on the profession is drawn once in
 * `initCommon`; `refresh` redraws only the price when the bag changes. A successful change closes
 * the panel, so the fixed parts needn't follow it.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { RoleCfg } from '../../../boot/RoleCfg';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fcOfEach } from '../../../common/growth/fcSums';
import { isCovered } from '../../../common/growth/Line';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { standFigure } from '../../../common/model/standFigure';
import { openSources } from '../../../common/source/sources';
import { AuxType_role } from '../../../ids/auxTypes';
import { NetMsg_BAG_onItemChange, NetMsg_FMSYSTEM_ChangeJob } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { RoleMgr } from '../../../role/RoleMgr';
import { toAttrPairs } from '../../aux2/attrVals';
import { FmChangeJobItem_IR } from './FmChangeJobItem_IR';
import { FmSystemCfg } from './FmSystemCfg';

/**
 * Space between the end of the power number and the arrow.
 */
const ARROW_GAP = 8;

/** The second change of profession: what the role becomes, gains and pays. */
export class FmChangeJobUI extends PanelUILayer {
  readonly pskinName = 'fmChangeJobUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare curGrp: Group;
  declare nextGrp: Group;
  declare nameLabel: Label;
  declare descLabel: Label;
  declare fcLabel: Label;
  declare upImg: Image;
  declare costImg: Image;
  declare costLabel: Label;
  declare changeBtn: Button;
  declare skillScroller: Scroller;
  /**
   * Taken when the panel is created and kept for its lifetime, so figures, gain and request all
   * speak of the same profession.
   */
  private readonly profession = RoleMgr.ins().getProfession();
  /**
   * A pair of item id and amount, used for the icon, the label and the check before sending.
   */
  private readonly cost = FmSystemCfg.ins().getChangeCost();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.changeBtn, () => this.change());
    this.costImg.source = BagCfg.ins().getMoneyIconUrl(this.cost[0]);
    this.initMcGrp();
    this.bindList(this.skillScroller, {
      dp: new ArrayCollection(FmSystemCfg.ins().getProfessionSkillIds()),
      ir: FmChangeJobItem_IR,
      irsn: 'fmSystemSkill_item',
      layout: new HorizontalLayout({ gap: 4 }),
    });
  }
  private initMcGrp(): void {
    const { profession } = this;
    // The next profession follows from the present one, and the name, text and right-hand figure
    // are those of the next. The added attributes, though, are looked up by the present one.
    const next = FmSystemCfg.ins().getFmProfession(profession);
    standFigure(this.curGrp, { [AuxType_role]: profession }, profession);
    standFigure(this.nextGrp, { [AuxType_role]: next }, next);
    this.nameLabel.text = RoleCfg.ins().getRoleSexDesc(next) ?? '';
    this.descLabel.text = RoleCfg.ins().getRoleDesc(next) ?? '';
    this.fcLabel.text = String(fcOfEach(toAttrPairs(FmSystemCfg.ins().getFmAddAttrs(profession))));
    // Has to follow the text, as `textWidth` depends on it. With the label at x 100 and a number
    // 60 wide, the arrow stands at 168.
    this.upImg.x = this.fcLabel.x + this.fcLabel.textWidth + ARROW_GAP;
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_FMSYSTEM_ChangeJob, () => this.close());
  }
  protected override refresh(): void {
    const [itemId, need] = this.cost;
    showHeld(this.costLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
  }
  private change(): void {
    // Sends only when the bag covers the price; otherwise the player is shown where the item comes
    // from. The panel stays open until the reply message arrives.
    if (isCovered([this.cost])) this.requestOnce(NetMsg_FMSYSTEM_ChangeJob, { career: this.profession }, undefined, 'job');
    else openSources(this.cost[0]);
  }
}
