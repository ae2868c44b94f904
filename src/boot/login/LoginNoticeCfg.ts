import { MathUtil } from '../../engine/MathUtil';
import { tableRows } from '../../engine/tableRows';
import { single } from '../../platform/single';
import { SN } from '../SN';

/** The parts of random names: "family", "male" or "female", and all there are with blanks between them. */
interface NameRow {
  part: string;
  names: string;
}
const givenNames: Record<number, string> = { 1: 'male', 2: 'female' };

export class LoginNoticeCfg {
  static ins = single(() => new LoginNoticeCfg());

  /** Sex: 1 male, 2 female. */
  getRandomFullName(sex: number, callback: (name: string) => void, thisObj?: unknown): void {
    callback.call(thisObj, pick('family') + pick(givenNames[sex]));
  }
}

function pick(part: string): string {
  const names = tableRows<NameRow>(SN.CNF('randname'))
    .find((row) => row.part === part)
    ?.names.split(' ');
  return names?.[MathUtil.randInRange(0, names.length - 1)] ?? '';
}
