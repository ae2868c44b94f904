/*
 * Carries the server's word on escorts into `YabiaoMgr`. Replies to the player's own requests and
 * pushes sent unasked both end in setters of that one shared state, and the panels read it from
 * there. Nothing is kept here.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_ShopCondChange } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { Shop_Escort } from '../../../ids/shops';
import { YabiaoMgr } from './YabiaoMgr';

/** The messages of the escorts. */
export class YabiaoMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_YABIAO_StartYabiao]: request('StartYabiaoReq', undefined, ({ endTimeUtc, multiple, startTime, isAward }) => {
      const mgr = YabiaoMgr.ins();
      // A new start time also empties the list of own robberies, since `getOwnRecords` drops
      // attacks from before it.
      mgr.setStartYabiaoInfo(endTimeUtc, multiple, startTime);
      mgr.setIsAward(isAward);
      mgr.setIsShowDoubleConvoyBtn(false);
      // The flag alone reports no robbery: `getIsBeiLanjie` stays false until the running cart has
      // lost something.
      mgr.setIsShowBeiLanjieBtn(true);
    }),
    [Net.NetMsg_YABIAO_RefreshYabiao]: request(
      'RefreshYabiaoReq',
      ({ costType }: { costType: number }) => ({ costType }),
      ({ quality }) => YabiaoMgr.ins().setQuality(quality),
    ),
    [Net.NetMsg_YABIAO_GetRecommend]: request('GetRecommendReq', undefined, ({ infos }) => YabiaoMgr.ins().initYabiaoSideInfo(infos)),
    [Net.NetMsg_YABIAO_YabiaoAward]: request('YabiaoAwardReq', undefined, ({ quality, endTimeUtc, startTime, isAward }) => {
      const mgr = YabiaoMgr.ins();
      mgr.setQuality(quality);
      mgr.setEndTime(endTimeUtc);
      mgr.setStartTime(startTime);
      // Any value but 0 ends `isRewardWaiting`, which otherwise blocks the next escort.
      mgr.setIsAward(isAward);
    }),
    [Net.NetMsg_YABIAO_YabiaoQuick]: request('YabiaoQuickReq', undefined, ({ endTimeUtc, startTime }) => {
      // `isAward` is left as it was. While it is 0, an end time above 0 that has passed turns the
      // running escort into a waiting reward.
      YabiaoMgr.ins().setEndTime(endTimeUtc);
      YabiaoMgr.ins().setStartTime(startTime);
    }),
  };
  static override pushes = {
    [Net.NetMsg_YABIAO_onYabiaoNty]: push('YabiaoNty', ({ quality, isAward, endTime, multiple, startTime }) =>
      YabiaoMgr.ins().initYabiaoInfo(quality, isAward, endTime, multiple, startTime),
    ),
    [Net.NetMsg_YABIAO_YabiaoLogUpNty]: push('YabiaoLogUpNty', ({ logs }) => YabiaoMgr.ins().initYabiaoLogs(logs)),
    /** The best carts unlock goods of the shop. */
    [Net.NetMsg_YABIAO_onYabiaoUpdateNty]: push(
      'YabiaoUpdateNty',
      ({ snatchCount, escortCount, count }) => {
        YabiaoMgr.ins().setSnatchCount(snatchCount);
        YabiaoMgr.ins().setEscortCount(escortCount);
        YabiaoMgr.ins().setChengbiaoCount(count);
      },
      [[DotEvent_ShopCondChange, Shop_Escort]],
    ),
  };
}
