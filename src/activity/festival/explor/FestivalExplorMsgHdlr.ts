/*
 * Carries the exploration's traffic: an unlock request that holds just the stage's fubenId, and a
 * progress push whose info replaces the whole state in HolidayAdventureMgr. The push is declared
 * together with DotEvent_HolidayAdventure.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_HolidayAdventure } from '../../../ids/dotEvents';
import { NetMsg_FESTIVALEXPLOR_onHolidayAdventureNty, NetMsg_FESTIVALEXPLOR_UnlockAdventureGuanqia } from '../../../ids/netMessages';
import { HolidayAdventureMgr } from './HolidayAdventureMgr';

export class FestivalExplorMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_FESTIVALEXPLOR_UnlockAdventureGuanqia]: request('UnlockAdventureGuanqiaReq', ({ fubenId }: { fubenId: number }) => ({ fubenId })),
  };
  static override pushes = {
    [NetMsg_FESTIVALEXPLOR_onHolidayAdventureNty]: push('HolidayAdventureNty', ({ info }) => HolidayAdventureMgr.ins().initInfo(info), [
      [DotEvent_HolidayAdventure],
    ]),
  };
}
