/*
 * Shows up to four skills of a growth line, with the attributes of the selected one now and a
 * level higher, and raises it for skill books. `skillIdSel` is the shared state: a tap on a cell
 * changes it through `selSkill`, and `refresh` redraws attributes, cells, price and selection
 * frame from it. Levels and attributes come from the line's manager, while price, top and
 * readiness come from `skillLine`. A change in the bag redraws the price part alone.
 */
import { AuxDotTypeMgr } from '../../app/dot/AuxDotTypeMgr';
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { fillAttrs } from '../../common/growth/attrLines';
import { canRaise } from '../../common/growth/Line';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import type { ItemCell } from '../../common/item/ItemCell';
import * as UIUtil from '../../common/UIUtil';
import { SN } from '../../boot/SN';
import { AuxType_tiannv } from '../../ids/auxTypes';
import { NetMsg_AUX_onAuxInfoNty, NetMsg_AUX_upgradeSkill, NetMsg_BAG_onItemChange } from '../../ids/netMessages';
import type { Button, Group, Image, Label, Parts } from '../../platform/ui/controls';
import { ShopUtil } from '../../shop/base/ShopUtil';
import { AuxMgr } from './AuxMgr';
import type { AuxSkillCell } from './AuxSkillCell';
import { auxType2Str, isOfTiannv } from './auxTypes';
import { skillLine } from './lineSteps';

/** The skills of a growth line: what they give, and a level more for skill books. */
export class AuxSkillUI extends PanelUILayer<{ auxType: number; skillId: number }> {
  readonly pskinName = 'auxSkillUISkin';
  protected override readonly redrawsOn = [NetMsg_AUX_onAuxInfoNty];
  declare bgComp?: BgComp;
  declare titleLabel: Label;
  declare skillCompList: Parts<AuxSkillCell, 4>;
  declare selImg: Image;
  declare nameLabel: Label;
  /** What the present level gives. */
  declare effGrp1: Group;
  declare curAttr1Label: Label;
  declare curAttr2Label: Label;
  declare curAttr3Label: Label;
  /** What the next level gives; this group moves up while the skill is not learnt. */
  declare effGrp2: Group;
  declare nextTitleLabel: Label;
  declare nextAttr1Label: Label;
  declare nextAttr2Label: Label;
  declare nextAttr3Label: Label;
  declare maxLvLabel: Label;
  declare upgradeGrp: Group;
  declare itemComp: ItemCell;
  declare itemNameLabel: Label;
  declare costLabel: Label;
  declare countLabel: Label;
  declare upBtn: Button;
  /**
   * The fields below are filled in order and use `auxType`, so it has to stay ahead of them.
   */
  private readonly auxType = this.data.auxType;
  private readonly upgradeSkillItemId = AuxMgr.ins().getMgr(this.auxType).getUpgradeSkillItemId();
  private readonly line = skillLine(this.auxType);
  private skillIdSel = this.data.skillId;
  private effGrp1PosY = 0;
  private effGrp2PosY = 0;

  private get skillIds(): number[] {
    return AuxMgr.ins().getMgr(this.auxType).getSkillIds();
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // The companions of the tiannv share her title.
    this.titleLabel.text = UIUtil.getTitleStr(`${auxType2Str(isOfTiannv(this.auxType) ? AuxType_tiannv : this.auxType)}jineng`);
    // The id is looked up at the tap, so the cells need no new listeners when the list of skills
    // changes.
    this.skillCompList.forEach((comp, i) => comp.iconImg.aett(() => this.selSkill(this.skillIds[i])));
    // Both places must be noted before the first `refreshAttr`, which moves `effGrp2`; read later,
    // they could already be the shifted ones.
    this.effGrp1PosY = this.effGrp1.y;
    this.effGrp2PosY = this.effGrp2.y;
    this.itemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(this.upgradeSkillItemId));
    this.bindTap(this.upBtn, () => this.upgradeSkill());
    this.addDotImg(this.upBtn);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_BAG_onItemChange, () => this.refreshUpgradeGrp());
  }
  protected override regDots(): void {
    const dots = AuxDotTypeMgr.ins().getAuxDotType(this.auxType);
    // A line without badge types of its own simply shows no badges.
    if (!dots) return;
    this.regDot(dots.sub_aux_ui_skill_comp1, this.skillCompList[0]);
    this.regDot(dots.sub_aux_ui_skill_comp2, this.skillCompList[1]);
    this.regDot(dots.sub_aux_ui_skill_comp3, this.skillCompList[2]);
    this.regDot(dots.sub_aux_ui_skill_comp4, this.skillCompList[3]);
  }

  selSkill(skillId: number): void {
    // A second tap on the selected skill costs no redraw.
    if (skillId === this.skillIdSel) return;
    this.skillIdSel = skillId;
    this.refresh();
  }
  skillId2index(skillId: number): number {
    // An id that is not in the list gives -1, which becomes 0, so the frame then stands on the
    // first cell.
    return Math.max(this.skillIds.indexOf(skillId), 0);
  }

  protected override refresh(): void {
    this.refreshAttr();
    this.refreshSkillCells();
    this.refreshUpgradeGrp();
    const at = this.skillCompList[this.skillId2index(this.skillIdSel)];
    // Centres the frame on the icon, whose position counts from its cell. With a cell at 200, an
    // icon at 5 that is 80 wide and a frame 100 wide, x is 200 - 10 + 5 = 195.
    this.selImg.x = at.x + (at.iconImg.width - this.selImg.width) / 2 + at.iconImg.x;
    this.selImg.y = at.y + (at.iconImg.height - this.selImg.height) / 2 + at.iconImg.y;
  }
  /**
   * Three cases: at level 0 only the next level shows, in the upper place and titled with the
   * stage that unlocks it; between, both groups show; at the top the present level stays, with the
   * label for the highest level.
   */
  private refreshAttr(): void {
    const cfg = AuxMgr.ins().getCfg(this.auxType);
    const mgr = AuxMgr.ins().getMgr(this.auxType);
    const skillId = this.skillIdSel;
    const lv = mgr.getSkillLv(this.skillIdSel);
    const isTop = lv >= cfg.getMaxSkillLv();
    this.nameLabel.text = cfg.getSkillName(skillId);
    this.effGrp1.visible = lv > 0;
    this.effGrp2.visible = !isTop;
    this.effGrp2.y = lv > 0 ? this.effGrp2PosY : this.effGrp1PosY;
    this.maxLvLabel.visible = isTop;
    this.nextTitleLabel.text = lv > 0 ? SN.GS('xiayiji') : cfg.getSkillUnlockLv(skillId) + SN.GS('aux_skill_active');
    fillAttrs([this.curAttr1Label, this.curAttr2Label, this.curAttr3Label], mgr.getSkillAttrs(skillId, lv), { sep: '+' });
    // At the top this still asks for a level beyond the last, but the group that holds the labels
    // is hidden.
    fillAttrs([this.nextAttr1Label, this.nextAttr2Label, this.nextAttr3Label], mgr.getSkillAttrs(skillId, lv + 1), { sep: '+' });
  }
  private refreshSkillCells(): void {
    const ids = this.skillIds;
    this.skillCompList.forEach((comp, i) => {
      // A line with fewer than four skills hides the cells left over, and `show` is not called
      // without an id.
      comp.visible = i < ids.length;
      if (comp.visible) comp.show(this.auxType, ids[i]);
    });
  }
  private refreshUpgradeGrp(): void {
    const skillId = this.skillIdSel;
    // Only the first item of the price is shown and checked here.
    const [[itemId, cost]] = this.line.price(skillId);
    const lv = this.line.lv(skillId);
    // Hidden for a skill that is not learnt, since books raise a skill but do not unlock it, and
    // hidden again at the top level.
    this.upgradeGrp.visible = lv > 0 && lv < this.line.top(skillId);
    UIUtil.initBagItem2ById(this.itemComp, itemId);
    this.itemNameLabel.text = BagCfg.ins().getItemName(itemId);
    this.costLabel.text = `*${cost}`;
    const held = BagMgr.ins().getItemCountByItemId(itemId);
    this.countLabel.text = String(held);
    this.countLabel.textColor = held >= cost ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
    this.switchDotImg(this.upBtn, canRaise(this.line, skillId));
  }

  upgradeSkill(): void {
    const { auxType, skillIdSel: skillId } = this;
    const [[itemId, cost]] = this.line.price(skillId);
    // Zero or less when enough books are held. With a cost of 5 and 3 held, 2 are missing, and the
    // shop or source panel opens for those 2 instead of a request.
    const missing = cost - BagMgr.ins().getItemCountByItemId(itemId);
    // Stands before the shop call, so that an unlearnt skill or one without a price does not send
    // the player to buy books.
    if (this.line.lv(skillId) <= 0 || cost <= 0) return;
    if (missing > 0) ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    else this.requestOnce(NetMsg_AUX_upgradeSkill, { auxType, skillId }, () => this.refresh());
  }
}
