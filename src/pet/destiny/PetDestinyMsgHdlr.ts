/*
 * Ties the four requests of the destiny system to their message names, and its four pushes to the
 * managers that keep the state. A panel sends one of the request ids; the push handler later hands
 * the fields to an init method of the manager, and the dot event beside it belongs to the same
 * system.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_TmChangeFateInfo, DotEvent_TmGangedInfo, DotEvent_TmHunhuoInfo, DotEvent_TmUpgradeInfo } from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { ChangeFateMgr } from './ChangeFateMgr';
import { ConnectMgr } from './ConnectMgr';
import { PetDestinyMgr } from './PetDestinyMgr';
import { SoulFireMgr } from './SoulFireMgr';

/**
 * One shape serves three requests. For TmUpgradeReq the same fields activate an inactive destiny
 * and raise an active one.
 */
interface Step {
  auxType: number;
  costType: number;
  /** The number of the destiny or of the soul fire. */
  idx: number;
}
/**
 * With the first and third fates locked a change sends lockIds [0, 2], while a break sends an
 * empty list.
 */
interface FateStep {
  auxType: number;
  costType: number;
  /** Locked fates, counted from 0. */
  lockIds: number[];
  /** 1 changes, 2 saves, 3 breaks through. */
  opType: number;
}

/** The pets' destiny and its three side systems. What a request has changed comes with the push. */
export class PetDestinyMsgHdlr extends MsgHdlr {
  /**
   * The payloads go through unchanged, so the field names of Step and FateStep have to be those of
   * the messages.
   */
  static override requests = {
    [Net.NetMsg_PETDESTINY_TmUpgrade]: request('TmUpgradeReq', (p: Step) => p),
    [Net.NetMsg_PETDESTINY_TmHunhuo]: request('TmHunhuoReq', (p: Step) => p),
    [Net.NetMsg_PETDESTINY_TmChangeFate]: request('TmChangeFateReq', (p: FateStep) => p),
    [Net.NetMsg_PETDESTINY_TmGanged]: request('TmGangedReq', (p: Step) => p),
  };
  static override pushes = {
    [Net.NetMsg_PETDESTINY_onUpgradeInfoNty]: push(
      'TmUpgradeInfoNty',
      ({ auxType, tmUpgradeInfos }) => PetDestinyMgr.ins().initUpInfo(auxType, tmUpgradeInfos),
      [[DotEvent_TmUpgradeInfo]],
    ),
    [Net.NetMsg_PETDESTINY_onTmHunhuoInfoNty]: push(
      'TmHunhuoInfoNty',
      ({ auxType, tmHunhuoInfos, point }) => SoulFireMgr.ins().initSoulFireInfo(auxType, tmHunhuoInfos, point),
      [[DotEvent_TmHunhuoInfo]],
    ),
    [Net.NetMsg_PETDESTINY_onTmChangeFateInfoNty]: push(
      'TmChangeFateInfoNty',
      ({ auxType, tmChangeFateInfo }) => ChangeFateMgr.ins().initChangeFateInfo(auxType, tmChangeFateInfo),
      [[DotEvent_TmChangeFateInfo]],
    ),
    [Net.NetMsg_PETDESTINY_onTmGangedInfoNty]: push(
      'TmGangedInfoNty',
      ({ auxType, tmGangedInfos }) => ConnectMgr.ins().initConnectInfo(auxType, tmGangedInfos),
      [[DotEvent_TmGangedInfo]],
    ),
  };
}
