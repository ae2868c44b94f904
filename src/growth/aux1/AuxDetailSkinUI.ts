/*
 * Shows the combined health, attack, defence and power of the skins of one type, beside a picture
 * of the selected skin. The heading and the picture are made once in initCommon, while refresh
 * reads the totals again. Both steps branch on the auxType, because the figures for magic, for the
 * types in OF_ROLE and for the other lines come from different managers.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { standFigure } from '../../common/model/standFigure';
import * as UIUtil from '../../common/UIUtil';
import * as Aux from '../../ids/auxTypes';
import { type Group, Image, type Label } from '../../platform/ui/controls';
import { SkinMgr } from '../../role/skin/SkinMgr';
import { SkinUtil } from '../../role/skin/SkinUtil';
import { MagicMgr } from '../magic/magic/MagicMgr';
import { AuxMgr } from './AuxMgr';
import { auxType2Str, skinsRise } from './auxTypes';
import { skinDetailFigure } from './lineFigures';

/**
 * These types take their heading stem from SkinUtil and their totals from SkinMgr; other types use
 * auxType2Str and, except for magic, AuxMgr.
 */
const OF_ROLE: readonly number[] = [Aux.AuxType_fashion, Aux.AuxType_title, Aux.AuxType_footprint];

/** What the skins of one type give together. */
export class AuxDetailSkinUI extends PanelUILayer<{ auxType: number; skinIdSel: number }> {
  readonly pskinName = 'auxDetailSkinUISkin';
  declare bgComp?: BgComp;
  declare titleLabel: Label;
  declare mcGrp: Group;
  declare skinHpLabel: Label;
  declare skinAtkLabel: Label;
  declare skinDefLabel: Label;
  declare fcLabel: Label;

  protected override initCommon(): void {
    const { auxType } = this.data;
    const stem = OF_ROLE.includes(auxType) ? SkinUtil.skinType2Str(auxType) : auxType2Str(auxType);
    this.bindFrame(this.bgComp);
    this.titleLabel.text = UIUtil.getTitleStr(`${stem}pifushuxing`);
    // A title is drawn as a flat image from its config, whereas the other types stand a figure in
    // the same group.
    if (auxType === Aux.AuxType_title) this.showTitle();
    else this.showFigure();
  }
  private showTitle(): void {
    const image = this.mcGrp.addChild(new Image());
    image.source = SkinMgr.ins().getCfg(Aux.AuxType_title).getTitleResUrl(this.data.skinIdSel);
    image.horizontalCenter = image.verticalCenter = 0;
  }
  private showFigure(): void {
    standFigure(this.mcGrp, skinDetailFigure(this.data.auxType, this.data.skinIdSel));
  }

  protected override refresh(): void {
    const [hp, atk, def, fc] = totalsOf(this.data.auxType);
    this.skinHpLabel.text = String(hp);
    this.skinAtkLabel.text = String(atk);
    this.skinDefLabel.text = String(def);
    this.fcLabel.text = UIUtil.getFcValueStr(fc);
  }
}

/**
 * The order matters: refresh unpacks the tuple by position.
 */
type Totals = readonly [hp: number, atk: number, def: number, fc: number];
function totalsOf(auxType: number): Totals {
  if (auxType === Aux.AuxType_magic) {
    const mgr = MagicMgr.ins();
    return [mgr.getMagicSkinTotalHp(), mgr.getMagicSkinTotalAtk(), mgr.getMagicSkinTotalDef(), mgr.getMagicSkinTotalFc()];
  }
  // Two kinds of type share the getAllSkin methods but not the manager: those in OF_ROLE go to
  // SkinMgr, those for which skinsRise holds go to AuxMgr.
  if (OF_ROLE.includes(auxType) || skinsRise(auxType)) {
    const mgr = (OF_ROLE.includes(auxType) ? SkinMgr : AuxMgr).ins().getMgr(auxType);
    return [mgr.getAllSkinHp(), mgr.getAllSkinAtk(), mgr.getAllSkinDef(), mgr.getAllSkinFc()];
  }
  const mgr = AuxMgr.ins().getMgr(auxType);
  return [mgr.getSkinTotalHp(), mgr.getSkinTotalAtk(), mgr.getSkinTotalDef(), mgr.getSkinTotalFc()];
}
