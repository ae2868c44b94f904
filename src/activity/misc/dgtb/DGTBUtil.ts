/*
 * Two small conversions: the server's ck/cv entries become pairs of item id and count, and an
 * actor state becomes the text that `ActorUtil.mountActSt2Str` gives.
 */
import type { ActorActionState } from '../../../engine/map/EntityUtil';
import type { Messages } from '../../../ids/messages';
import { ActorUtil } from '../../../world/actor/ActorUtil';

export class DGTBUtil {
  static kv2RewardDatas(list: readonly Messages['CommonKV1'][]): [itemId: number, count: number][] {
    return list.map(({ ck, cv }) => [ck, cv]);
  }
  static playerActSt2Str(state: ActorActionState): string {
    return ActorUtil.mountActSt2Str(state);
  }
}
