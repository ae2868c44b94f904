/*
 * Draws the star, stage and shenbing tabs for the selected xingjun and sends the requests that
 * raise it. Levels, tops and prices come from the three lines (`starLine`, `stageLine`,
 * `shenbingLine`), attributes from the manager and tables from the config. The subclass calls
 * initLineTabs once and hooks each refresh method to its tab. Nothing is raised locally: a tap
 * only sends a request, and the refresh methods read the new state afterwards.
 */
import { SN } from '../../../boot/SN';
import { attrLine, fillAttrs } from '../../../common/growth/attrLines';
import { type AttrPair, fcOfEach, fcOfTotals } from '../../../common/growth/fcSums';
import { canRaise } from '../../../common/growth/Line';
import { StepPayment } from '../../../common/growth/payment';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { showcase } from '../../../common/model/showcase';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../../ids/attrTypes';
import { AuxType_xingjun } from '../../../ids/auxTypes';
import { Cost_ItemOnly } from '../../../ids/costs';
import { NetMsg_AUX2_ZiZhiPromote } from '../../../ids/netMessages';
import { Panel_XingjunShenbingFulingUI } from '../../../ids/panels';
import type { Button, CheckBox, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { Aux2Mgr } from '../Aux2Mgr';
import type { Aux2SkillCell } from '../Aux2SkillCell';
import { CompanionPanel } from '../CompanionPanel';
import type { Aux2XingjunCfg } from './Aux2XingjunCfg';
import type { Aux2XingjunMgr } from './Aux2XingjunMgr';
import { showSteps } from './breakSteps';
import { duePrice, shenbingLine, stageLine, starLine } from './lines';
import { Xingjun_Stage, Xingjun_Star, XingjunUtil } from './XingjunUtil';

type Basics = readonly [hp: number, atk: number, def: number];
/**
 * Same order as the `Basics` tuple, because fillBasics pairs the two by index.
 */
const BASICS = [AttrType_Hp, AttrType_Atk, AttrType_Defense];
const valueForm = { sep: '：', colour: UIUtil.GREEN_COLOR1_STR };

/** What the xingjun panel raises beside the level: star, stage and shenbing. */
export abstract class XingjunLineTabs extends CompanionPanel {
  /**
   * `declare` creates no field here, so controls that the base class has already assigned are not
   * reset to undefined.
   */
  declare upStarGrp: Group;
  declare upStarLvLabel: Label;
  declare upStarFcComp: FcCell;
  declare starAttrLabelList: Parts<Label, 3>;
  /** By how much the star raises what the levels give. */
  declare starGrowLabel: Label;
  declare upStarImgList: Parts<Image, 7>;
  /** The price with its caption. */
  declare upStarCostGrp?: Group;
  declare upStarCostImg: Image;
  declare upStarCostLabel: Label;
  declare upStarAutoBuyCheck: CheckBox;
  declare upStarBtn: Button;
  declare upStarBreakBtn: Button;
  declare upStageGrp: Group;
  declare upStageLvLabel: Label;
  declare upStageFcComp: FcCell;
  declare upStageSkillComp: Aux2SkillCell;
  /** The attributes of the stages, and below them those of the levels. */
  declare xingjunAttrLabelList: Parts<Label, 3>;
  declare upStageAttrLabelList: Parts<Label, 3>;
  declare upStageImgList: Parts<Image, 10>;
  declare upStageCostGrp?: Group;
  declare upStageCostImg: Image;
  declare upStageCostLabel: Label;
  declare upStageBtn: Button;
  declare upStageBreakBtn: Button;
  declare shenbingGrp: Group;
  declare shenbingMcGrp: Group;
  declare sbLvLabel: Label;
  declare sbFcComp: FcCell;
  /** Three plain attributes, then two special ones. */
  declare sbAttrLabelList: Parts<Label, 5>;
  declare sbNextAttrLabelList: Parts<Label, 5>;
  declare sbMakeCostGrp?: Group;
  declare sbMakeCostImg: Image;
  declare sbMakeCostLabel: Label;
  declare sbMakeTipLabel: Label;
  declare sbMakeBtn: Button;
  declare fulingBtn: Button;

  /**
   * Shared by the star buttons and the auto-buy box: the box is bound to it once, and each tap
   * settles through it.
   */
  private readonly starPayment = new StepPayment(this, true);
  protected get mgr(): Aux2XingjunMgr {
    return Aux2Mgr.ins().getMgr(AuxType_xingjun);
  }
  protected get cfg(): Aux2XingjunCfg {
    return Aux2Mgr.ins().getCfg(AuxType_xingjun);
  }

  protected initLineTabs(): void {
    // Step and break button run the same handler, which takes the price that is due at that
    // moment.
    for (const button of [this.upStarBtn, this.upStarBreakBtn]) this.bindTap(button, () => this.upStar());
    for (const button of [this.upStageBtn, this.upStageBreakBtn]) this.bindTap(button, () => this.upStage());
    this.bindTap(this.sbMakeBtn, () => this.makeShenbing());
    // The id is read inside the callback, at the tap, so the panel opens for the xingjun selected
    // then.
    this.bindTap(this.fulingBtn, () => openPanel(Panel_XingjunShenbingFulingUI, { auxIdSel: this.auxIdSel }));
    this.starPayment.bindAutoBuy(this.upStarAutoBuyCheck);
    for (const button of [this.upStarBtn, this.upStarBreakBtn, this.upStageBtn, this.upStageBreakBtn, this.sbMakeBtn]) this.addDotImg(button);
  }

  protected refreshUpStarGrp(): void {
    const { auxIdSel: id, mgr, cfg } = this;
    const star = mgr.getStarLv(id);
    const attrs: Basics = [mgr.getUpstarHp(id), mgr.getUpstarAtk(id), mgr.getUpstarDef(id)];
    this.upStarLvLabel.text = String(star);
    // The table holds per cent while percentStr gets a fraction: a growth of 15 is passed as 0.15.
    this.starGrowLabel.text = `+${UIUtil.percentStr(cfg.getUpstarBreakGrow(id, star) / 100)}`;
    fillBasics(this.starAttrLabelList, attrs);
    // Covers only what the star gives by itself. Its growth raises the values of the levels and
    // shows up in the stage tab.
    UIUtil.setFcComp(this.upStarFcComp, fcOfTotals(...attrs));
    const { upStarBtn: stepBtn, upStarBreakBtn: breakBtn } = this;
    const { upStarCostGrp: costGrp, upStarCostImg: costImg, upStarCostLabel: costLabel } = this;
    const parts = { steps: this.upStarImgList, stepBtn, breakBtn, costGrp, costImg, costLabel };
    // showSteps draws the steps, buttons and price, and its result also decides whether the two
    // buttons get their badge.
    const ready = showSteps(parts, starLine, id, mgr.getStarExp(id));
    // At the top star there is nothing left to buy, so the box goes away.
    show(star < starLine.top(id), this.upStarAutoBuyCheck);
    for (const button of [stepBtn, breakBtn]) this.switchDotImg(button, ready);
  }
  private upStar(): void {
    const id = this.auxIdSel;
    const [itemId, need] = duePrice(starLine, id);
    if (!this.isActive) return;
    // A missing row is priced at 0, so a need of 0 counts as the end of the line too and no
    // request is sent.
    if (starLine.lv(id) >= starLine.top(id) || !need) return SN.AMTK('aux_maxlv_tip');
    // The callback runs the whole method again, so star and price are looked up afresh instead of
    // being reused from before the wait. `kind` is read only after the payment is settled.
    if (this.starPayment.settle({ itemId, need, buy: 'gold' }, () => this.upStar()))
      this.raise(XingjunUtil.type2UpType(Xingjun_Star)!, this.starPayment.kind);
  }

  protected refreshUpStageGrp(): void {
    const { auxIdSel: id, mgr } = this;
    const ofStage: Basics = [mgr.getUpstageHp(id), mgr.getUpstageAtk(id), mgr.getUpstageDef(id)];
    // These already include the growth of the star, since the manager overrides the getters.
    const ofLevel: Basics = [mgr.getUpHp(id), mgr.getUpAtk(id), mgr.getUpDef(id)];
    this.upStageLvLabel.text = String(mgr.getStageLv(id));
    fillBasics(this.xingjunAttrLabelList, ofStage);
    fillBasics(this.upStageAttrLabelList, ofLevel);
    // Made of the six values above only; the direct attack of the stages has no label here and is
    // not part of the figure.
    UIUtil.setFcComp(this.upStageFcComp, fcOfTotals(...ofStage) + fcOfTotals(...ofLevel));
    const { upStageBtn: stepBtn, upStageBreakBtn: breakBtn } = this;
    const { upStageCostGrp: costGrp, upStageCostImg: costImg, upStageCostLabel: costLabel } = this;
    const parts = { steps: this.upStageImgList, stepBtn, breakBtn, costGrp, costImg, costLabel };
    const ready = showSteps(parts, stageLine, id, mgr.getStageExp(id));
    for (const button of [stepBtn, breakBtn]) this.switchDotImg(button, ready);
    this.refreshActSkillComp();
  }
  /**
   * Left to the subclass, because the same skill also has a cell outside the stage tab and both
   * must look alike.
   */
  protected abstract refreshActSkillComp(): void;
  /** Sends without a check of its own: the server's refusal tells what is missing. */
  private upStage(): void {
    const id = this.auxIdSel;
    if (!this.isActive) return;
    // The stage line is paid in items only, so there is no auto-buy here as there is for the star.
    if (stageLine.lv(id) >= stageLine.top(id)) SN.AMTK('aux_maxlv_tip');
    else this.raise(XingjunUtil.type2UpType(Xingjun_Stage)!, Cost_ItemOnly);
  }

  protected refreshShenbingGrp(): void {
    const { auxIdSel: id, cfg, mgr } = this;
    // A price is a list of item and count; the shenbing uses just its first entry.
    const [[itemId, need]] = shenbingLine.price(id);
    const lv = shenbingLine.lv(id);
    const openLv = cfg.getShenbingOpenLv(id);
    // Compares the level of the xingjun, not that of the shenbing, which is `lv`.
    const isOpen = mgr.getLv(id) >= openLv;
    showcase(this.shenbingMcGrp, { model: cfg.getShenbingResKey(id) });
    this.refreshShenbingAttrs(lv);
    this.sbMakeCostImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.sbMakeCostLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
    showEnd(lv >= shenbingLine.top(id), [this.sbMakeCostGrp, this.sbMakeCostImg, this.sbMakeCostLabel], [this.sbMakeBtn]);
    // canRaise knows nothing of the opening level, so without `isOpen` the badge could invite a
    // tap that makeShenbing turns down.
    this.switchDotImg(this.sbMakeBtn, isOpen && canRaise(shenbingLine, id));
    // A string pattern replaces the first match only, so the text may hold LV just once.
    this.sbMakeTipLabel.text = isOpen ? '' : SN.GS('xingjun_make_lv_tip').replace('LV', String(openLv));
  }
  private refreshShenbingAttrs(lv: number): void {
    const { auxIdSel: id, cfg } = this;
    // Empty places stay in the list, so that the special attributes keep indexes 3 and 4 and meet
    // their own labels.
    const at = (level: number): AttrPair[] => Array.from({ length: XingjunUtil.SHENBING_ATTR_NUM }, (_, i) => cfg.getShenbingAttr(id, level, i + 1));
    // Two bounds: below the least level nothing counts as current, and at the top there is no
    // next. At level 3 of 10 the rows 3 and 4 are shown; at 10 the second list is empty.
    const now = lv < cfg.getShenbingMinLv(id) ? [] : at(lv);
    const next = lv < shenbingLine.top(id) ? at(lv + 1) : [];
    this.sbLvLabel.text = String(lv);
    fillAttrs(this.sbAttrLabelList, now, { ...valueForm, keepPlace: true, none: SN.GS('aux_skill_inactive') });
    fillAttrs(this.sbNextAttrLabelList, next, { ...valueForm, keepPlace: true, none: SN.GS('aux_skill_maxlv') });
    // Empty places were needed for the labels but have no attribute to price.
    UIUtil.setFcComp(this.sbFcComp, fcOfEach(now.filter(([attrType]) => attrType > 0)));
  }
  /**
   * The level of the shenbing is the aptitude count that the manager reads, which is why the
   * aptitude request makes it.
   */
  private makeShenbing(): void {
    const { auxType, auxIdSel: typeId } = this;
    const [[itemId, need]] = shenbingLine.price(typeId);
    // Tested before price and stock, so that a xingjun below the opening level gets this message
    // and is not sent to the shop.
    if (this.mgr.getLv(typeId) < this.cfg.getShenbingOpenLv(typeId)) return SN.AMTK('xingjun_make_lv_not_enough');
    if (shenbingLine.lv(typeId) >= shenbingLine.top(typeId) || !need) return SN.AMTK('aux_maxlv_tip');
    // Only the shortfall goes to the shop: with 30 held of 50 needed it asks for 20. Nothing is
    // requested from the server in that case.
    const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
    if (missing > 0) ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    else this.requestOnce(NetMsg_AUX2_ZiZhiPromote, { auxType, typeId }, () => this.changed());
  }
}

function fillBasics(labels: readonly Label[], values: Basics): void {
  // Each label needs a value at its index, so the list must not be longer than the three basics.
  labels.forEach((label, i) => (label.htmlText = attrLine([BASICS[i], values[i]], valueForm)));
}
