import { PanelUILayer } from '../app/PanelUILayer';
import { SN } from '../boot/SN';
import { NetMsg_PLAYER_RoleReName } from '../ids/netMessages';
import type { Button, TextInput } from '../platform/ui/controls';
import { RoleMgr } from './RoleMgr';

/** pending: what a rename costs */
export class RoleRenameUI extends PanelUILayer {
  static readonly NAME_MAX_BYTE = 6;
  readonly pskinName = 'roleRenameUISkin';
  declare closeBtn: Button;
  declare okBtn: Button;
  declare nameInput: TextInput;
  private readonly oldname = RoleMgr.ins().getName();

  protected override initCommon(): void {
    this.bindTap(this.closeBtn, () => this.close());
    this.bindTap(this.okBtn, () => this.rename());
    this.nameInput.text = this.oldname;
  }

  private rename(): void {
    const newName = this.nameInput.text;
    if (!newName) return SN.AMTK('please_input_name');
    if (newName.length > RoleRenameUI.NAME_MAX_BYTE) return SN.AMTK('name_too_long');
    if (newName === this.oldname) return SN.AMTK('same_name');
    this.requestMsg(NetMsg_PLAYER_RoleReName, { newName }, () => {
      SN.AMTK('rename_success');
      this.close();
    });
  }
}
