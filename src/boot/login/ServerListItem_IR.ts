import { type Group, type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { RoleCfg } from '../RoleCfg';
import type { ListedRole } from './logic/roleList';
import type { ServerRecord } from './logic/servers';

export interface ServerItem {
  server_data: ServerRecord;
  /** The player's role on it. */
  gamerole_data?: ListedRole;
}
/** Heights without a role and with one, and where the server's name stands then. */
const low = { height: 60, nameY: 20 };
const high = { height: 110, nameY: 74 };

/** A server, and the player's role there. */
export class ServerListItem_IR extends ItemRenderer<ServerItem> {
  declare bgImg: Image;
  declare srvGrp: Group;
  declare srvNameLabel: Label;
  declare roleGrp: Group;
  declare roleNameLabel: Label;
  declare roleLvLabel: Label;
  declare headImg: Image;

  override dataChanged(): void {
    const { server_data, gamerole_data: role } = this.data;
    const { height, nameY } = role ? high : low;
    this.srvNameLabel.text = server_data.name;
    this.roleGrp.visible = !!role;
    this.height = this.bgImg.height = height;
    this.srvGrp.y = nameY;
    if (!role) return;
    this.roleNameLabel.text = role.role_name;
    this.roleLvLabel.text = `Lv.${role.lv}`;
    this.headImg.source = RoleCfg.ins().getHeadUrlByProfession(Math.trunc(Number(role.career)));
  }
}
