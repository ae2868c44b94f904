/*
 * Shows one companion as a candidate for a support site and asks the server to place it there.
 * `dataChanged` fills the row from the manager and configuration of the companion's kind. `minLv`
 * and `isReady` hold the level rule that the dot, the tip and the button share.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { gameObjectType2AuxType } from '../../../common/gameObjects';
import { show } from '../../../common/item/cellParts';
import { getFcValueStr, initAuxColourItemName } from '../../../common/UIUtil';
import { NetMsg_SYZYGY_AssistSlot } from '../../../ids/netMessages';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import type { UnitCell } from '../../../pve/adventure/lineup/UnitCell';
import { Aux2Mgr } from '../../aux2/Aux2Mgr';
import { SyzygyCfg } from './SyzygyCfg';
import { Supporter_Pet, SyzygyUtil } from './SyzygyUtil';

export interface Candidate {
  hetiId: number;
  site: number;
  /** The kind of companion that the site takes. */
  gameObject: number;
  typeId: number;
}

/** A companion that could support a beast. */
export class SyzygyAuxiliaryItem_IR extends PanelRow<Candidate> {
  declare headComp: UnitCell;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcLabel: Label;
  declare tipLabel: Label;
  declare dotImg: Image;
  declare replaceBtn: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.replaceBtn, () => this.place());
  }
  override dataChanged(): void {
    const { gameObject, typeId } = this.data;
    const auxType = gameObjectType2AuxType(gameObject);
    const { headComp } = this;
    const mgr = Aux2Mgr.ins().getMgr(auxType);
    SyzygyUtil.loadTeamAuxComp(headComp, gameObject, typeId);
    // Loading the companion may have set these parts of the head; the row has its own labels for
    // name and level and its own dot.
    show(false, headComp.selectImg, headComp.dotImg, headComp.nameLabel, headComp.lvLabel, headComp.lockImg);
    this.nameLabel.text = Aux2Mgr.ins().getCfg(auxType).getName(typeId);
    initAuxColourItemName(this.nameLabel, typeId, auxType);
    this.fcLabel.text = SN.GS('minefight_zhanli_key') + getFcValueStr(mgr.getFc(typeId));
    this.tipLabel.text = SN.GS('需达到PARAM1阶才能进行合体').replace('PARAM1', String(this.minLv));
    // Pets are counted in 'ji' and the other kinds in 'jie', so the unit depends on the kind of
    // the site.
    this.lvLabel.text = mgr.getLv(typeId) + SN.GS(gameObject === Supporter_Pet ? 'ji' : 'jie');
    show(this.isReady, this.dotImg);
  }
  /**
   * The level that the site demands, with sites counted from 1. A site without an entry demands 0,
   * which any companion of level 0 or more meets.
   */
  private get minLv(): number {
    return SyzygyCfg.ins().getBeastZhuzhanObjectLvById(this.data.hetiId)[this.data.site - 1] ?? 0;
  }
  /**
   * Computed anew at each use, so the button judges by the level at the tap and not by the one at
   * the last drawing. With 5 demanded, level 5 is enough and level 4 is not.
   */
  private get isReady(): boolean {
    const { gameObject, typeId } = this.data;
    return Aux2Mgr.ins().getMgr(gameObjectType2AuxType(gameObject)).getLv(typeId) >= this.minLv;
  }
  private place(): void {
    const { hetiId, gameObject, typeId: assistId, site } = this.data;
    // A companion below the level stays in the list, and tapping its button names the level it
    // needs; no request is sent.
    if (!this.isReady) return SN.AMT(StrUtil.ins().getParamStr('syzygy_auxiliary_no_enough_lv_tip', this.minLv));
    // The request carries the auxiliary type, not the game object type held in the row, so the
    // kind has to be converted first.
    this.requestOnce(NetMsg_SYZYGY_AssistSlot, { hetiId, firstType: gameObjectType2AuxType(gameObject), assistId, site });
  }
}
