/*
 * Keeps the handlers of server pushes in one map, where they are registered and looked up by
 * message name; an unknown name gives undefined.
 */
import { single } from '../platform/single';
import type { Erased } from '../platform/untyped';

export type PushHandler = (status: number, message: Erased) => void;
const handlers = single(() => new Map<string, PushHandler>());

/** The one handler of each server push, by message name. */
export class H5MsgHdlr {
  static ins = single(() => new H5MsgHdlr());
  static i = this.ins;

  static regReqHdlr(name: string, handler: PushHandler): void {
    // The first handler stays; a second one for the same name is only logged.
    if (handlers().has(name)) console.error('error:already register msg:', name);
    else handlers().set(name, handler);
  }
  static getRegHdlr(name: string): PushHandler | undefined {
    return handlers().get(name);
  }
}
