import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { hexColor } from '../../common/uiColors';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import type { Image, Label } from '../../platform/ui/controls';
import { JieBaiCfg } from './JieBaiCfg';
import { JieBaiMgr } from './JieBaiMgr';
import { JieBaiUtil } from './JieBaiUtil';

const TYPE_COLOUR = hexColor('6a3705');
const VALUE_COLOUR = hexColor('047b0c');
/** The grades whose texts tell how defense and attack open. */
const DEFENSE_GRADE = 2;
const ATK_GRADE = 4;

/** What the common house gives, now and after the next step. */
export class JieBaiHouseDetailUI extends PanelUILayer {
  readonly pskinName = 'jieBaiHouseDetailUISkin';
  declare bgComp: BgComp;
  declare houseImg: Image;
  declare hpLabel: Label;
  declare nextHpLabel: Label;
  declare defenseTypeLabel: Label;
  declare defenseLabel: Label;
  declare nextDefenseLabel: Label;
  declare defenseLockLabel: Label;
  declare atkTypeLabel: Label;
  declare atkLabel: Label;
  declare nextAtkLabel: Label;
  declare atkLockLabel: Label;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
  }
  protected override refresh(): void {
    const mgr = JieBaiMgr.ins();
    const cfg = JieBaiCfg.ins();
    const grade = mgr.getHouseGrade() ?? 0;
    const now = mgr.getUpgradeHouseAttrs();
    const next = mgr.getUpgradeHouseAttrs(true);
    this.houseImg.source = JieBaiUtil.getHouseBgByGrade(grade);
    const show = (attrType: number, label: Label, nextLabel: Label): void => {
      label.text = String(now[attrType] ?? 0);
      nextLabel.text = String(next[attrType] ?? 0);
    };
    show(AttrType_Hp, this.hpLabel, this.nextHpLabel);
    show(AttrType_Defense, this.defenseLabel, this.nextDefenseLabel);
    show(AttrType_Atk, this.atkLabel, this.nextAtkLabel);
    this.defenseLockLabel.text = cfg.getHouseOpenLimitDesc(DEFENSE_GRADE);
    this.atkLockLabel.text = cfg.getHouseOpenLimitDesc(ATK_GRADE);
    const open = cfg.getHouseAttrTypeByGrade(grade).length;
    if (open >= 2) unlock(this.defenseLockLabel, this.defenseTypeLabel, [this.defenseLabel, this.nextDefenseLabel]);
    if (open >= 3) unlock(this.atkLockLabel, this.atkTypeLabel, [this.atkLabel, this.nextAtkLabel]);
  }
}

/** A locked row keeps the colours of the skin. */
function unlock(lock: Label, type: Label, values: readonly Label[]): void {
  lock.visible = false;
  type.textColor = TYPE_COLOUR;
  for (const label of values) label.textColor = VALUE_COLOUR;
}
