/*
 * Connects the red packet messages with the manager. The reply to opening a packet goes to the
 * manager, while the one to looking into it is left to whoever sent the request. One push
 * announces packets; the other brings their state and names the event for a changed activity.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_ActivityStateChange } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { FestivalRedPacketMgr } from './FestivalRedPacketMgr';

const mgr = (): FestivalRedPacketMgr => FestivalRedPacketMgr.ins();
/**
 * Picks out the id alone, so other fields of a caller's object are not passed on.
 */
const idOf = ({ id }: { id: number }): { id: number } => ({ id });

export class FestivalRedPacketMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_FESTIVALREDPACKET_Rob]: request('FestivalredpacketRobReq', idOf, (reply) => mgr().afterRob(reply)),
    [Net.NetMsg_FESTIVALREDPACKET_Look]: request('FestivalredpacketLookReq', idOf),
  };
  static override pushes = {
    [Net.NetMsg_FESTIVALREDPACKET_festivalRedPacketDispatch]: push('FestivalRedPacketDispatchNty', (data) => mgr().updateRedPacketList(data)),
    [Net.NetMsg_FESTIVALREDPACKET_Nty30595]: push('Festivalredpacket30595Nty', (data) => mgr().updateRedPacketInfos(data), [
      [DotEvent_ActivityStateChange],
    ]),
  };
}
