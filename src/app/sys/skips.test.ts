import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../testing/activities';
import { enterTestScene, tips } from '../../../testing/client';
import { server } from '../../../testing/server';
import { WeekendMonopolyMgr } from '../../activity/wonderful/weekend/WeekendMonopolyMgr';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { SN } from '../../boot/SN';
import { getCnfIds } from '../../common/cnfRows';
import { BagCfg } from '../../common/item/BagCfg';
import { GuildEliteMgr } from '../../guild/elite/GuildEliteMgr';
import { State_Ended, State_Final } from '../../guild/elite/eliteStates';
import * as activities from '../../ids/activities';
import { Func_GuildBarbecue, Func_GuildElite, Func_Huanian, Func_MaterialFuben, Func_Mount, Func_Xianqi } from '../../ids/functions';
import { Panel_FubenUI, Panel_ItemShop, Panel_Recharge, Panel_TianshuTreasureUI, Panel_TiannvFamily } from '../../ids/panels';
import { Shop_GuildElite } from '../../ids/shops';
import * as skips from '../../ids/skips';
import { FuncMgr } from '../FuncMgr';
import { UILayerMgr } from '../UILayerMgr';
import { TabHubUI } from '../TabHubUI';
import { skipRoutes } from './skipRoutes';
import { SysFuncSkipCfg } from './SysFuncSkipCfg';
import { SysFuncSkipUtil } from './SysFuncSkipUtil';

const ITEM = 1001;
const opened = vi.fn();
beforeEach(() => {
  enterTestScene();
  opened.mockReset();
  vi.spyOn(UILayerMgr.ins(), 'loadUILayer').mockImplementation(opened);
});
const open = (...funcs: number[]): void => void vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockImplementation((id) => funcs.includes(id));
const sources = (...ids: number[]): void => void vi.spyOn(BagCfg.ins(), 'getItemSrc').mockReturnValue(ids);

test('every way leads to an open panel at the tab that it names, and every source of the sample game has a way', () => {
  vi.mocked(UILayerMgr.ins().loadUILayer).mockRestore();
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  vi.spyOn(GuildEliteMgr.ins(), 'isShopOpen').mockReturnValue(true);
  vi.spyOn(WeekendMonopolyMgr.ins(), 'isActivityOpen').mockReturnValue(true);
  runActivities(...Object.values(activities));
  server.push('GuildInitInfoNty', { guildId: 4, guildName: '青云盟' });
  const cfg = SysFuncSkipCfg.ins();
  const sources = getCnfIds(SN.CNF('sysfunc_skip')).filter((id) => cfg.getIsSkip(id));
  const types = new Set([...Object.values(skips), ...sources.map(cfg.getType)]);
  expect([...types].map(whatFails).filter(Boolean)).toEqual([]);
});
function whatFails(type: number): string {
  UILayerMgr.ins().releaseAllUILayers();
  server.sent.length = 0;
  SysFuncSkipUtil.sysFuncSkipToUILayer(type);
  if (type === skips.Skip_PlayActivity30010) return server.sent.length ? '' : 'no scene';
  const [panel] = [...UILayerMgr.ins().classes.keys()].flatMap((id) => UILayerMgr.ins().getUILayer(id) ?? []);
  const route = skipRoutes[type];
  const unlocked = panel instanceof TabHubUI && panel.tabs.find((tab) => 'func' in tab && tab.func === route?.func);
  const tab = (route?.data as { tabType?: number } | undefined)?.tabType ?? (unlocked && unlocked.id);
  if (!panel) return `${type} opens nothing`;
  return tab && 'tabType' in panel && panel.tabType !== tab ? `${type} opens another tab` : '';
}

test('an item leads to its first source only, and only where that can be reached', () => {
  open(Func_MaterialFuben);
  for (const ids of [[], [6, 1]]) {
    sources(...ids);
    SysFuncSkipUtil.skipByItemId(ITEM, false);
  }
  expect(opened).not.toHaveBeenCalled();
  sources(1, 4);
  SysFuncSkipUtil.skipByItemId(ITEM, false);
  SysFuncSkipUtil.skipByItemId(ITEM, true);
  expect(opened.mock.calls).toEqual([
    [Panel_FubenUI, { tabType: 54 }],
    [Panel_FubenUI, { tabType: 54, itemId: ITEM }],
  ]);
});

test('a closed function tells why and stays closed; some functions have a way of their own', () => {
  open(Func_Xianqi);
  for (const func of [Func_Huanian, Func_Xianqi, Func_Mount]) SysFuncSkipUtil.funcIdToUILayer(func);
  expect(opened.mock.calls).toEqual([[Panel_TiannvFamily, { tabType: 33 }]]);
  expect(tips).toHaveLength(1);
});

test('a treasure hunt opens only while its activity runs', () => {
  SysFuncSkipUtil.sysFuncSkipToUILayer(skips.Skip_FiveLineBookGoto);
  runActivities(activities.Activity_KaifuTianshuTreasure);
  SysFuncSkipUtil.sysFuncSkipToUILayer(skips.Skip_FiveLineBookGoto);
  expect([tips.length, opened.mock.calls]).toEqual([1, [[Panel_TianshuTreasureUI, undefined]]]);
});

test('the barbecue is entered through the server', () => {
  open(Func_GuildBarbecue);
  server.push('GuildInitInfoNty', { guildId: 4, guildName: '青云盟' });
  SysFuncSkipUtil.sysFuncSkipToUILayer(skips.Skip_PlayActivity30010);
  expect(server.last('EnterSceneReq').message).toMatchObject({ sceneId: 1127 });
});

test('the shop of the guilds’ elites opens only after a contest', () => {
  open(Func_GuildElite);
  for (const state of [State_Final, State_Ended]) {
    server.push('GuildEliteInfoNty', { state });
    SysFuncSkipUtil.sysFuncSkipToUILayer(skips.Skip_GuildEliteShop);
  }
  expect([tips, opened.mock.calls]).toEqual([['精英商店在比赛结束后开放'], [[Panel_ItemShop, { shopId: Shop_GuildElite }]]]);
});

test('the review build names no source and leads nowhere', () => {
  const cfg = SysFuncSkipCfg.ins();
  const seen = (): unknown[] => [cfg.getSysDesc(4), cfg.getIsSkip(4), cfg.getIdByType(skips.Skip_TeacherTask8), cfg.getIdByType(999)];
  expect(seen()).toEqual(['充值', 1, 1, 0]);
  SysFuncSkipUtil.sysFuncSkipToUILayer(skips.Skip_Recharge);
  expect(opened).toHaveBeenCalledWith(Panel_Recharge, undefined);
  vi.spyOn(PlatformUtil, 'isShenhe').mockReturnValue(true);
  expect(seen()).toEqual(['活动获得', 0, 1, 0]);
});
