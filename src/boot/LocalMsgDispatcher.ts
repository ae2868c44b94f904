import type { Payload, PayloadArgs } from '../app/localPayloads';
import { single } from '../platform/single';
import { Listeners } from './Listeners';

/** The bus inside the client, by local message id. */
export class LocalMsgDispatcher {
  static ins = single(() => new LocalMsgDispatcher());
  static i = this.ins;
  static WARN_CB_COUNT = 30;
  readonly listeners = new Listeners();

  addMsgListener<Id extends number>(id: Id, listener: (data: Payload<Id>) => void): boolean {
    const count = this.listeners.add(id, listener);
    if (count && count > LocalMsgDispatcher.WARN_CB_COUNT) {
      console.warn('LocalMsgDispatcher.addMsgListener cblist is to many, forget to LocalMsgDispatcher.removeMsgListener?', id);
    }
    return count !== false;
  }
  removeMsgListener<Id extends number>(id: Id, listener: (data: Payload<Id>) => void): boolean {
    return this.listeners.remove(id, listener);
  }
  hasMsgListener<Id extends number>(id: Id, listener: (data: Payload<Id>) => void): boolean {
    return this.listeners.has(id, listener);
  }
  clearMsgListener(id: number): void {
    this.listeners.clear(id);
  }
  dispatchMsg<Id extends number>(id: Id, ...[data]: PayloadArgs<Id>): void {
    this.listeners.dispatchCopy(id, data);
  }
}
