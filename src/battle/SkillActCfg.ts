import { TableCfg } from '../common/TableCfg';
import { single } from '../platform/single';
import type { Side } from './battleRecord';

const TABLE = 'skillact';
const BEATKED_DELAY = 0.3;

/** What kind of attack a motion is. */
export enum MotionType {
  Close = 1,
  Remote = 2,
  Close3 = 3,
  Close4 = 4,
  Clone = 5,
  Faxiang = 6,
  Heti = 7,
}
/** What a motion shows: its frame, then the 14 values that `spActs.ts` reads. */
export type SpActRow = readonly (number | string)[];

/** The motions of skills. */
export class SkillActCfg extends TableCfg {
  static ins = single(() => new SkillActCfg());

  getType = (id: number): MotionType | undefined => this.col(TABLE, id, 'type');
  /** A particle system on everybody who is hit. */
  getBeAtkedParticle = (id: number): string => this.col(TABLE, id, 'particle_beatked', '');
  /** Seconds from the start of the motion to the reaction of its targets. */
  getBeatkedDelay(id: number): number {
    const delay = this.col<number>(TABLE, id, 'beatked_delay', 0);
    return delay > 0 ? delay : BEATKED_DELAY;
  }
  /** It takes at least so many seconds. */
  getMinTime = (id: number): number => this.col(TABLE, id, 'min_time', 0);
  getParticles = (id: number, side: Side): readonly SpActRow[] => this.col(TABLE, id, side === 1 ? 'particle_grp_a' : 'particle_grp_b', []);
  getSounds = (id: number): readonly number[] => this.col(TABLE, id, 'sound', []);
  /** Frames a second of single frames, from 1, where they differ; of the first or the second attack animation. */
  getFrameRates(id: number, second: boolean): Readonly<Record<number, number>> {
    const text: string = this.col(TABLE, id, second ? 'sp_frm_rate2' : 'sp_frm_rate', '');
    return text ? Object.fromEntries(Array.from(text.matchAll(/(\d+)\|([\d.]+)/g), ([, frame, rate]) => [frame, Number(rate)])) : noRates;
  }
}
const noRates = {};
