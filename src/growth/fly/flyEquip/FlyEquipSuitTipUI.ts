/*
 * Computes which level of the set bonus is active and which comes next, and writes both as three
 * attribute lines. The level is that of the lowest worn piece, so a single weak or empty slot
 * holds back the set. `refresh` clamps the levels before `bonus` looks them up in the config.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { attrName } from '../../../common/uiFormat';
import { fillWords } from '../../../common/fillMarkup';
import { AttrType_DmgAdd, AttrType_DmgDel, AttrType_Hp } from '../../../ids/attrTypes';
import type { Image, Label, Parts } from '../../../platform/ui/controls';
import { FlyEquipCfg } from './FlyEquipCfg';
import { FlyEquipMgr } from './FlyEquipMgr';

/** What a full set of fly equipment gives, now and at the next level. */
export class FlyEquipSuitTipUI extends PanelUILayer {
  readonly pskinName = 'flyEquipSuitTipUISkin';
  declare stateImg: Image;
  declare curLabel: Label;
  declare curAttrLabelList: Parts<Label, 3>;
  declare nextLabel: Label;
  declare nextAttrLabelList: Parts<Label, 3>;

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const min = FlyEquipCfg.ins().getEquipmentSuitMinLv();
    const max = FlyEquipCfg.ins().getEquipmentSuitMaxLv();
    // Capped, so that pieces above the last set level still read its bonus.
    const lv = Math.min(FlyEquipMgr.ins().getFlyEquipedMinLv(), max);
    // An empty slot makes the level 0, and the second test keeps that inactive even if the lowest
    // set level were 0.
    const active = lv >= min && lv > 0;
    // With set levels 2 to 5, level 0 points to 2, level 2 to 3, and level 5 stays at 5.
    const next = Math.min(Math.max(lv + 1, min), max);
    this.stateImg.source = active ? '75yijihuo' : '67weijihuo';
    this.curLabel.htmlText = active ? levelText('flyequip_adorned_activate_prop', lv) : SN.GS('wu');
    this.nextLabel.htmlText = levelText('flyequip_adorn_activate_prop', next);
    write(this.curAttrLabelList, active ? bonus(lv) : []);
    write(this.nextAttrLabelList, bonus(next));
  }
}

const levelText = (key: string, lv: number): string => fillWords(SN.GS(key), { NUM: lv });
/**
 * Labels without a line are emptied, so an empty list clears what an earlier draw left.
 */
const write = (labels: readonly Label[], lines: readonly string[]): void => labels.forEach((label, i) => (label.text = lines[i] ?? ''));
function bonus(lv: number): string[] {
  const cfg = FlyEquipCfg.ins();
  // The config holds hundredths of a percent: 150 becomes 1.50%.
  const percent = (hundredths: number): string => `${(hundredths / 100).toFixed(2)}%`;
  return [
    `${attrName(AttrType_Hp)}：${cfg.getEquipmentSuitHp(lv)}`,
    `${attrName(AttrType_DmgAdd)}：${percent(cfg.getEquipmentSuitDmgAdd(lv))}`,
    `${attrName(AttrType_DmgDel)}：${percent(cfg.getEquipmentSuitDmgDel(lv))}`,
  ];
}
