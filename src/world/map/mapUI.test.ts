/*
 * Checks the map panels in a test scene: claiming stage rewards, where the strip starts, what the
 * confirm panel shows, taps on landmarks and preloading of pictures. Most tests first set the
 * role's map or push server data, then open a panel and compare what it shows or sends.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { server } from '../../../testing/server';
import { UILayerMgr } from '../../app/UILayerMgr';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { AssetAdapter } from '../../boot/ui/AssetAdapter';
import { NetMsg_DUNGEON_onDungeonAward } from '../../ids/netMessages';
import { Panel_MapConfirmUI, Panel_MapUI } from '../../ids/panels';
import { DisplayEvent, Ev_Tap } from '../../platform/events';
import { assets } from '../../platform/res/assets';
import { DungeonMgr } from '../../pve/dungeon/DungeonMgr';
import { RoleMgr } from '../../role/RoleMgr';
import { serveFiles, settle } from '../../../testing/files';
import type { MapConfirmUI } from './MapConfirmUI';
import { MapUI } from './MapUI';

beforeEach(() => enterTestScene());

test('all stage rewards are claimed in one go, and the button goes with the last', () => {
  server.push('DungeonInfoNty', { curGuanqia: 9, rewardGuanqias: [3, 5] });
  const panel = openPanel<MapUI>(Panel_MapUI);
  expect([panel.drawBtn.visible, panel.drawDotImg.visible]).toEqual([true, true]);
  // The mock swallows the requests, so no answer arrives and both rewards stay open until the loop
  // below removes them.
  const request = vi.spyOn(NetMsgHdlr.ins(), 'requestMsg').mockImplementation(() => {});
  panel.drawBtn.emit(Ev_Tap);
  panel.drawBtn.emit(Ev_Tap); // before the answer
  // Two taps but one request per stage: the second tap must send nothing.
  expect(request.mock.calls.map(([id, params]) => [id, params])).toEqual([
    [NetMsg_DUNGEON_onDungeonAward, { fightType: 1, param1: 3 }],
    [NetMsg_DUNGEON_onDungeonAward, { fightType: 1, param1: 5 }],
  ]);
  for (const [stage, left] of [
    [3, true],
    [5, false],
  ] as const) {
    // The reward leaves the model before the message is dispatched, since the button is judged
    // right after it. Without 3 there is still 5, so the button stays; without 5 it goes.
    DungeonMgr.ins().removeGuanqiaReward(stage);
    NetMsgHdlr.ins().dispatchMsg(NetMsg_DUNGEON_onDungeonAward);
    expect(panel.drawBtn.visible).toBe(left);
  }
});

test.each([
  [1, 0],
  [3, 380],
  [6, 1010],
])('on map %i the strip begins at %i', (mapId, scrollH) => {
  // Set before the panel opens, because the scroll position is read straight after opening.
  RoleMgr.ins().setMapId(mapId);
  expect(openPanel<MapUI>(Panel_MapUI).scroller.viewport!.scrollH).toBe(scrollH);
});

test.each([
  [2, [true, false, false]],
  [1, [false, true, false]],
  [3, [false, false, true]],
])('from map 2 the map %i is here, passed or ahead: %j', (mapId, shown) => {
  RoleMgr.ins().setMapId(2);
  const panel = openPanel<MapConfirmUI>(Panel_MapConfirmUI, { mapId });
  expect([panel.curGrp, panel.passGrp, panel.nextGrp].map(({ visible }) => visible)).toEqual(shown);
  // Only the row for map 3, the one ahead, shows conditions to compare.
  if (shown[2]) expect([panel.lvCondLabel.text, panel.guanqiaCondLabel.text]).toEqual(['角色达到 60 级', '通关 碧落谷 全部关卡']);
});

test("a tap on a map's landmark asks about that map", () => {
  RoleMgr.ins().setMapId(1);
  const strip = openPanel<MapUI>(Panel_MapUI).scroller.viewport!.children[0]!;
  // The point has to hit the landmark of map 2, so this depends on the strip's layout as well as
  // on the tap handler.
  strip.hitTest(450, 330)!.emit(new DisplayEvent(Ev_Tap, true));
  expect(UILayerMgr.ins().getUILayer(Panel_MapConfirmUI)?.data).toEqual({ mapId: 2 });
});

test('the pictures of the panorama load once per device', async () => {
  const { asked } = serveFiles({});
  assets.source = new AssetAdapter();
  MapUI.preloadMapUIRes();
  MapUI.preloadMapUIRes();
  vi.spyOn(console, 'error').mockImplementation(() => {}); // none of them is there
  await settle();
  // Eight requests after two preload calls means that the second asked for nothing new.
  expect([asked.length, asked[0]]).toEqual([8, 'resource/ui/bg/dituquanjing_01.jpg']);
});
