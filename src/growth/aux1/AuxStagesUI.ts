/*
 * Lets the player leaf through the stage looks of a growth line and wear one that is reached.
 * `lvSel` is the shown stage; `forceSelAux` sets it and redraws figure, name and buttons, which
 * read it. Wearing sends a request, and the reply updates the dress button. Subclasses change the
 * figure by overriding `refreshMC` and the name by overriding `refreshNameLabel`.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { McCompGrp } from '../../common/McCompGrp';
import { AuxType_tiannv } from '../../ids/auxTypes';
import { NetMsg_AUX_huanhuaSkin } from '../../ids/netMessages';
import type { Button, Group, Image, Label } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { AuxMgr } from './AuxMgr';
import { calcCompSkinId, isOfTiannv, Look_Stage } from './auxTypes';

/** The looks of a growth line, stage by stage; those that are reached can be worn. */
export abstract class AuxStagesUI extends PanelUILayer<{ auxType: number }> {
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare dressBtn: Button;
  declare hadDressImg: Image;
  /**
   * Comes before the fields that look up manager and reader with it.
   */
  protected readonly auxType = this.data.auxType;
  protected readonly auxBaseMgr = AuxMgr.ins().getMgr(this.auxType);
  protected readonly auxBaseCfg = AuxMgr.ins().getCfg(this.auxType);
  protected readonly mcCompGrp = new McCompGrp(RoleMgr.ins().getProfession());
  /** The stage whose look is shown; 0 until the server has told of the line. */
  protected lvSel = 0;

  protected override initCommon(): void {
    this.mcCompGrp.standIn(this.mcGrp);
    // `forceSelAux` checks no range; hiding the arrows at both ends is what keeps the stage within
    // bounds.
    this.bindTap(this.preBtn, () => this.forceSelAux(this.lvSel - 1));
    this.bindTap(this.nextBtn, () => this.forceSelAux(this.lvSel + 1));
    this.bindTap(this.dressBtn, () => this.putOn(this.lvSel));
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_AUX_huanhuaSkin, () => this.onNetMsg_AUX_huanhuaSkin());
  }
  protected override refresh(): void {
    // Chooses the present stage once. Later redraws leave the stage that the player has leafed to,
    // and a level of 0 is tried again at the next refresh.
    if (!this.lvSel) this.forceSelAux(this.auxBaseMgr.getLv());
    this.refreshPreNextBtn();
    this.refreshDressBtn();
  }

  protected forceSelAux(lv: number): void {
    // Has to be set first, since the redraws below read it.
    this.lvSel = lv;
    this.refreshMC();
    this.refreshNameLabel();
    this.refreshPreNextBtn();
    this.refreshDressBtn();
  }
  protected refreshMC(): void {
    this.mcCompGrp.refresh({ [this.auxType]: this.selLook });
  }
  protected get selLook(): number {
    return calcCompSkinId(Look_Stage, this.lvSel);
  }
  protected refreshNameLabel(): void {
    this.nameLabel.text = this.auxBaseCfg.getName(this.lvSel);
    this.lvLabel.text = String(this.lvSel);
  }
  protected refreshPreNextBtn(): void {
    const leafs = !isOfTiannv(this.auxType) || this.auxType === AuxType_tiannv; // her companions have no stages to leaf through
    this.preBtn.visible = leafs && this.lvSel > 1;
    // One stage beyond the present can be previewed. At level 5 of 10 the arrow leads from 5 to 6
    // and is gone at 6; at level 10 it ends at 10.
    this.nextBtn.visible = leafs && this.lvSel > 0 && this.lvSel < Math.min(this.auxBaseMgr.getLv() + 1, this.auxBaseCfg.getMaxLv());
  }
  protected refreshDressBtn(): void {
    const reached = Math.min(this.auxBaseMgr.getLv(), this.auxBaseCfg.getMaxLv());
    const worn = this.auxBaseMgr.isSkinHuanhua(Look_Stage, this.lvSel);
    this.hadDressImg.visible = worn;
    // The previewed stage is not reached, so it shows neither the button nor, unless it is worn,
    // the sign.
    this.dressBtn.visible = !worn && this.lvSel > 0 && this.lvSel <= reached;
  }
  protected onNetMsg_AUX_huanhuaSkin(): void {
    this.refreshDressBtn();
  }
  protected putOn(lv: number): void {
    this.requestMsg(NetMsg_AUX_huanhuaSkin, { auxType: this.auxType, skinType: Look_Stage, skinId: lv });
  }
}
