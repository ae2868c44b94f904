/*
 * Ties two upgrade requests and one push to their message types, and each of the three names the
 * rune upgrade dot event.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { PbUtil } from '../../boot/PbUtil';
import { DotEvent_FuyinUpgrade } from '../../ids/dotEvents';
import { NetMsg_FUYIN_onFuyinInfoNty, NetMsg_FUYIN_Upgrade, NetMsg_FUYIN_UpgradeAll } from '../../ids/netMessages';
import type { SkillUp } from '../skill/SkillMgr';
import { FuyinMgr } from './FuyinMgr';

/** Runes. The new levels come with the push. */
export class FuyinMsgHdlr extends MsgHdlr {
  /**
   * For the upgrade of several runes uplv is the number of levels to add, not the level to reach:
   * a rune going from 3 to 5 is sent as its id with 2.
   */
  static override requests = {
    [NetMsg_FUYIN_Upgrade]: request('FuyinUpgradeReq', (p: { fuyinId: number; costType: number }) => p, undefined, [[DotEvent_FuyinUpgrade]]),
    [NetMsg_FUYIN_UpgradeAll]: request(
      'FuyinUpgradeAllReq',
      ({ fuyinList }: { fuyinList: SkillUp[] }) => ({ kvs: PbUtil.Array2KvArray(fuyinList, 'id', 'uplv') }),
      undefined,
      [[DotEvent_FuyinUpgrade]],
    ),
  };
  /**
   * The push replaces the whole level map, so an unlocked rune that it leaves out counts as level
   * 1 again.
   */
  static override pushes = {
    [NetMsg_FUYIN_onFuyinInfoNty]: push('FuyinInfoNty', ({ fuyins }) => FuyinMgr.ins().updateFuyinsData(fuyins), [[DotEvent_FuyinUpgrade]]),
  };
}
