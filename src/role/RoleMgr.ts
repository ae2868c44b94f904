import { singleState } from '../platform/single';

const nothing = () => ({ roleId: 0 as number | string, name: '', renames: 0 });

/** The player's own role, as the server told it. pending: all but the name */
export class RoleMgr {
  static ins = singleState(() => new RoleMgr());
  private fromServer = nothing();

  getRoleId(): number | string {
    return this.fromServer.roleId;
  }
  getName(): string {
    return this.fromServer.name;
  }
  setName(name: string): void {
    this.fromServer.name = name;
  }

  clear(): void {
    this.fromServer = nothing();
  }
}
