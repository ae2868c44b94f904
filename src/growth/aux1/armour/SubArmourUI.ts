/*
 * Serves all three lines with one page; armourTabType decides the item, the texts and which button
 * is visible. The line object supplies level, top, price and needed companion level for a part,
 * and refresh draws the cells, the attributes and the price from it. The four buttons meet in up,
 * which checks these values before it sends a request. The page changes no levels itself: the new
 * state arrives with the messages in redrawsOn.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { openSources } from '../../../common/source/sources';
import * as UIUtil from '../../../common/UIUtil';
import { Cost_ItemOnly } from '../../../ids/costs';
import * as Net from '../../../ids/netMessages';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { Aux2Mgr } from '../../aux2/Aux2Mgr';
import { auxType2Str } from '../auxTypes';
import * as Kinds from './armourKinds';
import { armourLine, canRaisePart } from './armourLine';
import { armourLook } from './armourLook';
import { ArmourMgr } from './ArmourMgr';
import type { ArmourPartCell } from './ArmourPartCell';
import { ArmourUtil } from './ArmourUtil';

interface Data {
  auxType: number;
  typeId: number;
  armourTabType: Kinds.ArmourLineKind;
}

/** One way to raise the parts of a companion's armour. On the first, its parts are composed too. */
export class SubArmourUI extends PanelUILayer<Data> {
  readonly pskinName = 'subArmourUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_ARMOUR_onArmourInfoNty, Net.NetMsg_ARMOUR_onSingleArmourInfoNty, Net.NetMsg_BAG_onItemChange];
  declare titleLabel: Label;
  declare partCompList: Parts<ArmourPartCell>;
  declare nameLabel: Label;
  declare curAttr1Label: Label;
  declare curAttr2Label: Label;
  declare curAttr3Label: Label;
  /** Hidden at the top. */
  declare nextGrp: Group;
  declare nextAttr1Label: Label;
  declare nextAttr2Label: Label;
  declare nextAttr3Label: Label;
  /** How much more the stage gives at the present star. */
  declare percentGrp: Group;
  declare percentLabel: Label;
  /** The price with its caption. */
  declare costGrp?: Group;
  declare costImg: Image;
  declare costLabel: Label;
  declare srcLabel: Label;
  declare composeBtn: Button;
  declare upstageBtn: Button;
  declare upstarBtn: Button;
  declare cuilianBtn: Button;
  private partSel: number = Kinds.ArmourTypeList[0];
  private readonly armourBaseMgr = ArmourMgr.ins().getMgr(this.data.auxType);
  /**
   * Made once from this.data, which the base constructor must have stored before the fields are
   * set up. The kind stays the same for the life of the page.
   */
  private readonly line = armourLine(this.data.auxType, this.data.typeId, this.data.armourTabType);

  protected override initCommon(): void {
    this.titleLabel.text = UIUtil.getTitleStr(ArmourUtil.ArmourType2TitleStr(this.data.armourTabType));
    // Cells and ArmourTypeList run in parallel: cell i stands for the part at index i, here and in
    // refreshParts.
    this.partCompList.forEach((comp, i) => comp.iconImg.aett(() => this.selPart(Kinds.ArmourTypeList[i])));
    // The order matters, because the index plus 1 becomes the operateType of the request.
    // upstarBtn at index 2 sends 3; swapping two buttons would ask for the wrong operation.
    [this.composeBtn, this.upstageBtn, this.upstarBtn, this.cuilianBtn].forEach((button, i) => {
      this.bindTap(button, () => this.up(i + 1));
      this.addDotImg(button);
    });
    this.bindTap(this.srcLabel, () => this.openSource());
    // Icon and source link are set once, as the item depends on the line and not on the chosen
    // part.
    this.costImg.source = BagCfg.ins().getMoneyIconUrl(this.itemId);
    UIUtil.underlineByItemId(this.itemId, this.srcLabel);
  }

  private get itemId(): number {
    // Stars have an item of their own; the other two lines both use the fragments.
    const isStar = this.data.armourTabType === Kinds.Armour_Star;
    return isStar ? this.armourBaseMgr.getArmourUpstarItemId() : this.armourBaseMgr.getArmourFragItemId();
  }
  private selPart(part: number): void {
    if (part === this.partSel) return;
    this.partSel = part;
    this.refresh();
  }

  protected override refresh(): void {
    this.refreshParts();
    this.refreshDetail();
    this.refreshGrp();
  }
  private refreshParts(): void {
    const { auxType, typeId, armourTabType } = this.data;
    this.partCompList.forEach((comp, i) => {
      const part = Kinds.ArmourTypeList[i];
      const lit = canRaisePart(auxType, typeId, armourTabType, part);
      comp.show({ ...armourLook(auxType, typeId, part), level: this.levelText(part), sel: part === this.partSel, lit });
    });
  }
  private levelText(part: number): string {
    const { armourTabType } = this.data;
    // The stage line shows no level on its cells. The others show a word and the number, so star 2
    // ends in +2.
    if (armourTabType === Kinds.Armour_Stage) return '';
    const word = armourTabType === Kinds.Armour_Star ? SN.GS('xing') + SN.GS('ji') : SN.GS('cuilian');
    return `${word}+${this.line.lv(part)}`;
  }

  /** What the part has now, and what it will have one step later. */
  private refreshDetail(): void {
    const { partSel: part, line } = this;
    const { auxType, typeId, armourTabType } = this.data;
    const lv = line.lv(part);
    // Takes the level as a parameter, so the same call serves the present level and the next.
    const attrsAt = (level: number): ReturnType<typeof this.armourBaseMgr.getPartAttrs> =>
      this.armourBaseMgr.getPartAttrs(typeId, part, armourTabType, level);
    this.nameLabel.text = armourLook(auxType, typeId, part).name;
    fillAttrs([this.curAttr1Label, this.curAttr2Label, this.curAttr3Label], attrsAt(lv), { sep: '+', none: SN.GS('wu') });
    // At level 2 of 3 the group shows what level 3 gives. At 3 it is hidden, and the attributes of
    // a level past the top are not asked for.
    this.nextGrp.visible = lv < line.top(part);
    if (this.nextGrp.visible) fillAttrs([this.nextAttr1Label, this.nextAttr2Label, this.nextAttr3Label], attrsAt(lv + 1), { sep: '+' });
    this.percentGrp.visible = armourTabType === Kinds.Armour_Star;
    // The table counts in ten-thousandths: 5000 becomes 0.5, half as much again as the stage
    // gives.
    this.percentLabel.text = `+${UIUtil.percentStr(ArmourMgr.ins().getCfg(auxType).getUpstarPercentage(part, lv) / 10000)}`;
  }
  private refreshGrp(): void {
    const { auxType, typeId, armourTabType: kind } = this.data;
    // Takes the first entry of the price alone. This runs before the check for the top, so price
    // has to return an entry there as well, or the destructuring throws.
    const [[itemId, need]] = this.line.price(this.partSel);
    const active = this.armourBaseMgr.isArmourActive(typeId, this.partSel);
    // On the stage line, composing and raising exclude each other: the part must exist before its
    // stage can rise.
    this.composeBtn.visible = kind === Kinds.Armour_Stage && !active;
    this.upstageBtn.visible = kind === Kinds.Armour_Stage && active;
    this.upstarBtn.visible = kind === Kinds.Armour_Star;
    this.cuilianBtn.visible = kind === Kinds.Armour_Cuilian;
    showHeld(this.costLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
    const isTop = this.line.lv(this.partSel) >= this.line.top(this.partSel);
    const buttons = [this.composeBtn, this.upstageBtn, this.upstarBtn, this.cuilianBtn];
    showEnd(isTop, [this.costGrp, this.costImg, this.costLabel, this.srcLabel], buttons);
    const lit = canRaisePart(auxType, typeId, kind, this.partSel);
    // All four get the same dot, since the conditions above choose just one of them for this line
    // and part.
    for (const button of buttons) this.switchDotImg(button, lit);
  }

  private openSource(): void {
    openSources(this.itemId);
  }
  /** 1 composes the part, 2 raises its stage, 3 its star, 4 tempers it. */
  private up(operateType: number): void {
    const { line, partSel: part } = this;
    const { auxType, typeId } = this.data;
    // The level of the companion is checked first, so a player who lacks both level and items is
    // told about the level and not sent to buy.
    if (Aux2Mgr.ins().getMgr(auxType).getLv(typeId) < line.needLv(part)) return this.tellNeededLv();
    if (line.lv(part) >= line.top(part)) return SN.AMTK('aux_maxlv_tip');
    const [[itemId, need]] = line.price(part);
    const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
    // A price of 0 ends here without a message. Without this line it would count as paid, since
    // nothing is missing, and a request would go out.
    if (!need) return;
    // With 5 needed and 3 held, 2 are missing: the sources open, then the way to get those 2, and
    // nothing is sent.
    if (missing > 0) {
      this.openSource();
      return ShopUtil.openItemSrcOrBuyUI(itemId, missing, BagCfg.ins().getItemName(itemId) + SN.GS('aux_item_count_not_enough'));
    }
    // Further taps send nothing while this request is open, so a quick second tap cannot pay for
    // the next level too.
    this.requestOnce(Net.NetMsg_ARMOUR_ArmourUpgrade, { auxType, typeId, partType: part, operateType, costType: Cost_ItemOnly });
  }
  private tellNeededLv(): void {
    const { auxType, typeId } = this.data;
    const name = SN.GS(auxType2Str(auxType));
    // A part not composed yet has its own message, without a level. Otherwise LV and PARAM in the
    // tip are replaced: with a needed level of 3, it names the companion and 3.
    if (!this.armourBaseMgr.isArmourActive(typeId, this.partSel)) return SN.AMT(name + SN.GS('armour_stage_not_enough'));
    const tip = SN.GS('armour_equip_upgrade_tip').replace('LV', String(this.line.needLv(this.partSel)));
    SN.AMT(tip.replace('PARAM', name));
  }
}
