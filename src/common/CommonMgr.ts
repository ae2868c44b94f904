import { single } from '../platform/single';

/** Changed rows of the tables and switches, fetched while the game runs. pending */
export class CommonMgr {
  static ins = single(() => new CommonMgr());
  private activeCodeSwitch = false;

  checkGameVersion(): void {}
  checkGameCnfInfo(): void {}
  changeCnfInfoByLineInfo(_tableName: string, _rowsById: Record<string, unknown>): void {}
  requestActivePlatforms(): void {}
  /** Whether the welfare panel has its gift-code tab. */
  isOpenActiveCode(): boolean {
    return this.activeCodeSwitch;
  }
}
