import { MathUtil } from '../engine/MathUtil';
import { single } from '../platform/single';
import { GuanqiaCfg, type MonsterEntry } from './GuanqiaCfg';

const Entry_Fixed = 1;
const Entry_Random = 2;

/** The monsters of a fight, one by one. */
export class GuanqiaUtil {
  static ins = single(() => new GuanqiaUtil());

  genMonsterList = (monsterGroup: number): number[] => GuanqiaCfg.ins().getNorGuanQiaMonList(monsterGroup).flatMap(expand);
  genTuituMonsterList = (stageId: number): number[] => GuanqiaCfg.ins().getTuituGuanQiaMonList(stageId).flatMap(expand);
}

function expand([kind, ...rest]: MonsterEntry): number[] {
  const count = rest.at(-1) ?? 0;
  if (kind === Entry_Fixed) return Array<number>(count).fill(rest[0]);
  if (kind !== Entry_Random) return [];
  const [n, ...ids] = rest;
  return Array.from({ length: count }, () => ids[MathUtil.randInRange(0, n - 1)]);
}
