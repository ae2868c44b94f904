/*
 * Stands two figures side by side, the present profession and the next one, and names and
 * describes the next. All of it is worked out once in initCommon from the profession at that
 * moment. The button sends a request without data, and its callback reports success and closes the
 * panel.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { RoleCfg } from '../../boot/RoleCfg';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { standFigure } from '../../common/model/standFigure';
import { AuxType_role } from '../../ids/auxTypes';
import { NetMsg_CHANGEPROFESSION_RoleTransfer } from '../../ids/netMessages';
import type { Button, Group, Label } from '../../platform/ui/controls';
import { RoleMgr } from '../RoleMgr';

/** The role as it is and as it will be after its change of profession. Whether it may change is for the server to say. */
export class ChangeProfessionSelUI extends PanelUILayer {
  readonly pskinName = 'changeProfessionSelUISkin';
  declare bgComp?: BgComp;
  declare mcGrp1: Group;
  declare mcGrp2: Group;
  declare nameLabel: Label;
  declare descLabel: Label;
  declare changeBtn: Button;

  protected override initCommon(): void {
    const profession = RoleMgr.ins().getProfession();
    // The next profession lies a fixed distance above the present one, so figure, name and
    // description on the right all take this one number.
    const next = profession + RoleMgr.NEW_PROFESSION_NUM;
    this.bindFrame(this.bgComp);
    this.bindTap(this.changeBtn, () => this.change());
    standFigure(this.mcGrp1, { [AuxType_role]: profession }, profession);
    standFigure(this.mcGrp2, { [AuxType_role]: next }, next);
    this.nameLabel.text = RoleCfg.ins().getRoleSexDesc(next);
    this.descLabel.text = RoleCfg.ins().getRoleDesc(next);
  }
  private change(): void {
    this.requestOnce(NetMsg_CHANGEPROFESSION_RoleTransfer, undefined, () => {
      SN.AMTK('changecareer_success');
      this.close();
    });
  }
}
