/*
 * Drives the role creation panel through the scene manager and checks which CreateRoleReq messages
 * reach the testing server. The tests get the panel from open, move time with wait or by mocking
 * the device's time, and read the requests back with made. Before each test there is a new root
 * showing the account scene, and a countdown of 20 seconds.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { tips } from '../../../testing/client';
import { server } from '../../../testing/server';
import { wearSampleSkins } from '../../../testing/skins';
import { middle, touchAt } from '../../../testing/sweeps/taps';
import { Panel_BaseConfirmUI } from '../../ids/panels';
import { Scene_Account } from '../../ids/scenes';
import { Clock } from '../../platform/Clock';
import { Ev_Tap } from '../../platform/events';
import { outside } from '../../platform/outside';
import { SceneNode } from '../../platform/SceneNode';
import { Stage } from '../../platform/Stage';
import { DOUBLE_TAP } from '../../platform/Touches';
import { BCUtil } from '../BCUtil';
import { LoginLogic } from '../login/LoginLogic';
import { SceneMgr } from '../SceneMgr';
import { BaseUILayerMgr } from '../ui/BaseUILayerMgr';
import { CreateRoleUI } from './CreateRoleUI';

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  outside.page.CREATE_ROLE_TICK = 20;
  SceneMgr.ins().initRoot(Stage.ins().addChild(new SceneNode()));
  SceneMgr.ins()._switchScene(Scene_Account, null);
});
function open(): CreateRoleUI {
  SceneMgr.ins().switchAccountSceneLayer(3);
  return SceneMgr.ins()
    .getTopScene()!
    .children.find((child) => child instanceof CreateRoleUI)!;
}
const wait = (seconds: number): void => SceneMgr.ins().update(seconds);
const made = (): object[] => server.sent.filter(({ name }) => name === 'CreateRoleReq').map(({ message }) => message);

test('the countdown makes the role, and any touch puts it off', () => {
  const panel = open();
  // 12 of the 20 seconds are gone, so the label starts with 8; the \D in the pattern keeps 80 or
  // 85 from matching.
  wait(12);
  expect(panel.timeLabel.text).toMatch(/^8\D/);
  panel.editRoleName.setFocus();
  wait(20);
  panel.editRoleName.enter('云');
  // Time counts anew from the last input: 30 seconds after the name was entered nothing may have
  // been sent, and the next 0.1 sends the request.
  wait(30);
  expect(made()).toEqual([]);
  wait(0.1);
  expect([made().length, panel.timeLabel.text]).toEqual([1, expect.stringMatching(/^20\D/)]);
});

test('the second tap of a double one on the way here does not ask for a name', () => {
  wearSampleSkins();
  const place = middle(open().editRoleName);
  // The panel is closed and opened again between the two taps, so the second one lands at the same
  // place on a new input field.
  SceneMgr.ins().popCreateRoleScene();
  touchAt(place);
  const { editRoleName } = open();
  touchAt(place);
  expect(editRoleName.focused).toBe(false);
  Clock.ins().advance(DOUBLE_TAP);
  touchAt(place);
  expect(editRoleName.focused).toBe(true);
});

test('while the world takes its time the countdown makes no second role', () => {
  open().btnCreate.emit(Ev_Tap);
  SceneMgr.ins().popCreateRoleSceneLater();
  // With the device's time at Infinity no wait measured by it can hold back a second request. The
  // spy comes after the first tap and so sees only what the countdown does.
  vi.spyOn(BCUtil, 'getLocalTime').mockReturnValue(Infinity);
  const makes = vi.spyOn(LoginLogic, 'createRole');
  wait(30);
  expect(makes).not.toHaveBeenCalled();
});

test('another sex brings another name, the same one nothing', () => {
  const panel = open();
  // The panel may open with either sex chosen; the button in state up is the chosen one.
  const [same, other] = panel.boyBtn.currentState === 'up' ? [panel.boyBtn, panel.girlBtn] : [panel.girlBtn, panel.boyBtn];
  // A single character, so that a longer name afterwards must come from the change of sex.
  panel.editRoleName.text = '甲';
  same.emit(Ev_Tap);
  expect(panel.editRoleName.text).toBe('甲');
  other.emit(Ev_Tap);
  expect([panel.editRoleName.text.length > 1, other.currentState]).toEqual([true, 'up']);
  panel.btnCreate.emit(Ev_Tap);
  expect(made()).toMatchObject([{ roleName: panel.editRoleName.text, career: other === panel.boyBtn ? 1 : 2, isRand: true }]);
});

test.each([
  ['', 0],
  ['一二三四五六七八九十', 0],
  ['一二三四五六七八九', 1],
])('the name "%s"', (name, sent) => {
  const panel = open();
  panel.editRoleName.text = name;
  panel.btnCreate.emit(Ev_Tap);
  panel.btnCreate.emit(Ev_Tap); // the server has not answered yet
  // Nine characters pass, ten do not. A tip must appear just when nothing is sent: 0 goes with
  // true, 1 with false.
  expect([made().length, tips.length > 0]).toEqual([sent, !sent]);
  expect(made()).toMatchObject(sent ? [{ isRand: false }] : []);
});

test('a slow server is asked for one role, however long the player taps', () => {
  const panel = open();
  const device = vi.spyOn(BCUtil, 'getLocalTime').mockReturnValue(100);
  panel.btnCreate.emit(Ev_Tap);
  device.mockReturnValue(110);
  panel.btnCreate.emit(Ev_Tap);
  expect(made()).toHaveLength(1);
});

test('where new roles belong on the newest server, the others say so', () => {
  outside.page.SERVER_CNF = { NEW_ROLES_ON_LATEST_SERVER: true };
  LoginLogic.setCurServer(1, 'old', '', 0);
  open().btnCreate.emit(Ev_Tap);
  expect([made(), BaseUILayerMgr.ins().hasUILayer(Panel_BaseConfirmUI)]).toEqual([[], true]);
});
