import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { attrName } from '../../../common/uiFormat';
import { fillWords } from '../../../common/fillMarkup';
import { AttrType_DmgAdd, AttrType_DmgDel, AttrType_Hp } from '../../../ids/attrTypes';
import type { Image, Label } from '../../../platform/ui/controls';
import { FlyEquipCfg } from './FlyEquipCfg';
import { FlyEquipMgr } from './FlyEquipMgr';

/** What a full set of fly equipment gives, now and at the next level. */
export class FlyEquipSuitTipUI extends PanelUILayer {
  readonly pskinName = 'flyEquipSuitTipUISkin';
  declare stateImg: Image;
  declare curLabel: Label;
  declare curAttrLabel1: Label;
  declare curAttrLabel2: Label;
  declare curAttrLabel3: Label;
  declare nextLabel: Label;
  declare nextAttrLabel1: Label;
  declare nextAttrLabel2: Label;
  declare nextAttrLabel3: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const min = FlyEquipCfg.ins().getEquipmentSuitMinLv();
    const max = FlyEquipCfg.ins().getEquipmentSuitMaxLv();
    const lv = Math.min(FlyEquipMgr.ins().getFlyEquipedMinLv(), max);
    const active = lv >= min && lv > 0;
    const next = Math.min(Math.max(lv + 1, min), max);
    this.stateImg.source = active ? '75yijihuo' : '67weijihuo';
    this.curLabel.htmlText = active ? levelText('flyequip_adorned_activate_prop', lv) : SN.GS('wu');
    this.nextLabel.htmlText = levelText('flyequip_adorn_activate_prop', next);
    write([this.curAttrLabel1, this.curAttrLabel2, this.curAttrLabel3], active ? bonus(lv) : []);
    write([this.nextAttrLabel1, this.nextAttrLabel2, this.nextAttrLabel3], bonus(next));
  }
}

const levelText = (key: string, lv: number): string => fillWords(SN.GS(key), { NUM: lv });
const write = (labels: readonly Label[], lines: readonly string[]): void => labels.forEach((label, i) => (label.text = lines[i] ?? ''));
function bonus(lv: number): string[] {
  const cfg = FlyEquipCfg.ins();
  const percent = (hundredths: number): string => `${(hundredths / 100).toFixed(2)}%`;
  return [
    `${attrName(AttrType_Hp)}：${cfg.getEquipmentSuitHp(lv)}`,
    `${attrName(AttrType_DmgAdd)}：${percent(cfg.getEquipmentSuitDmgAdd(lv))}`,
    `${attrName(AttrType_DmgDel)}：${percent(cfg.getEquipmentSuitDmgDel(lv))}`,
  ];
}
