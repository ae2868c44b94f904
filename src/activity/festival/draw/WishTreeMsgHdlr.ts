import { MsgHdlr } from '../../../boot/MsgHdlr';
import { NetMsg_WISHTREE_WishTreeDraw } from '../../../ids/netMessages';

/** Wishes go out with the request of all draws; the number that was once theirs does nothing. */
export class WishTreeMsgHdlr extends MsgHdlr {
  static override requests = { [NetMsg_WISHTREE_WishTreeDraw]: { send: (): void => {} } };
}
