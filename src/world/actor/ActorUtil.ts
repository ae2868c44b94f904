/*
 * Turns an actor's action state into a clip name and a drawing order for the parts it wears or
 * rides, and a top-info kind into its bubble class. The functions are static, rest on two label
 * tables and remember nothing, so a caller has to ask again when the state changes. A higher order
 * is drawn in front.
 */
import type { ActorActionState } from '../../engine/map/EntityUtil';
import { AAS_ATTACKFRONT, AAS_RUNBACK, AAS_RUNFRONT, AAS_STANDBACK, AAS_STANDFRONT } from '../../ids/actorStates';
import { ActorTopInfoUI_CHANLLENGE } from './ActorTopInfoUI_CHANLLENGE';
import { TopInfo_Challenge } from './topInfoKinds';

/**
 * States with no row here, such as AAS_STANDFRONT, get 'standfront' from the ?? in mountActSt2Str.
 */
const mountLabels: Readonly<Record<ActorActionState, string>> = {
  [AAS_STANDBACK]: 'standback',
  [AAS_RUNFRONT]: 'runfront',
  [AAS_RUNBACK]: 'runback',
};
/**
 * Only the front states have a clip of their own, ending in 2; the back states use the same names
 * as the table above.
 */
const mountBackLabels: Readonly<Record<ActorActionState, string>> = {
  [AAS_STANDFRONT]: 'standfront2',
  [AAS_STANDBACK]: 'standback',
  [AAS_RUNFRONT]: 'runfront2',
  [AAS_RUNBACK]: 'runback',
};
/** Stands or runs towards the viewer. */
const isFront = (state: ActorActionState): boolean => state === AAS_STANDFRONT || state === AAS_RUNFRONT;
const isFrontOrAttack = (state: ActorActionState): boolean => isFront(state) || state === AAS_ATTACKFRONT;
/** These carry their weapon on the far side. */
const FAR_SIDE = [2, 3, 4];

/** How the parts of a role play an action, and which is in front. A mount has a second clip for what its rider hides. */
export class ActorUtil {
  static mountActSt2Str = (state: ActorActionState): string => mountLabels[state] ?? 'standfront';
  static mount2ActSt2Str = (state: ActorActionState): string => mountBackLabels[state] ?? 'standfront';
  static lingjieActSt2Str = (state: ActorActionState): string => (isFront(state) ? 'standfront' : 'standback');
  static mountActSt2Order = (state: ActorActionState): number => (isFront(state) ? 10 : 1);
  static mount2ActSt2Order = (_state: ActorActionState): number => 0;
  static mount2ActStVisible = isFrontOrAttack;
  /**
   * Profession 3 running to the front gives 4 and running to the back 7; a profession outside
   * FAR_SIDE gives 11 and 8. An attack to the front counts as front here.
   */
  static shenbingActSt2Order(profession: number, state: ActorActionState): number {
    if (FAR_SIDE.includes(profession)) return isFrontOrAttack(state) ? 4 : 7;
    return isFrontOrAttack(state) ? 11 : 8;
  }
  static wingActSt2Order = (state: ActorActionState): number => (isFront(state) ? 2 : 9);
  static lingjieActSt2Order = (state: ActorActionState): number => (isFront(state) ? 6 : 2);
  static ActorTopInfoTypeClazz = (kind: number): typeof ActorTopInfoUI_CHANLLENGE | undefined =>
    kind === TopInfo_Challenge ? ActorTopInfoUI_CHANLLENGE : undefined;
}
