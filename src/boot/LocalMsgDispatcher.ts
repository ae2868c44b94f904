/*
 * Passes messages between parts of the client: Listeners keeps the lists by id, while this class
 * adds payload types, a warning about long lists and delivery to those registered when a dispatch
 * begins.
 */
import type { Payload, PayloadArgs } from '../app/localPayloads';
import { single } from '../platform/single';
import { Listeners } from './Listeners';

/** The bus inside the client, by local message id. */
export class LocalMsgDispatcher {
  static ins = single(() => new LocalMsgDispatcher());
  static i = this.ins;
  static WARN_CB_COUNT = 30;
  readonly _msgCallbacks = new Listeners();

  addMsgListener<Id extends number>(id: Id, listener: (data: Payload<Id>) => void): boolean {
    const count = this._msgCallbacks.add(id, listener);
    // A listener already in the list yields false, so it never warns. The 31st listener under one
    // id is the first to warn, and it is added all the same.
    if (count && count > LocalMsgDispatcher.WARN_CB_COUNT) {
      console.warn('LocalMsgDispatcher.addMsgListener cblist is to many, forget to LocalMsgDispatcher.removeMsgListener?', id);
    }
    return count !== false;
  }
  removeMsgListener<Id extends number>(id: Id, listener: (data: Payload<Id>) => void): boolean {
    return this._msgCallbacks.remove(id, listener);
  }
  hasMsgListener<Id extends number>(id: Id, listener: (data: Payload<Id>) => void): boolean {
    return this._msgCallbacks.has(id, listener);
  }
  clearMsgListener(id: number): void {
    this._msgCallbacks.clear(id);
  }
  dispatchMsg<Id extends number>(id: Id, ...[data]: PayloadArgs<Id>): void {
    this._msgCallbacks.dispatchCopy(id, data);
  }
}
