import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { server } from '../../../testing/server';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { SN } from '../../boot/SN';
import { LocalMsg_Setting_RefreshAuxVisible, LocalMsg_Setting_RefreshOtherPlayerVisible } from '../../ids/localMessages';
import { Panel_SysSetting } from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import { emptyServerState, forgetAll } from '../../platform/single';
import { FuliWeiDuanWeekCardMgr } from '../../shop/card/FuliWeiDuanWeekCardMgr';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { SysSettingMgr } from './SysSettingMgr';
import type { SysSettingUI } from './SysSettingUI';

const open = (): SysSettingUI => openPanel<SysSettingUI>(Panel_SysSetting);
const radios = (panel: SysSettingUI) => panel.battleSpeedRadioList;
beforeEach(() => void enterTestScene());

test.each([
  { has: 'nothing', from: 2, tap: 3, now: 2, tip: 'vip_6_open_speed_3_cond' },
  { has: 'nothing', from: 1, tap: 4, now: 1, tip: 'vip_6_active_week_card_open_speed_4_cond' },
  { has: 'privilege', from: 3, tap: 4, now: 3, tip: 'vip_6_active_week_card_open_speed_4_cond' },
  { has: 'privilege', from: 2, tap: 3, now: 3, tip: '' },
  { has: 'privilege and card', from: 2, tap: 4, now: 4, tip: '' },
])('with $has battle speed $tap after $from becomes $now', ({ has, from, tap, now, tip }) => {
  vi.spyOn(VipUtil, 'hasPrivilege').mockReturnValue(has !== 'nothing');
  vi.spyOn(FuliWeiDuanWeekCardMgr.ins(), 'hasWeiDuanWeekCard').mockReturnValue(has.endsWith('card'));
  SysSettingMgr.ins().setBattleSpeed(from);
  const panel = open();
  radios(panel)[tap - 1].emit(Ev_Tap);
  expect(radios(panel).map(({ selected }) => selected)).toEqual([1, 2, 3, 4].map((speed) => speed === now));
  expect(tips).toEqual(tip ? [SN.GS(tip)] : []);
  panel.close();
  expect(SysSettingMgr.ins().getBattleSpeed()).toBe(now);
});

test('what was chosen holds when the panel closes, is told once and outlives the run', () => {
  const told = vi.fn();
  for (const id of [LocalMsg_Setting_RefreshAuxVisible, LocalMsg_Setting_RefreshOtherPlayerVisible])
    LocalMsgDispatcher.ins().addMsgListener(id, () => told(id));
  open().close();
  const panel = open();
  for (const box of [panel.hideWingCheck, panel.hideTitleCheck, panel.savePowerCheck, panel.audioSilentCheck]) box.emit(Ev_Tap);
  const setting = SysSettingMgr.ins();
  expect([setting.getHideWing(), setting.isSilent()]).toEqual([false, false]);
  panel.close();
  expect(told.mock.calls).toEqual([[LocalMsg_Setting_RefreshAuxVisible]]);
  forgetAll();
  const next = SysSettingMgr.ins();
  expect([next.getHideWing(), next.getHideFootprint(), next.isSavePower(), next.getBattleSpeed()]).toEqual([true, false, false, 2]);
});

test('an option holds at once and goes to the server', () => {
  const setting = SysSettingMgr.ins();
  expect(setting.getOptionVal(6)).toBe(0);
  setting.reqSetSysOption(true, 6);
  expect(setting.getOptionVal(6)).toBe(1);
  expect(server.last('SetSysOptionReq').message).toMatchObject({ options: [{ ck: 6, cv: 1 }] });
});

test('the options of one role are not those of the next', () => {
  server.push('SysOptionNty', { options: [{ ck: 6, cv: 1 }] });
  expect(SysSettingMgr.ins().getOptionVal(6)).toBe(1);
  emptyServerState();
  expect(SysSettingMgr.ins().getOptionVal(6)).toBe(0);
});
