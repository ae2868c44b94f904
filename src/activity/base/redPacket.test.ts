/*
 * Plays a packet from request to reply and checks which panel opens and whether a candy is
 * counted; `loadUILayer` is mocked, so no panel is built.
 */
import { expect, test, vi } from 'vitest';
import { enterTestScene } from '../../../testing/client';
import { server } from '../../../testing/server';
import { UILayerMgr } from '../../app/UILayerMgr';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { NetMsg_ACTIVITY_RechargeHongbaoGet } from '../../ids/netMessages';
import { Panel_KuafuMarryCandyTipUI, Panel_RedPacketBaseTipUI } from '../../ids/panels';
import { KuafuMarryMgr } from '../../social/kuafuMarry/KuafuMarryMgr';

// The columns after the name are type, amount replied, panels opened and candies counted. An
// amount of 0 opens nothing and counts nothing, even for type 8.
test.each([
  ['a wedding candy', 8, 3, [[Panel_KuafuMarryCandyTipUI, { count: 3, redbagType: 8 }]], 1],
  ['a red packet', 0, 50, [[Panel_RedPacketBaseTipUI, { count: 50, redbagType: 0 }]], 0],
  ['one that is empty', 8, 0, [], 0],
])('%s tells what it held', (_what, type, bind, opened, candies) => {
  enterTestScene();
  const load = vi.spyOn(UILayerMgr.ins(), 'loadUILayer').mockImplementation(() => {});
  NetMsgHdlr.ins().requestMsg(NetMsg_ACTIVITY_RechargeHongbaoGet, { id: 5, type });
  server.last('RechargeHongbaoGetReq').reply({ bind });
  expect([load.mock.calls, KuafuMarryMgr.ins().getSugerDrawCount()]).toEqual([opened, candies]);
});
