import type { Answer, Params } from '../app/contracts';
import { callFunc } from '../engine/BaseUtil';
import { single, singleState } from '../platform/single';
import type { Erased } from '../platform/untyped';
import { Listeners, type MsgId } from './Listeners';
import { answerTo } from './tapMeans';

/** Runs when no reply will come: with the server's status, or 0 when the message could not be sent or the connection went away. */
export type Refused = (status: number) => void;
/** Builds and sends a request; `done` gets the reply. */
export type ReqHdlr = (params: Erased, done: (reply: Erased) => void, thisObj?: unknown, refused?: Refused) => void;
type NtfHdlr = (data: Erased) => void;

/** Requests and notifications by their numbers; listeners to replies and pushes, by number or by the message's name. */
export class NetMsgHdlr {
  static ins = single(() => new NetMsgHdlr());
  static i = this.ins;
  static WARN_CB_COUNT = 10;
  readonly _msgCallbacks = new Listeners();
  private readonly _reqHdlrs = new Map<number, ReqHdlr>();
  private readonly _ntfHdlrs = new Map<number, NtfHdlr>();
  private _refusals?: (() => void)[];

  regReqHdlr(id: number, handler: ReqHdlr): void {
    if (this._reqHdlrs.has(id)) console.warn('NetMsgHdlr.regReqHdlr id already exist', id);
    else this._reqHdlrs.set(id, handler);
  }
  regNtfHdlr(id: number, handler: NtfHdlr): void {
    if (this._ntfHdlrs.has(id)) console.warn('NetMsgHdlr.regNtfHdlr id already exist', id);
    else this._ntfHdlrs.set(id, handler);
  }

  /** On the reply: the feature's manager is up to date, then the listeners of the id hear of it, then the callback. */
  requestMsg<Id extends number>(
    id: Id,
    params: Params<Id>,
    callback?: ((reply: Answer<Id>) => void) | null,
    thisObj: unknown = null,
    refused?: Refused,
  ): void {
    const handler = this._reqHdlrs.get(id);
    if (!handler) return console.warn('NetMsgHdlr.requestMsg id invalid', id);
    const done = answerTo((reply: Answer<Id>) => {
      this.dispatchMsg(id, reply);
      callFunc(thisObj, callback, reply);
    });
    const refusals = this._refusals;
    const kept = (status: number): void => {
      refusals?.push(() => this.requestMsg(id, params, callback, thisObj, refused));
      refused?.(status);
    };
    handler(params, done, undefined, refusals ? kept : refused);
  }
  /** Of each request that `ask` sends and that is refused, `refusals` gets what sends it once more. */
  keepRefusals(refusals: (() => void)[], ask: () => void): void {
    const former = this._refusals;
    this._refusals = refusals;
    try {
      ask();
    } finally {
      this._refusals = former;
    }
  }
  notifyMsg(id: number, data?: unknown): void {
    const handler = this._ntfHdlrs.get(id);
    if (handler) handler(data);
    else console.warn('NetMsgHdlr.notifyMsg id invalid', id);
  }

  /** `isOwned`: its owner removes the listener at its own end, so that many of them are no mistake; a hub's pages all listen to the same. */
  addMsgHdlr<Id extends MsgId>(id: Id, listener: (data: Answer<Id>) => void, isOwned = false): boolean {
    if (!id) {
      console.warn('NetMsgHdlr.addMsgHdlr id is invalid');
      return false;
    }
    const count = this._msgCallbacks.add(id, listener);
    if (!count) console.warn('NetMsgHdlr.addMsgHdlr id already exist', id);
    else if (!isOwned && count > NetMsgHdlr.WARN_CB_COUNT)
      console.warn('NetMsgHdlr.addMsgHdlr cblist is to many, forget to NetMsgHdlr.removeMsgHdlr?', id);
    return count !== false;
  }
  removeMsgHdlr<Id extends MsgId>(id: Id, listener: (data: Answer<Id>) => void): boolean {
    return this._msgCallbacks.remove(id, listener);
  }
  /** For panels, which may close on the message that they hear. */
  retireMsgHdlr<Id extends MsgId>(id: Id, listener: (data: Answer<Id>) => void): void {
    this._msgCallbacks.retire(id, listener);
  }
  hasMsgHdlr<Id extends MsgId>(id: Id, listener: (data: Answer<Id>) => void): boolean {
    return this._msgCallbacks.has(id, listener);
  }
  clearMsgHdlr(id: MsgId): void {
    this._msgCallbacks.clear(id);
  }
  dispatchMsg(id: MsgId, data?: unknown): void {
    this._msgCallbacks.dispatchLive(id, data);
  }
}

/** A request whose callbacks run only if whoever asked is still there. */
export function requestWhile<Id extends number>(
  isOpen: () => boolean,
  id: Id,
  params: Params<Id>,
  done?: (reply: Answer<Id>) => void,
  refused?: Refused,
): void {
  const ifOpen =
    <Args extends unknown[]>(fn?: (...args: Args) => void) =>
    (...args: Args): void => {
      if (isOpen()) fn?.(...args);
    };
  NetMsgHdlr.ins().requestMsg(id, params, ifOpen(done), null, ifOpen(refused));
}
/** The same request with the same parameters. */
export const sameRequest = (id: number, params: unknown): string => JSON.stringify([id, params]);
/** Runs `send`, but not while the answer to the same question is out; `asked` holds those questions. */
export function unlessAsked<Reply>(
  asked: Set<unknown>,
  question: unknown,
  send: (done: (reply: Reply) => void, refused: Refused) => void,
  done?: (reply: Reply) => void,
  refused?: Refused,
): void {
  if (asked.has(question)) return;
  asked.add(question);
  const thenRun =
    <Arg>(fn?: (arg: Arg) => void) =>
    (arg: Arg): void => {
      asked.delete(question);
      fn?.(arg);
    };
  send(thenRun(done), thenRun(refused));
}

const underWay = singleState(() => new Set<unknown>());
/**
 * For whatever a second tap must not do again before the player has seen what the first one did. The same request with the same parameters
 * is not sent while its answer is out, nor is another with the same `question`: so different rewards don't wait for each other, and what
 * excludes each other names one. Panels and their rows have a `requestOnce` of their own; this one holds whichever panel asks.
 */
export const requestOnce = <Id extends number>(
  id: Id,
  params: Params<Id>,
  done?: (reply: Answer<Id>) => void,
  question: unknown = sameRequest(id, params),
  refused?: Refused,
): void => unlessAsked(underWay(), question, (granted, denied) => NetMsgHdlr.ins().requestMsg(id, params, granted, null, denied), done, refused);
