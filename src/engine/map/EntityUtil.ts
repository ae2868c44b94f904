import { AD_EASTNORTH, AD_EASTSOUTH, AD_WESTNORTH, AD_WESTSOUTH } from '../../ids/actorStates';
import { actionLabels } from '../mc/actions';

/** One of the `AD_...` headings. */
export type ActorDir = number;
/** One of the `AAS_...` states. */
export type ActorActionState = number;

export class EntityUtil {
  static actionState2Str(state: ActorActionState): string {
    return actionLabels[state] ?? 'standfront';
  }
  /** Figures are drawn looking to the east. */
  static isEast(dir: ActorDir): boolean {
    return dir === AD_EASTNORTH || dir === AD_EASTSOUTH;
  }
  static isNorth(dir: ActorDir): boolean {
    return dir === AD_EASTNORTH || dir === AD_WESTNORTH;
  }
  static dirOf(dx: number, dy: number): ActorDir {
    if (dy < 0) return dx < 0 ? AD_WESTNORTH : AD_EASTNORTH;
    return dx < 0 ? AD_WESTSOUTH : AD_EASTSOUTH;
  }
}
