/*
 * Carries the dragon dungeon's network traffic into the managers. Replies and pushes are matched
 * to handlers in the two tables of the class; the handlers write to LongWangMgr, and the dot
 * events named beside them are raised for its badges. A bought challenge is the exception, since
 * its reply goes to the manager of the fight type it names.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_DragonDungeonInfo, DotEvent_DragonGet } from '../../ids/dotEvents';
import { FightType_JZWD, FightType_WildBoss } from '../../ids/fightTypes';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import { JZWDMgr } from '../adventure/jzwd/JZWDMgr';
import { WildBossMgr } from '../boss/WildBossMgr';
import { LongWangMgr } from './LongWangMgr';

/** The dragon king's treasure, and challenges that are bought for others. */
export class DragonDungeonMsgHdlr extends MsgHdlr {
  /**
   * For DragonGet the map id comes from the reply, but the claimed star threshold comes from the
   * request's type.
   */
  static override requests = {
    [Net.NetMsg_DUNGEON_DragonGet]: request(
      'DragonGetReq',
      (p: { id: number; type: number }) => p,
      ({ id }, { type }) => LongWangMgr.ins().setBaoxiangList(id, type),
      { sent: () => MsgHdlr.raiseDots([[DotEvent_DragonGet]]), dots: [[DotEvent_DragonGet]] },
    ),
    [Net.NetMsg_DRAGONDUNGEON_BuyDungeonChallenge]: request('BuyDungeonChallengeReq', (p: { fightType: number }) => p, onBought),
    [Net.NetMsg_DRAGONDUNGEON_DragonGetAll]: request(
      'DragonGetAllReq',
      () => ({}),
      (reply) => LongWangMgr.ins().initBaoxiangList(reply.DragonGetInfo),
      [[DotEvent_DragonGet]],
    ),
  };
  static override pushes = {
    [Net.NetMsg_DUNGEON_onDragonDungeonInfoNty]: push('DragonDungeonInfoNty', onInfo, [[DotEvent_DragonDungeonInfo]]),
    [Net.NetMsg_DRAGONDUNGEON_onDragonDungeonSucNty]: push('DragonDungeonSucNty', onWon, [[DotEvent_DragonDungeonInfo]]),
  };
}

type Progress = Pick<Messages['DragonDungeonInfoNty'], 'curSubId' | 'challengeId' | 'sumStar'>;
function showProgress({ curSubId, challengeId, sumStar }: Progress): void {
  LongWangMgr.ins().setCurGuanqiaId(curSubId);
  LongWangMgr.ins().setChallengeId(challengeId);
  LongWangMgr.ins().setSumStar(sumStar);
}
/**
 * Starts afresh: initBaotuInfo clears the known stars and boxes before it stores the pushed maps.
 */
function onInfo({ baotu, ...progress }: Messages['DragonDungeonInfoNty']): void {
  LongWangMgr.ins().initBaotuInfo(baotu);
  showProgress(progress);
}
/**
 * Merges instead: maps that the push leaves out keep their stars and boxes.
 */
function onWon({ baotu, subid, star, ...progress }: Messages['DragonDungeonSucNty']): void {
  LongWangMgr.ins().setBaotuInfo(baotu);
  showProgress(progress);
  // The better result stays: 1 star after an earlier 3 leaves 3.
  LongWangMgr.ins().setStarList(subid, star);
  LongWangMgr.ins().setPassList(subid);
}

/**
 * A fight type other than these two changes nothing.
 */
function onBought({ fightType, count, buyCount }: Messages['BuyDungeonChallengeRes']): void {
  if (fightType === FightType_WildBoss) {
    WildBossMgr.ins().setCurrentAvaiableCount(count);
    WildBossMgr.ins().setChallengeBuy(buyCount);
  }
  if (fightType === FightType_JZWD) {
    JZWDMgr.ins().setTimes(count);
    JZWDMgr.ins().setBuyCount(buyCount);
  }
}
