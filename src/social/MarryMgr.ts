import { singleState } from '../platform/single';

/** pending: all but the spouse, and who that is */
export class MarryMgr {
  static ins = singleState(() => new MarryMgr());
  hasMate(): boolean {
    return false;
  }
  getMateName(): string {
    return '';
  }
  update(_dt: number): void {}
  clear(): void {}
}
