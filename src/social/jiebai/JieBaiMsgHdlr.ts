import { MsgHdlr, request } from '../../boot/MsgHdlr';
import { NetMsg_JIEBAI_AgreeJieBai } from '../../ids/netMessages';

/** pending: all but the answer to a ceremony */
export class JieBaiMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_JIEBAI_AgreeJieBai]: request(
      'AgreeJieBaiReq',
      (p: { roleId: number; jieBaiTypeId: number; jieBaiNameId: number; lastNameId: number; accept: boolean }) => p,
    ),
  };
}
