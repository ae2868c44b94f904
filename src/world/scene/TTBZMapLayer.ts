/*
 * Gives the map its team fight type, the terms for reviving, and no target to walk to.
 */
import { GlobalUtil } from '../../common/GlobalUtil';
import { FightType_TTBZ49 } from '../../ids/fightTypes';
import { NetMsg_TTBZ_TiantingRevive } from '../../ids/netMessages';
import { Revive_TTBZ } from '../../ids/reviveTypes';
import { TTBZMgr } from '../../pvp/crossserver/ttbz/TTBZMgr';
import { type Revival, SpecialMapLayer } from './SpecialMapLayer';

/** Teams wait here between their matches; nobody is challenged on the map. */
export class TTBZMapLayer extends SpecialMapLayer {
  protected override readonly _fight_type = FightType_TTBZ49;
  override readonly revival: Revival = {
    type: Revive_TTBZ,
    cost: () => GlobalUtil.ins().getPrice('ttbz_revive_cost'),
    request: NetMsg_TTBZ_TiantingRevive,
    countdown: () => TTBZMgr.ins().getReviveCountdown(),
    // A death shows this constant; the countdown serves a role that enters the scene while still
    // dead.
    duration: () => GlobalUtil.ins().getValue('ttbz_revive_cd'),
  };
  /**
   * Without a target, update_1s gives up a walk to one at its next tick.
   */
  override getGotoTarEntity(): undefined {
    return undefined;
  }
}
