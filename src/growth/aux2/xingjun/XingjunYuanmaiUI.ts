/*
 * Draws the stage of one xingjun and sends the request that raises it. The id is fixed when the
 * panel is built, and each refresh reads the stage, its exp and the skill afresh from the manager
 * and the tables. Price, fullness and top come from `stageLine`: `showSteps` uses it for the
 * display and `up` for the tap, so both speak of the same step or break. A tap changes no state
 * here; the new stage shows once the manager has it.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { SN } from '../../../boot/SN';
import { BagMgr } from '../../../common/item/BagMgr';
import { standFigure } from '../../../common/model/standFigure';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_xingjun } from '../../../ids/auxTypes';
import { Cost_ItemOnly } from '../../../ids/costs';
import { NetMsg_AUX2_onAux2InstanceInfoNty, NetMsg_AUX2_Upgrade, NetMsg_BAG_onItemChange } from '../../../ids/netMessages';
import { Panel_Aux2SkillTip2UI, Panel_SysDescUI, Panel_XingjunDetailUI } from '../../../ids/panels';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { Aux2Mgr } from '../Aux2Mgr';
import { Aux2SkillTip2UI } from '../Aux2SkillTip2UI';
import type { Aux2XingjunCfg } from './Aux2XingjunCfg';
import type { Aux2XingjunMgr } from './Aux2XingjunMgr';
import { showSteps } from './breakSteps';
import { duePrice, stageLine } from './lines';
import { Xingjun_Stage, XingjunUtil } from './XingjunUtil';

/** Raises the stage of a xingjun, and its active skill with it. */
export class XingjunYuanmaiUI extends PanelUILayer<{ auxIdSel: number }> {
  readonly pskinName = 'xingjunYuanmaiUISkin';
  /**
   * Both are needed: the stage and its exp come with the instance info, while the held count
   * beside the price and the dots depend on the bag.
   */
  protected override readonly redrawsOn = [NetMsg_AUX2_onAux2InstanceInfoNty, NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare descBtn?: Button;
  declare detailBtn: Button;
  declare nameLabel: Label;
  declare mcGrp: Group;
  declare upStageLvLabel: Label;
  /**
   * `showSteps` lights picture i while i is below exp / UPGRADE_EXP, so a step just begun counts:
   * at three and a half steps, four are lit.
   */
  declare upStageImgList: Parts<Image, 10>;
  /** The price with its caption. */
  declare upStageCostGrp?: Group;
  declare upStageCostImg: Image;
  declare upStageCostLabel: Label;
  declare upStageBtn: Button;
  declare upStageBreakBtn: Button;
  declare upStageSkillGrp: Group;
  declare upStageSkillIconImg: Image;
  declare upStageSkillNameLabel: Label;
  declare upStageNextSkillGrp: Group;
  declare upStageNextSkillIconImg: Image;
  declare upStageNextSkillNameLabel: Label;

  /**
   * Read once in a field initializer, so `data` must already be set when the base constructor
   * returns.
   */
  private readonly id = this.data.auxIdSel;
  private get mgr(): Aux2XingjunMgr {
    return Aux2Mgr.ins().getMgr(AuxType_xingjun);
  }
  private get cfg(): Aux2XingjunCfg {
    return Aux2Mgr.ins().getCfg(AuxType_xingjun);
  }
  private get skillId(): number {
    return this.cfg.getActSkillId(this.id);
  }

  protected override initCommon(): void {
    const { id } = this;
    this.bindFrame(this.bgComp);
    this.bindPanel(this.descBtn, Panel_SysDescUI, { key: 'xingjun_shengpin_desc' });
    this.bindPanel(this.detailBtn, Panel_XingjunDetailUI, { typeId: id });
    this.bindTap(this.upStageSkillGrp, () => this.openSkillTip(0), false);
    this.bindTap(this.upStageNextSkillGrp, () => this.openSkillTip(1), false);
    // Both buttons share one handler, since `duePrice` itself finds out whether the step or the
    // break is due.
    for (const button of [this.upStageBtn, this.upStageBreakBtn]) {
      this.bindTap(button, () => this.up());
      this.addDotImg(button);
    }
    standFigure(this.mcGrp, { [AuxType_xingjun]: id });
    this.nameLabel.text = this.mgr.getName(id);
    UIUtil.initAuxColourItemName(this.nameLabel, id, AuxType_xingjun, true);
  }
  /**
   * Level 1 is the least that can be told: at stage 0 both tips open at level 1, at stage 2 they
   * open at 2 and 3.
   */
  private openSkillTip(later: 0 | 1): void {
    const lv = Math.max(this.mgr.getStageLv(this.id) + later, 1);
    openPanel(Panel_Aux2SkillTip2UI, Aux2SkillTip2UI.genTipData(AuxType_xingjun, this.skillId, lv, this.id));
  }

  protected override refresh(): void {
    this.refreshUpStageGrp();
    this.refreshActSkillComp();
  }
  private refreshUpStageGrp(): void {
    const { id, mgr, upStageBtn: stepBtn, upStageBreakBtn: breakBtn } = this;
    const { upStageCostGrp: costGrp, upStageCostImg: costImg, upStageCostLabel: costLabel } = this;
    this.upStageLvLabel.text = String(mgr.getStageLv(id));
    const parts = { steps: this.upStageImgList, stepBtn, breakBtn, costGrp, costImg, costLabel };
    // `showSteps` has to stand first: it also draws the steps and the price, and with `isActive`
    // before it a xingjun that is not active would be left undrawn.
    const ready = showSteps(parts, stageLine, id, mgr.getStageExp(id)) && mgr.isActive(id);
    for (const button of [stepBtn, breakBtn]) this.switchDotImg(button, ready);
  }
  private refreshActSkillComp(): void {
    const { cfg, skillId } = this;
    const stage = this.mgr.getStageLv(this.id);
    const icon = cfg.getActSkillIconUrl(skillId);
    const name = (lv: number): string => cfg.getActSkillName(skillId) + UIUtil.fontTag(UIUtil.GREEN_COLOR1_STR, `Lv${Math.max(lv, 1)}`);
    // Stage 0 counts as level 1, as in `name`. With a top of 5, stage 4 still announces Lv5, and
    // stage 5 shows the text for the top instead.
    const rises = cfg.getActSkillMaxLv() > Math.max(stage, 1);
    this.upStageSkillIconImg.source = icon;
    this.upStageSkillNameLabel.htmlText = name(stage);
    this.upStageNextSkillIconImg.source = rises ? icon : '';
    this.upStageNextSkillNameLabel.htmlText = rises ? name(stage + 1) : SN.GS('aux_skill_maxlv');
  }

  /**
   * The order of the checks decides what the player is told: nothing if the xingjun is not active,
   * then that the top is reached, and only then what the bag lacks.
   */
  private up(): void {
    const { id: typeId, mgr } = this;
    if (!mgr.isActive(typeId)) return;
    const [itemId, need] = duePrice(stageLine, typeId);
    // A price of 0 is treated like the top, so a stage without a cost ends in the tip and not in a
    // free request.
    if (stageLine.lv(typeId) >= stageLine.top(typeId) || !need) return SN.AMTK('aux_maxlv_tip');
    const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
    // With 5 needed and 3 held, the shop is asked for the 2 that lack; holding more than needed
    // makes the difference negative and lets the request through.
    if (missing > 0) return ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    const type = XingjunUtil.type2UpType(Xingjun_Stage);
    // Step and break go out as the same request, with type 6; it names neither the price nor which
    // of the two is meant.
    this.requestOnce(NetMsg_AUX2_Upgrade, { auxType: AuxType_xingjun, costType: Cost_ItemOnly, typeId, type }, () => this.refresh());
  }
}
