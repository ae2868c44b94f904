import type { Answer, Params } from '../app/contracts';
import { callFunc } from '../engine/BaseUtil';
import { single } from '../platform/single';
import { Listeners } from './Listeners';

/** Builds and sends a request; `done` gets the reply, `refused` runs when none will come. */
export type ReqHdlr = (params: any, done: (reply: any) => void, thisObj?: unknown, refused?: () => void) => void;

/** Requests, notifications and pushes by their numbers. */
export class NetMsgHdlr {
  static ins = single(() => new NetMsgHdlr());
  static i = this.ins;
  static WARN_CB_COUNT = 10;
  readonly listeners = new Listeners();
  readonly #reqHdlrs = new Map<number, ReqHdlr>();
  readonly #ntfHdlrs = new Map<number, (data: any) => void>();

  regReqHdlr(id: number, handler: ReqHdlr): void {
    if (this.#reqHdlrs.has(id)) console.warn('NetMsgHdlr.regReqHdlr id already exist', id);
    else this.#reqHdlrs.set(id, handler);
  }
  regNtfHdlr(id: number, handler: (data: any) => void): void {
    if (this.#ntfHdlrs.has(id)) console.warn('NetMsgHdlr.regNtfHdlr id already exist', id);
    else this.#ntfHdlrs.set(id, handler);
  }

  /** On the reply: the feature's manager is up to date, then the listeners of the id hear of it, then the callback. */
  requestMsg<Id extends number>(
    id: Id,
    params: Params<Id>,
    callback?: ((reply: Answer<Id>) => void) | null,
    thisObj: unknown = null,
    refused?: () => void,
  ): void {
    const handler = this.#reqHdlrs.get(id);
    if (!handler) return console.warn('NetMsgHdlr.requestMsg id invalid', id);
    const done = (reply: Answer<Id>): void => {
      this.dispatchMsg(id, reply);
      callFunc(thisObj, callback, reply);
    };
    handler(params, done, undefined, refused);
  }
  notifyMsg(id: number, data?: unknown): void {
    const handler = this.#ntfHdlrs.get(id);
    if (handler) handler(data);
    else console.warn('NetMsgHdlr.notifyMsg id invalid', id);
  }

  addMsgHdlr<Id extends number>(id: Id, listener: (data: Answer<Id>) => void): boolean {
    if (!id) {
      console.warn('NetMsgHdlr.addMsgHdlr id is invalid');
      return false;
    }
    const count = this.listeners.add(id, listener);
    if (!count) console.warn('NetMsgHdlr.addMsgHdlr id already exist', id);
    else if (count > NetMsgHdlr.WARN_CB_COUNT) console.warn('NetMsgHdlr.addMsgHdlr cblist is to many, forget to NetMsgHdlr.removeMsgHdlr?', id);
    return count !== false;
  }
  removeMsgHdlr<Id extends number>(id: Id, listener: (data: Answer<Id>) => void): boolean {
    return this.listeners.remove(id, listener);
  }
  hasMsgHdlr<Id extends number>(id: Id, listener: (data: Answer<Id>) => void): boolean {
    return this.listeners.has(id, listener);
  }
  clearMsgHdlr(id: number): void {
    this.listeners.clear(id);
  }
  dispatchMsg(id: number, data?: unknown): void {
    this.listeners.dispatchLive(id, data);
  }
}
