/*
 * Forwards short static calls to the managers for sound, tables, texts, messages and effects. The
 * managers are mostly fetched anew at each call through `IntfcProxy`, so no reference to them is
 * kept here. The one piece of state is the schema flag, which decides what `PBMSG` returns. A
 * request usually starts with `PBMSG`, is filled in by the caller and goes out through `SPO`.
 */
import type { PayloadArgs } from '../app/localPayloads';
import { callFunc } from '../engine/BaseUtil';
import type { CnfTable } from '../engine/CnfMgr';
import { IntfcProxy } from '../engine/IntfcProxy';
import type { MCAdv } from '../engine/mc/MCAdv';
import type { PSParticleSystem } from '../engine/particle/PSParticleSystem';
import type { Messages } from '../ids/messages';
import { keepStatics } from '../platform/single';
import type { Untyped } from '../platform/untyped';
import { gaproxy } from './gaproxy';
import { H5MsgHdlr, type PushHandler } from './H5MsgHdlr';
import { H5NetMgr } from './H5NetMgr';
import type { MsgId } from './Listeners';
import type { LocalMsgDispatcher } from './LocalMsgDispatcher';
import type { NetMsgHdlr, Refused, ReqHdlr } from './NetMsgHdlr';
import { PbUtil } from './PbUtil';
import type { ReplyCallback } from './PendingReplies';
import { StrUtil } from './StrUtil';

/** One-line ways to the shared services. */
export class SN {
  /** The schema is loaded, so messages can be made by name. */
  static PBMSG_INITED = false;

  static playEffect(id: number): void {
    IntfcProxy.getSoundMgr().playEffect(id);
  }
  static PE(id: number): void {
    SN.playEffect(id);
  }
  static GLMD(): LocalMsgDispatcher {
    return IntfcProxy.getLocalMsgDispatcher();
  }
  static GNMH(): NetMsgHdlr {
    return IntfcProxy.getNetMsgHdlr();
  }
  /** A table. */
  static CNF(name: string): CnfTable | undefined {
    return IntfcProxy.getCnfMgr().getConfig(name);
  }
  /**
   * One cell by table, row id and column. The result is untyped, so the caller's declared type is
   * not checked against the table.
   */
  static CNFVAL(name: string, id: number | string, column: string): Untyped {
    return IntfcProxy.getCnfMgr().getVal(name, id, column);
  }
  /**
   * For callers that already hold the table and the row, so neither has to be looked up by name
   * again.
   */
  static RCNFVAL(table: CnfTable, row: unknown, column: string): Untyped {
    return IntfcProxy.getCnfMgr().rawgetVal(table, row, column);
  }
  static GS(key: string): string {
    return StrUtil.ins().getString(key);
  }
  /** A floating tip. */
  static AMT(text: string): void {
    gaproxy().addMsgTip(text);
  }
  static AMTK(key: string): void {
    SN.AMT(SN.GS(key));
  }
  /**
   * The id determines the type of the payload, so a wrong or forgotten argument already fails to
   * compile; `DNM` takes any data.
   */
  static DLM<Id extends number>(id: Id, ...data: PayloadArgs<Id>): void {
    SN.GLMD().dispatchMsg(id, ...data);
  }
  static DNM(id: MsgId, data?: unknown): void {
    SN.GNMH().dispatchMsg(id, data);
  }
  /** A new message; an empty record while the schema is not loaded. */
  static PBMSG<N extends keyof Messages>(name: N): Messages[N] {
    // The cast hides the difference from the compiler: before the schema is loaded, the fields are
    // simply undefined, whatever the type promises.
    return (SN.PBMSG_INITED ? PbUtil.create(name) : {}) as Messages[N];
  }
  static IRH(id: number, handler: ReqHdlr): void {
    SN.GNMH().regReqHdlr(id, handler);
  }
  /**
   * Handlers here go by name to `H5MsgHdlr`; those of `IRH` go by number to the other message
   * handler.
   */
  static SRH(name: string, handler: PushHandler): void {
    H5MsgHdlr.regReqHdlr(name, handler);
  }
  static CF<Arg>(thisObj: unknown, fn: ((arg: Arg) => void) | null | undefined, arg?: Arg): void {
    callFunc(thisObj, fn, arg);
  }
  static SPO<N extends keyof Messages>(name: N, message: Messages[N], callback?: ReplyCallback | null, refused?: Refused): void {
    H5NetMgr.ins().sendPbObj(name, message, callback, refused);
  }
  static MCC(key: string): MCAdv {
    return IntfcProxy.getMCFtry().create(key);
  }
  static PSC(key: string): PSParticleSystem {
    return IntfcProxy.getPSFtry().create(key);
  }
}
keepStatics(SN);
