import { single } from '../../platform/single';

/** System lines that the client itself puts into the chat. pending: all but its tick */
export class LocalMsgTrigger {
  static ins = single(() => new LocalMsgTrigger());
  update_1s(_dt: number): void {}
  /** The greeting, once the chat can be seen. */
  push1stMsg(): void {}
}
