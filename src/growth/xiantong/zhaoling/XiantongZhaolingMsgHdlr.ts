/*
 * Sends the calls for xiantong and takes in their results. The answer brings the prizes, which go
 * straight to the result panel, while the free call and the count come by the pushed notice and
 * are kept in XiantongZhaolingMgr.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { listPrizes } from '../../../activity/base/draw/listPrizes';
import { DotEvent_XianTongTreasure } from '../../../ids/dotEvents';
import type { Messages } from '../../../ids/messages';
import { NetMsg_XIANTONG_onXianTongTreasureNty, NetMsg_XIANTONG_XianTongTreasure } from '../../../ids/netMessages';
import { Panel_XiantongZhaolingResultUI } from '../../../ids/panels';
import { XiantongZhaolingMgr } from './XiantongZhaolingMgr';

/**
 * Stores nothing: the prizes are passed on to the panel and then to the notification.
 */
function showPrizes({ type, itemList }: Messages['XianTongTreasureRes']): void {
  listPrizes(Panel_XiantongZhaolingResultUI, { type, itemList });
  RewardItemUtil.onRewardList2RedCardNotify(itemList);
}

/** The calls for xiantong. */
export class XiantongZhaolingMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_XIANTONG_XianTongTreasure]: request('XianTongTreasureReq', (p: { type: number }) => p, showPrizes, {
      // Belongs to the sending of the call; the notice raises the same dots with its own new
      // values.
      sent: () => MsgHdlr.raiseDots([[DotEvent_XianTongTreasure]]),
    }),
  };
  static override pushes = {
    [NetMsg_XIANTONG_onXianTongTreasureNty]: push(
      'XianTongTreasureNty',
      ({ isFree, count }) => {
        XiantongZhaolingMgr.ins().setIsFree(isFree);
        XiantongZhaolingMgr.ins().setCount(count);
      },
      [[DotEvent_XianTongTreasure]],
    ),
  };
}
