/** pending: the log-in of a role */
export class RoleLoginLogic {
  /** For the ranking of the mini-game host. */
  static uploadRoleLvToWXCloudStorage(): void {}
}
