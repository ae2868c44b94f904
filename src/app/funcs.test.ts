import { expect, test, vi } from 'vitest';
import { tips } from '../../testing/client';
import { KaifuActivityMgr } from '../activity/base/KaifuActivityMgr';
import { PlatformUtil } from '../boot/PlatformUtil';
import { IntfcProxy } from '../engine/IntfcProxy';
import { Func_CQZD, Func_GuildWar, Func_Pet } from '../ids/functions';
import { RoleMgr } from '../role/RoleMgr';
import { FuncCfg } from './FuncCfg';
import { FuncMgr } from './FuncMgr';
import { FuncUtil } from './FuncUtil';
import { NetTimer } from './NetTimer';

function play(sysbase: Record<number, object>, { lv = 1, vip = 0, day = 1 } = {}): void {
  IntfcProxy.getCnfMgr().registerTables({ sysbase });
  RoleMgr.ins().setLv(lv);
  vi.spyOn(RoleMgr.ins(), 'getVip').mockReturnValue(vip);
  KaifuActivityMgr.ins().initOpenServerDays(day);
  vi.spyOn(PlatformUtil, 'isInDevPlat').mockReturnValue(false);
  vi.spyOn(PlatformUtil, 'getSDKName').mockReturnValue('ours');
}
const isOpen = (): boolean => FuncMgr.ins().isFuncOpen(Func_Pet);

test.each([
  { row: { open_lv: 60, open_vip: 4 }, role: { lv: 30, vip: 4 }, tip: '' },
  { row: { open_lv: 60, open_vip: 4 }, role: { lv: 60 }, tip: '' },
  { row: { open_lv: 60, open_vip: 4 }, role: { lv: 59, vip: 3 }, tip: '等级达到60级或VIP4开启' },
  { row: { open_lv: 60 }, role: { lv: 59, vip: 9 }, tip: '等级达到60级开启' },
  { row: { open_lv: 5, open_day: 3 }, role: { lv: 60, day: 2 }, tip: '开服第3天且等级达到5级后开启' },
  { row: { open_day: 3 }, role: { day: 2 }, tip: '开服第3天开启' },
  { row: { open_lv: 1, invisible: 1 }, role: {}, tip: '等级达到1级开启' },
  { row: { open_lv: 1, sdk_names: ['theirs'] }, role: {}, tip: '等级达到1级开启' },
  { row: { open_lv: 1, hide_sdk_names: ['ours'] }, role: {}, tip: '等级达到1级开启' },
  { row: { sdk_names: ['ours'], hide_sdk_names: ['ours'] }, role: {}, tip: '' },
  { row: { open_day: 9 }, role: { day: 3 }, id: Func_GuildWar, tip: '' },
  { row: { open_lv: 1 }, role: { day: 2 }, id: Func_CQZD, tip: '' },
  { row: { open_lv: 1 }, role: { day: 3 }, id: Func_CQZD, tip: '等级达到1级开启' },
  { row: {}, role: { day: 3 }, id: Func_CQZD, tip: '功能暂未开放' },
])('$row for $role refuses with "$tip"', ({ row, role, id = Func_Pet, tip }) => {
  play({ [id]: row }, role);
  expect([FuncUtil.checkFuncOpen(id), tips]).toEqual([!tip, tip ? [tip] : []]);
});

test('the server’s word holds over the table where it is not 0, and an unknown function is closed', () => {
  play({ [Func_Pet]: { open_lv: 80, open_day: 2 } }, { lv: 5 });
  FuncMgr.ins().setFuncInfos([{ funcId: Func_Pet, lv: 5, vipLv: 0, openDays: 0 }]);
  expect([isOpen(), FuncMgr.ins().isFuncAdvanceDisplay(Func_Pet, 0, 0, 1)]).toEqual([false, true]);
  KaifuActivityMgr.ins().initOpenServerDays(2);
  expect([isOpen(), FuncMgr.ins().isFuncOpen(Func_GuildWar)]).toEqual([true, false]);
});

test.each([
  [29, false],
  [30, true],
])('an iOS mini-game shows what is paid for to a role of %i minutes: %s', (minutes, shown) => {
  play({ [Func_Pet]: { wx_pay_reg_min: 30 } });
  vi.spyOn(PlatformUtil, 'isWXIOS').mockReturnValue(true);
  vi.spyOn(PlatformUtil, 'getWXKDPAY_IOSMODE').mockReturnValue(2);
  NetTimer.ins().setServerTime(RoleMgr.ins().getCreateTime() + minutes * 60);
  expect(isOpen()).toBe(shown);
});

test('a level-up is new only for what was not open by VIP and does not wait for its day', () => {
  const rows = { 1: { open_lv: 20 }, 2: { open_lv: 20, open_vip: 2 }, 3: { open_lv: 20, open_day: 5 }, 4: { open_lv: 30, open_vip: 2 } };
  play(rows, { lv: 20, vip: 2 });
  const cfg = FuncCfg.ins();
  expect([cfg.checkLvTriggerNewFuncIds(20), cfg.checkLvTriggerNewFuncIds2(20), cfg.checkVipTriggerNewFuncIds(2)]).toEqual([[1, 2, 3], [1], [4]]);
});
