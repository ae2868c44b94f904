/*
 * Tests the festival flight and the recharge panel, including its shower of candies. Two kinds of
 * time are at work: the Clock moves the tweens, and with them waves and fading, while the server
 * time in NetTimer decides when a packet expires. The panels' update and update_1s are called by
 * hand where a step depends on them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { SubLayer_RedPackets } from '../../../hud/values';
import { NetTimer } from '../../../app/NetTimer';
import { SN } from '../../../boot/SN';
import { LocalMsg_MainTopUI_CloseSubUILayer, LocalMsg_RECHARGEREDPACKET_Clear } from '../../../ids/localMessages';
import { Panel_RechargeRedPacketUI, Panel_RedPhoenixUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import type { Group } from '../../../platform/ui/controls';
import { KuafuMarryCfg } from '../../../social/kuafuMarry/KuafuMarryCfg';
import { FestivalRedPacketMgr } from '../../festival/redPacket/FestivalRedPacketMgr';
import type { FallingPacket } from './FallingPacket';
import { FestivalRedPacketFlyUI } from './FestivalRedPacketFlyUI';
import type { RechargeRedPacketUI } from './RechargeRedPacketUI';

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  // A fixed start for the end times: festival packets made now last until 1030, the very first one
  // until 1060.
  NetTimer.ins().setServerTime(1000);
});
const ids = (group: Group): number[] => group.children.map((packet) => (packet as FallingPacket).record.redPacketId);

test('a festival packet flies as sixteen in four waves, and the next one when it is taken', () => {
  const close = vi.fn();
  // These are ids of two packets, not kinds, although 7 and 8 are also the values of the kinds.
  FestivalRedPacketMgr.ins().updateRedPacketList({ redPacketTypeList: [7, 8] });
  const flight = new FestivalRedPacketFlyUI();
  const scene = openPanel<RechargeRedPacketUI>(Panel_RechargeRedPacketUI); // something that is on the stage
  scene.addChild(flight);
  const packets = (): number[] => ids(flight.flyGrp);
  SN.GLMD().addMsgListener(LocalMsg_MainTopUI_CloseSubUILayer, close);
  // The first wave is there at once and the others follow 3000 ms apart, with four packets each.
  const seen = [0, 3000, 3000, 3000].map((ms) => {
    Clock.ins().advance(ms);
    return packets().length;
  });
  expect([seen, new Set(packets())]).toEqual([[4, 8, 12, 16], new Set([7])]);
  for (const packet of flight.flyGrp.children.slice(0, 3)) tap(packet);
  // All sixteen share one id, so three quick taps still make a single request.
  expect(sent('FestivalredpacketRobReq')).toBe(1);
  server.last('FestivalredpacketRobReq').reply({ redPacketId: 7, redPacketMoney: 5 });
  // The taken batch has left the map, so nothing counts as moving and this tick starts packet 8.
  // The old sixteen are still fading on the stage.
  flight.update_1s(1);
  // Longer than the fade of 500 ms but shorter than the wait for a wave: the old packets are gone
  // and only the first four of packet 8 remain.
  Clock.ins().advance(600);
  expect(packets()).toEqual([8, 8, 8, 8]);
  server.push('FestivalRedPacketDispatchNty', { redPacketTypeList: [9] }); // waits for its turn
  expect(new Set(packets())).toEqual(new Set([8]));
  // Lets the last three waves of packet 8 come, 3 * 3000 ms; until then no other batch may start
  // and the panel may not close.
  Clock.ins().advance(9000);
  NetTimer.ins().setServerTime(1100);
  // At 1100 all end times have passed, so one update removes the whole batch.
  flight.update(0.1);
  expect(packets()).toEqual([]);
  flight.update_1s(1);
  // The tick starts packet 9 before it tries to close, so the waiting packet keeps the flight
  // open.
  expect([new Set(packets()), close.mock.calls]).toEqual([new Set([9]), []]);
  Clock.ins().advance(9000);
  NetTimer.ins().setServerTime(1200);
  flight.update(0.1);
  flight.update_1s(1);
  // No packet is waiting this time, so the same steps end in the message that closes the flight.
  expect(close).toHaveBeenCalledWith({ id: SubLayer_RedPackets });
});

test('wedding candies fall two a second, and go when the player has had enough', () => {
  const cfg = KuafuMarryCfg.ins();
  vi.spyOn(cfg, 'getSugerCount').mockReturnValue(7);
  vi.spyOn(cfg, 'getSugerDrawCount').mockReturnValue(2);
  // Type 8 makes this a shower; the ids count down from 100 + 7 = 107 to 101.
  server.push('RechargeHongbaoNty', { id: 100, name: '', endTime: 1060, type: 8 });
  const panel = openPanel<RechargeRedPacketUI>(Panel_RechargeRedPacketUI);
  const fallen = [1, 2, 3, 4, 5].map(() => {
    panel.update_1s(1);
    return panel.packetGrp.children.length;
  });
  // Two fall with each tick until the seven are used up: the fourth tick has one left, the fifth
  // none.
  expect(fallen).toEqual([2, 4, 6, 7, 7]);
  SN.DLM(LocalMsg_RECHARGEREDPACKET_Clear, { id: 107 });
  // Taking 107 leaves 101 to 106. The limit of 2 then removes the 6 - 2 = 4 lowest ids.
  expect(ids(panel.packetGrp).toSorted((a, b) => a - b)).toEqual([105, 106]);
  const [candy] = panel.packetGrp.children;
  tap(candy!);
  server.last('RechargeHongbaoGetReq').reply({ bind: 1 });
  tap(panel.packetGrp.children[0]!);
  server.last('RechargeHongbaoGetReq').reply({ bind: 1 });
  expect(panel.packetGrp.children).toHaveLength(0);
  // The shower has ended and no candy is left, so the next tick closes the panel.
  panel.update_1s(1);
  expect(panel.closed).toBe(true);
});

test('who catches one packet of a recharge leaves the others, however many candies were taken before', () => {
  const push = (id: number): void => server.push('RechargeHongbaoNty', { id, name: '云中鹤', endTime: 1060, type: 0 });
  push(1);
  const panel = openPanel<RechargeRedPacketUI>(Panel_RechargeRedPacketUI);
  push(2);
  // With a limit of 0 the rule for candies would clear everything; packet 2 survives because a
  // recharge packet removes only itself.
  vi.spyOn(KuafuMarryCfg.ins(), 'getSugerDrawCount').mockReturnValue(0);
  tap(panel.packetGrp.children[0]!);
  server.last('RechargeHongbaoGetReq').reply({ bind: 5 });
  // Drops the released packet from the panel's map before the tick checks whether any is left.
  panel.update(0);
  panel.update_1s(1);
  expect([ids(panel.packetGrp), panel.closed]).toEqual([[2], false]);
});

test('a packet falls behind the panels that are open', () => {
  const above = openPanel(Panel_RedPhoenixUI);
  server.push('RechargeHongbaoNty', { id: 1, name: '兰若', endTime: 1060, type: 0 });
  const { parent } = openPanel<RechargeRedPacketUI>(Panel_RechargeRedPacketUI);
  // The last child is drawn on top: the panel opened later has moved itself to index 0, so the
  // earlier one keeps its taps.
  expect(parent!.children.at(-1)).toBe(above);
});
