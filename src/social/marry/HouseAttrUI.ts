/*
 * Shows the house's three attribute totals beside what one more level would add, with the combined
 * capacity and a picture of the house. Each refresh takes level, experience and highest kind of
 * marriage from MarryMgr and leaves the sums to MarryUtil. The numbers are filled in first;
 * colours and hints then tell which of them count. The panel stores none of this, so a refresh is
 * enough to bring it up to date.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { setImageAndAnchor } from '../../boot/ui/images';
import type { BgComp } from '../../boot/ui/BgComp';
import { BROWN_COLOR1, GREEN_COLOR1, GREY_COLOR1 } from '../../common/uiColors';
import { type FcComp, setFcComp2 } from '../../common/uiFormat';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import type { Group, Image, Label } from '../../platform/ui/controls';
import { MarryCfg } from './MarryCfg';
import { MarryMgr } from './MarryMgr';
import { MarryUtil } from './MarryUtil';

/** What the couple's house gives now and at its next level. Attack and defense wait for grander kinds of marriage. */
export class HouseAttrUI extends PanelUILayer {
  readonly pskinName = 'houseAttrUISkin';
  declare bgComp: BgComp;
  declare houseImg: Image;
  declare fcComp: FcComp;
  declare hpLabel: Label;
  declare defenseTypeLabel: Label;
  declare defenseLabel: Label;
  declare defenseHintLabel: Label;
  declare atkTypeLabel: Label;
  declare atkLabel: Label;
  declare atkHintLabel: Label;
  /** What the next level adds. */
  declare nextGrp: Group;
  declare nextHpLabel: Label;
  declare nextDefenseLabel: Label;
  declare nextAtkLabel: Label;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
  }
  protected override refresh(): void {
    const mgr = MarryMgr.ins();
    const cfg = MarryCfg.ins();
    const kind = mgr.getMaxMarryId();
    const lv = mgr.getHouseLv();
    this.nextGrp.visible = lv < cfg.getHouseMaxLv();
    this.showAttr(AttrType_Hp, this.hpLabel, this.nextHpLabel);
    this.showAttr(AttrType_Defense, this.defenseLabel, this.nextDefenseLabel);
    this.showAttr(AttrType_Atk, this.atkLabel, this.nextAtkLabel);
    const { defenseTypeLabel, defenseHintLabel, atkTypeLabel, atkHintLabel } = this;
    // The amounts are written even while they don't count, only in grey. Defense counts from kind
    // 2 and attack from kind 4, so at kind 3 defense is green and attack is grey with its hint
    // shown.
    paint(MarryUtil.canActiveDefenseAttr(kind), defenseTypeLabel, defenseHintLabel, [this.defenseLabel, this.nextDefenseLabel]);
    paint(MarryUtil.canActiveAtkAttr(kind), atkTypeLabel, atkHintLabel, [this.atkLabel, this.nextAtkLabel]);
    setFcComp2(this.fcComp, MarryUtil.calcHouseTotalFc(lv, mgr.getHouseExp()));
    setImageAndAnchor(this.houseImg, cfg.getMarryHouseImgUrl(kind), 0.5, 0.5);
  }
  private showAttr(attrType: number, label: Label, nextLabel: Label): void {
    const mgr = MarryMgr.ins();
    const now = MarryUtil.calcHouseTotalAttrVal(mgr.getHouseLv(), attrType, mgr.getHouseExp());
    label.text = String(now);
    // The next level is reckoned with 0 experience, as at the moment it is reached, while the
    // present total includes the steps already made. With 130 now and 150 on reaching the next
    // level, this reads +20.
    nextLabel.text = `+${MarryUtil.calcHouseTotalAttrVal(mgr.getHouseLv() + 1, attrType, 0) - now}`;
  }
}

function paint(isActive: boolean, type: Label, hint: Label, values: readonly Label[]): void {
  hint.visible = !isActive;
  type.textColor = isActive ? BROWN_COLOR1 : GREY_COLOR1;
  for (const label of values) label.textColor = isActive ? GREEN_COLOR1 : GREY_COLOR1;
}
