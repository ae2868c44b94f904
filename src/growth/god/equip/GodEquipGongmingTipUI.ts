/*
 * Fills a tip with two kinds of bonus. Level resonance has four attributes; the chain has seven,
 * which depend on how many parts are worn and are shown twice, for the present number and for the
 * next. `levelResonance` and `chain` build the lists of attributes, `numberedLabels` collects the
 * matching labels, and `fillAttrs` brings the two together at each refresh.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import type { AttrPair } from '../../../common/growth/fcSums';
import * as Attr from '../../../ids/attrTypes';
import type { Label } from '../../../platform/ui/controls';
import { EquipmentTypeList } from '../../../role/equip/slots';
import { GodEquipCfg } from './GodEquipCfg';
import { GodEquipMgr } from './GodEquipMgr';

/** What god equipment gives by the levels of all parts together, and by how many of them wear it. */
export class GodEquipGongmingTipUI extends PanelUILayer {
  readonly pskinName = 'godEquipGongmingTipUISkin';
  declare totalLvLabel: Label;
  declare gongming1Label: Label;
  declare gongming2Label: Label;
  declare gongming3Label: Label;
  declare gongming4Label: Label;
  declare liansuoLabel: Label;
  declare nextLiansuoLabel: Label;
  declare liansuo1Label: Label;
  declare liansuo2Label: Label;
  declare liansuo3Label: Label;
  declare liansuo4Label: Label;
  declare liansuo5Label: Label;
  declare liansuo6Label: Label;
  declare liansuo7Label: Label;
  declare nextLiansuo1Label: Label;
  declare nextLiansuo2Label: Label;
  declare nextLiansuo3Label: Label;
  declare nextLiansuo4Label: Label;
  declare nextLiansuo5Label: Label;
  declare nextLiansuo6Label: Label;
  declare nextLiansuo7Label: Label;

  protected override initCommon(): void {
    // The panel passes itself as the target, so it needs no close button of its own.
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const worn = GodEquipMgr.ins().getGodEquipedNum();
    // The next number stops at the count of parts: with ten parts, 3 worn gives 4, while 10 stays
    // 10 and both blocks then show the same values.
    const next = Math.min(worn + 1, EquipmentTypeList.length);
    this.totalLvLabel.text = GodEquipMgr.ins().getGodEquipTotalLv() + SN.GS('ji');
    // The label counts here and below match the lengths of the lists, 4 and 7. An attribute added
    // to a list needs another label in the skin and a higher count.
    fillAttrs(this.numberedLabels('gongming', 4), levelResonance(), { sep: ': ' });
    this.liansuoLabel.htmlText = SN.GS('godequip_adorned_activate_prop').replace('NUM', String(worn));
    this.nextLiansuoLabel.htmlText = SN.GS('godequip_adorn_activate_prop').replace('NUM', String(next));
    fillAttrs(this.numberedLabels('liansuo', 7), chain(worn), { sep: ': ' });
    fillAttrs(this.numberedLabels('nextLiansuo', 7), chain(next), { sep: ': ' });
  }
  private numberedLabels(stem: 'gongming' | 'liansuo' | 'nextLiansuo', count: number): Label[] {
    // Puts the names together from the stem and a number starting at 1: 'liansuo' with 7 gives
    // liansuo1Label to liansuo7Label. The cast names one label just to satisfy the type check, so
    // a count above the declared labels would yield undefined without a type error.
    return Array.from({ length: count }, (_, i) => this[`${stem}${i + 1}Label` as 'liansuo1Label']);
  }
}

/**
 * The order of the entries decides the order in which the attributes are handed to the gongming
 * labels.
 */
function levelResonance(): AttrPair[] {
  const cfg = GodEquipCfg.ins();
  return [
    [Attr.AttrType_Hp, cfg.getGongmingHp()],
    [Attr.AttrType_Speed, cfg.getGongmingSpeed()],
    [Attr.AttrType_DirectAtk, cfg.getGongmingDirect_atk()],
    [Attr.AttrType_DirectAtkDel, cfg.getGongmingDirect_atk_del()],
  ];
}
/**
 * The number of worn parts is a parameter, and not read from the manager, because the same list is
 * needed for a number not yet reached.
 */
function chain(worn: number): AttrPair[] {
  const cfg = GodEquipCfg.ins();
  return [
    [Attr.AttrType_Hp, cfg.getLiansuoGongmingHp(worn)],
    [Attr.AttrType_Atk, cfg.getLiansuoGongmingAtk(worn)],
    [Attr.AttrType_Defense, cfg.getLiansuoGongmingDefense(worn)],
    [Attr.AttrType_Hit, cfg.getLiansuoGongmingHit(worn)],
    [Attr.AttrType_Dodge, cfg.getLiansuoGongmingDodge(worn)],
    [Attr.AttrType_Crit, cfg.getLiansuoGongmingCrit(worn)],
    [Attr.AttrType_CritDef, cfg.getLiansuoGongmingCrit_def(worn)],
  ];
}
