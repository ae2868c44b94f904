import { NetTimer } from '../../../app/NetTimer';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { HOUR } from '../../../common/timeUnits';
import type { RewardList } from '../../../common/item/records';
import type { ActivityHandle } from '../act';

/** The boss can be fought. */
export const Boss_Alive = 1;
export const Boss_Taken = 2;
export const Boss_Escaped = 3;
/** The boss does not come back. */
export const Boss_Closed = 4;

interface BossLook {
  name: string;
  monsterId: number;
  /** The name of the boss's picture, in "image/auxicon". */
  icon: number | string;
}
/** What a place in the ranking by damage wins. */
interface BossPrize {
  reward: RewardList;
  desc: string;
}
/** The bosses that come with an activity. The page, its rows and the table of prizes ask the same record. */
export interface BossEvent {
  readonly fightType: number;
  /** The names of the global constants with the boss's two hours begin with this. */
  readonly globals: string;
  /** The keys of the boss's tips begin with this. */
  readonly texts: string;
  activity(): ActivityHandle;
  ids(): readonly number[];
  look(id: number): BossLook;
  state(id: number): number;
  /** Server seconds at which it changes next. */
  refreshTick(id: number): number;
  hp(id: number): readonly [hp: number, max: number];
  /** Challenges that the role has left. */
  left(): number;
  /** The player's wish to fight whenever that is possible. */
  getAutoStart(): boolean;
  setAutoStart(on: boolean): void;
  /** The prizes of the ranking, the first place first. */
  prizes(): readonly BossPrize[];
}
/** The hours of the day in which bosses can be fought, the last one whole, and whether that is now. */
export function bossHours(globals: string): { from: number; to: number; isNow: boolean } {
  const [from, to] = ['begin', 'end'].map((edge) => GlobalUtil.ins().getValue(`${globals}_refresh_${edge}`)) as [number, number];
  const hour = Math.floor((NetTimer.ins().getServerTime() - NetTimer.ins().getTotayZeroPointServerTime()) / HOUR);
  return { from, to, isNow: from <= hour && hour <= to };
}
export const bossIcon = (icon: number | string): string => `resource/image/auxicon/${icon}.png`;
