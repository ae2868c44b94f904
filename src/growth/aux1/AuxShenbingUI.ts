import { AuxType_shenbing } from '../../ids/auxTypes';
import { RoleMgr } from '../../role/RoleMgr';
import { AuxLookUI } from './AuxLookUI';
import { AuxMgr } from './AuxMgr';

/** The weapon in the role's hands; every profession calls it by another name. */
export class AuxShenbingUI extends AuxLookUI {
  protected override readonly company = ['role', 'mount', 'wing'] as const;

  protected override refreshNameLabel(): void {
    this.nameLabel.text = AuxMgr.ins().getCfg(AuxType_shenbing).getNameByProfession(this.lvSel, RoleMgr.ins().getOldProfession());
    this.lvLabel.text = String(this.lvSel);
  }
}
