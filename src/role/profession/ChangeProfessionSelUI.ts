import { PanelUILayer } from '../../app/PanelUILayer';
import { RoleCfg } from '../../boot/RoleCfg';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { McCompGrp } from '../../common/McCompGrp';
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
    const next = profession + RoleMgr.NEW_PROFESSION_NUM;
    this.bindFrame(this.bgComp);
    this.bindTap(this.changeBtn, () => this.change());
    showFigure(this.mcGrp1, profession);
    showFigure(this.mcGrp2, next);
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

function showFigure(group: Group, profession: number): void {
  const figure = new McCompGrp(profession);
  figure.standIn(group);
  figure.refresh({ [AuxType_role]: profession });
}
