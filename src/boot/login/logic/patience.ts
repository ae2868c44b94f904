import type { Messages } from '../../../ids/messages';
import { Clock } from '../../../platform/Clock';
import { H5NetMgr } from '../../H5NetMgr';
import type { Refused } from '../../NetMsgHdlr';
import type { ReplyCallback } from '../../PendingReplies';
import { SN } from '../../SN';

const PATIENCE_MS = 15_000;

/** A request on the way into the world, where the player can do nothing but wait: a server that stays silent counts as lost. */
export function askOrGiveUp<N extends keyof Messages>(name: N, message: Messages[N], callback: ReplyCallback, refused?: Refused): void {
  const waiting = Clock.ins().after(PATIENCE_MS, () => {
    console.warn('LoginLogic no answer to', name);
    H5NetMgr.ins().giveUp();
  });
  const answered: ReplyCallback = (status, reply) => {
    waiting.stop();
    callback(status, reply);
  };
  SN.SPO(name, message, answered, (status) => {
    waiting.stop();
    refused?.(status);
  });
}
