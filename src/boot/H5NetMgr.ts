import type { Messages } from '../ids/messages';
import { single } from '../platform/single';
import { EventDispatcher } from '../platform/EventDispatcher';
import type { Refused } from './NetMsgHdlr';

export type ReplyCallback = (status: number, reply: any) => void;

/** pending: sockets and framing */
export class H5NetMgr extends EventDispatcher {
  static #all = single(() => new Map<number, H5NetMgr>());
  /** Without a type the game server's connection, 2 the chat server's. */
  static ins(type = 1): H5NetMgr {
    const known = H5NetMgr.#all().get(type) ?? new H5NetMgr();
    H5NetMgr.#all().set(type, known);
    return known;
  }
  getNetState(): number {
    return 0;
  }
  connect(_host: string, _port: number, _callback: () => void): void {}
  /** `refused` runs when the callback will not: the server said no, or the connection went away. */
  sendPbObj<N extends keyof Messages>(_name: N, _message: Messages[N], _callback?: ReplyCallback | null, _refused?: Refused): void {}
  disconnect(): void {}
  static disconnectAll(): void {
    for (const one of H5NetMgr.#all().values()) one.disconnect();
  }
}
