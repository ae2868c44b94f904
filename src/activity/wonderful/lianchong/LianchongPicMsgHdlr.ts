/*
 * Connects the messages of the guild's pictures with the server's protocol and puts what comes
 * back into LianchongPicMgr. Requests that light a piece or ask for help store nothing from their
 * answers; the player's own counts change through the info push alone.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_ContinuousPuzzleInfo } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { LianchongPicMgr } from './LianchongPicMgr';

/**
 * Shared by all entries that can change what the badge depends on. The log push goes without it,
 * as logs carry no counts.
 */
const lit = [[DotEvent_ContinuousPuzzleInfo]] as const;

/** Pictures that guild members light for each other. */
export class LianchongPicMsgHdlr extends MsgHdlr {
  /**
   * Each entry gives the protocol name, the payload, the use of the answer and the dot events, in
   * this order.
   */
  static override requests = {
    [Net.NetMsg_LIANCHONGPIC_LightSelfPuzzle]: request('LightSelfPuzzleReq', undefined, undefined, lit),
    [Net.NetMsg_LIANCHONGPIC_LightFriendPuzzle]: request(
      'LightFriendPuzzleReq',
      /** `isGuild`: he has asked the guild for it. */
      (p: { isGuild: boolean; roleId: number }) => p,
      undefined,
      lit,
    ),
    [Net.NetMsg_LIANCHONGPIC_SeekGuildHelp]: request('SeekGuildHelpReq', undefined, undefined, lit),
    [Net.NetMsg_LIANCHONGPIC_ViewFriendLightInfo]: request(
      'ViewFriendLightInfoReq',
      (p: { roleIds: number[] }) => p,
      ({ infos }) => LianchongPicMgr.ins().setFrInfo(infos),
      lit,
    ),
  };
  static override pushes = {
    [Net.NetMsg_LIANCHONGPIC_onContinuousPuzzleInfoNty]: push(
      'ContinuousPuzzleInfoNty',
      ({ info, seekHelpTick }) => {
        // Counts and waiting time arrive together and are both replaced; a push without info
        // empties the counts, which then read as 0.
        LianchongPicMgr.ins().setInfo(info);
        LianchongPicMgr.ins().setSeekHelpTime(seekHelpTick);
      },
      lit,
    ),
    [Net.NetMsg_LIANCHONGPIC_onContinuousPuzzleLogNty]: push('ContinuousPuzzleLogNty', ({ logs }) => LianchongPicMgr.ins().setLogs(logs)),
  };
}
