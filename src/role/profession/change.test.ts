/*
 * Checks how a role changes its profession and what the equipment page shows before and after. A
 * test sets the role, opens a panel, taps, inspects the request and then answers it by hand. Where
 * the main scene would be switched, a mock takes the call, so the tests see that it happens, and
 * when, without building a scene.
 */
import { expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { playTransferred } from '../../../sample/profession/panels';
import { server } from '../../../testing/server';
import { DotMgr } from '../../app/dot/DotMgr';
import { GameApp } from '../../app/GameApp';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { McCompGrp } from '../../common/McCompGrp';
import { AuxType_role } from '../../ids/auxTypes';
import { DotEvent_RoleTransfer } from '../../ids/dotEvents';
import { NetMsg_CHANGEPROFESSION_RoleTransfer } from '../../ids/netMessages';
import { Panel_AwakeGoldEquipDetailedTipUI, Panel_ChangeCareerNewUI, Panel_ChangeProfessionSelUI, Panel_ChangeProfessionUI } from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import { UILayerMgr } from '../../app/UILayerMgr';
import { SceneUtil } from '../../world/scene/SceneUtil';
import { RoleMgr } from '../RoleMgr';
import type { ChangeCareerNewUI } from './ChangeCareerNewUI';
import type { ChangeProfessionSelUI } from './ChangeProfessionSelUI';
import type { ChangeProfessionUI } from './ChangeProfessionUI';
import type { SubChangeProfessionUI } from './SubChangeProfessionUI';

/**
 * The page is a sub-layer kept under 499. The cast hides a missing one, which would only show up
 * at the first access to a field.
 */
const openPage = (): SubChangeProfessionUI => openPanel<ChangeProfessionUI>(Panel_ChangeProfessionUI)._subLayers.get(499) as SubChangeProfessionUI;

test.each([
  ['in the main scene, which is built anew', true],
  ['elsewhere', false],
])('a role changes its profession %s', (_where, inMainScene) => {
  enterTestScene();
  RoleMgr.ins().setProfession(3);
  vi.spyOn(SceneUtil, 'isInMainScene').mockReturnValue(inMainScene);
  const rebuild = vi.spyOn(GameApp.ins(), 'switchMainScene').mockReturnValue();
  const badges = vi.spyOn(DotMgr.ins(), 'triggerDotEvent');
  const panel = openPanel<ChangeProfessionSelUI>(Panel_ChangeProfessionSelUI);
  panel.changeBtn.emit(Ev_Tap);
  // The request carries no choice; the career comes from the reply, here 103 for a role that was
  // 3.
  expect(server.last('RoleTransferReq').message).toEqual({});
  server.last('RoleTransferReq').reply({ newCareer: 103 });
  expect([RoleMgr.ins().getProfession(), panel.closed, tips]).toEqual([103, true, ['转职成功']]);
  // Comparing the whole list of calls also proves that the event is raised just once.
  expect(badges.mock.calls).toEqual([[DotEvent_RoleTransfer]]);
  // The flag becomes the expected number of calls: true gives 1, false gives 0.
  expect(rebuild).toHaveBeenCalledTimes(Number(inMainScene));
});

test.each([
  [3, 4],
  [103, 104],
  [201, 202],
])('with a card profession %i can only become %i, and the world is rebuilt with the new figure', (profession, other) => {
  enterTestScene();
  RoleMgr.ins().setProfession(profession);
  const panel = openPanel<ChangeCareerNewUI>(Panel_ChangeCareerNewUI);
  expect([panel.preview, panel.renBtn.visible, panel.xianBtn.visible]).toEqual([profession, false, false]);
  // The two buttons act as a toggle here: two taps lead back to the profession held, so the change
  // is refused without a request, and a third tap reaches the other one.
  panel.boyBtn.emit(Ev_Tap);
  panel.girlBtn.emit(Ev_Tap);
  panel.changeBtn.emit(Ev_Tap);
  expect([tips, server.sent.length]).toEqual([['与当前职业相同'], 0]);
  panel.girlBtn.emit(Ev_Tap);
  panel.changeBtn.emit(Ev_Tap);
  expect(server.last('PlayerChangeCareerReq').message.newCareer).toBe(other);
  const rebuiltAs: number[] = [];
  vi.spyOn(SceneUtil, 'isInMainScene').mockReturnValue(true);
  // Notes the profession at the moment of the switch. If the scene were rebuilt before the role
  // was updated, the old number would be recorded.
  vi.spyOn(GameApp.ins(), 'switchMainScene').mockImplementation(() => void rebuiltAs.push(RoleMgr.ins().getProfession()));
  server.last('PlayerChangeCareerReq').reply();
  expect([rebuiltAs, panel.closed]).toEqual([[other], true]);
});

test('the page puts on what is better, and knows where a better piece is for sale', () => {
  enterTestScene();
  playTransferred();
  const page = openPage();
  const arrows = [page.equipCompList[0], page.equipCompList[3], page.equipCompList[5]].map(({ upImg }) => upImg.visible);
  expect(arrows).toEqual([true, true, false]); // in the bag; in the shop; an empty slot asks no shop
  const before = Number(page.fcComp!.fcLabel.text);
  page.equipAllBtn.emit(Ev_Tap);
  // The button is expected to be gone as soon as the request is out, before any reply.
  expect([server.last('ChangeProfessionEquipAllReq').message.infos, page.equipAllBtn.visible]).toEqual([[{ ck: 1, cv: 105 }], false]);
  // What is worn arrives by this push, ahead of the reply, which carries nothing.
  server.push('AwakeGoldEquipNty', { infos: [{ ck: 1, cv: 105 }] });
  server.last('ChangeProfessionEquipAllReq').reply();
  expect([page.equipCompList[0].lvLabel.text, Number(page.fcComp!.fcLabel.text) > 0, before > 0]).toEqual(['Lv.30', true, true]);
  page.equipAll();
  // The push named slot 1 alone, so slots 2 to 5 now count as empty and are filled from the bag,
  // while slot 1 needs nothing.
  expect(server.last('ChangeProfessionEquipAllReq').message.infos.map(({ ck }: { ck: number }) => ck)).toEqual([2, 3, 4, 5]);
  page.equipCompList[0].emit(Ev_Tap);
  expect(UILayerMgr.ins().getUILayer(Panel_AwakeGoldEquipDetailedTipUI)!.data).toEqual({ itemId: 5301 });
});

test('a role of the first profession is led to the change', () => {
  enterTestScene();
  RoleMgr.ins().setProfession(1);
  const page = openPage();
  expect([page.noEquipGrp.visible, page.transferBtn!.visible]).toEqual([true, true]);
  page.transferBtn!.emit(Ev_Tap);
  expect(UILayerMgr.ins().hasUILayer(Panel_ChangeProfessionSelUI)).toBe(true);
  // With nothing to put on, a direct call still sends a request, with an empty list.
  page.equipAll();
  expect(server.last('ChangeProfessionEquipAllReq').message.infos).toEqual([]);
});

test('a page that stays open over the change shows the new figure', () => {
  enterTestScene();
  RoleMgr.ins().setProfession(1);
  const page = openPage();
  // Placed on the prototype, the spy also catches the figure of the page that is already open.
  const dressed = vi.spyOn(McCompGrp.prototype, 'refresh');
  // Sent without the selection panel, so the page has to notice a change that it did not start.
  NetMsgHdlr.ins().requestMsg(NetMsg_CHANGEPROFESSION_RoleTransfer, undefined);
  server.last('RoleTransferReq').reply({ newCareer: 101 });
  expect([dressed.mock.lastCall?.[0][AuxType_role], page.transferBtn!.visible]).toEqual([101, false]);
});
