/*
 * Ties the network messages of the mine fight to MineFightMgr and to the panels. Requests pick the
 * fields to send, while pushes write the teams, targets and attempts into the manager. Some
 * requests also raise a local message afterwards, so that open panels draw again.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { DotEvent_MineFightRefresh } from '../../../ids/dotEvents';
import * as Local from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { MineFightMgr } from './MineFightMgr';

interface OfKind {
  type: number;
}
interface OfMine extends OfKind {
  index: number;
}
/**
 * Copies the kind alone, so other fields that a caller hands over are not sent.
 */
const ofKind = ({ type }: OfKind): OfKind => ({ type });

/** The messages of the mine fight. */
export class MineFightMsgHdlr extends MsgHdlr {
  /**
   * DigDraw also handles its answer: it takes kind and index from the request to mark the reward
   * of that very mine as drawn. UnlockMine sends no index, because mines open one after the other.
   */
  static override requests = {
    /** Whom to rob comes by push, as after a search. */
    [Net.NetMsg_MINEFIGHT_RobInfo]: request('MinefightRobInfoReq', ofKind),
    [Net.NetMsg_MINEFIGHT_FindOther]: request('MinefightFindOtherReq', ofKind),
    [Net.NetMsg_MINEFIGHT_DigReward]: request('MinefightDigRewardReq', ofKind),
    [Net.NetMsg_MINEFIGHT_DigDraw]: request(
      'MinefightDigDrawReq',
      ({ type, index }: OfMine) => ({ type, index }),
      (_reply, { type, index }) => MineFightMgr.ins().setRewardDrawn(type, index),
    ),
    [Net.NetMsg_MINEFIGHT_SelectPlan]: request(
      'MinefightSelectPlanReq',
      ({ type, index, plan }: OfMine & { plan: number }) => ({ type, index, plan }),
      undefined,
      { after: () => SN.DLM(Local.LocalMsg_MINEFIGHT_DigRewardDrawn) },
    ),
    [Net.NetMsg_MINEFIGHT_SaveTeam]: request(
      'MinefightSaveTeamReq',
      ({ type, index, isDig, unitIds }: OfMine & { isDig: boolean; unitIds: number[] }) => ({ type, index, isDig, unitIds }),
      undefined,
      { after: () => SN.DLM(Local.LocalMsg_MINEFIGHT_TeamChange) },
    ),
    [Net.NetMsg_MINEFIGHT_Rob]: request('MinefightRobReq', ({ type, roleId }: OfKind & { roleId: number }) => ({ type, roleId }), undefined, {
      // MineFightRobUI listens for this and redraws its targets and attempts.
      after: () => SN.DLM(Local.LocalMsg_MINEFIGHT_RobRefresh),
    }),
    [Net.NetMsg_MINEFIGHT_BeRobLog]: request('BeRobLogReq'),
    [Net.NetMsg_MINEFIGHT_UnlockMine]: request('MinefightUnlockMineReq', ofKind),
  };
  /**
   * Kinds and attempts come with the dot event, since the dots depend on both. The reward push has
   * no handler here; MineFightRobUI registers one while it needs it.
   */
  static override pushes = {
    [Net.NetMsg_MINEFIGHT_Nty30475]: push('Minefight30475Nty', (data) => MineFightMgr.ins().setRobPersons(data)),
    [Net.NetMsg_MINEFIGHT_Nty30477]: push('Minefight30477Nty', ({ kinds }) => MineFightMgr.ins().setKinds(kinds), [[DotEvent_MineFightRefresh]]),
    [Net.NetMsg_MINEFIGHT_Nty30479]: push('Minefight30479Nty', (data) => MineFightMgr.ins().setRobTimes(data), [[DotEvent_MineFightRefresh]]),
    [Net.NetMsg_MINEFIGHT_alertReward]: push('MinefightAlertRewardNty'),
  };
}
