import type { Push, Request } from '../../../boot/MsgHdlr';
import type { Erased } from '../../../platform/untyped';

/** The part of `MagicMsgHdlr` that is about rings. pending: all of it */
export const ringRequests = {} satisfies Record<number, Request<Erased, Erased>>;
export const ringPushes = {} satisfies Record<number, Push<Erased>>;
