/** pending: the whole log-in */
export class LoginLogic {
  static getCurServerId(): number {
    return 0;
  }
  static clearLastServer(): void {}
  static clearGameRoleList(): void {}
  static clearCurServer(): void {}
  static authEntry(): void {}
}
