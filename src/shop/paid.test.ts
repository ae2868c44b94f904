import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../testing/activities';
import { enterTestScene, isOpen, lit, openPanel, tables } from '../../testing/client';
import { server } from '../../testing/server';
import { wearSampleSkins } from '../../testing/skins';
import { nodesBelow } from '../../testing/sweeps/nodes';
import { activityTabs, openTabs } from '../activity/base/activityTabs';
import { ActivityShowMgr } from '../activity/base/show/ActivityShowMgr';
import { Show_FirstRecharge } from '../activity/base/show/entryIds';
import { KaifuActivityUtil } from '../activity/kaifu/KaifuActivityUtil';
import { DotMgr } from '../app/dot/DotMgr';
import { FuncMgr } from '../app/FuncMgr';
import { NetTimer } from '../app/NetTimer';
import { SysFuncSkipUtil } from '../app/sys/SysFuncSkipUtil';
import { PlatformUtil } from '../boot/PlatformUtil';
import { BagCfg } from '../common/item/BagCfg';
import { MainUI } from '../hud/MainUI';
import { isIconShown } from '../hud/town/places';
import { townIcons } from '../hud/town/townIcons';
import * as Act from '../ids/activities';
import { Badge } from '../ids/badges';
import { Panel_MonthCardRenewUI, Panel_Recharge } from '../ids/panels';
import { Skip_Recharge } from '../ids/skips';
import type { SceneNode } from '../platform/SceneNode';
import { Label } from '../platform/ui/controls';
import { SceneUtil } from '../world/scene/SceneUtil';
import { FuliMoonCardMgr } from './card/FuliMoonCardMgr';
import { isFuncHidden } from './paid';
import { payRecharge } from './pay';
import { VipUtil } from './recharge/VipUtil';

beforeEach(() => void vi.spyOn(PlatformUtil, 'canShowRecharge').mockReturnValue(false));

const speaks = (shown: SceneNode): string[] =>
  nodesBelow(shown).flatMap((node) => (node instanceof Label && node.text.includes('充值') ? `${shown.constructor.name}: ${node.text}` : []));

test('where the host hides recharging no page of a hub speaks of it, and rewards for spent gold stay', () => {
  const scene = enterTestScene();
  wearSampleSkins();
  runActivities(...Object.values(Act));
  const hubs = [...new Set(activityTabs().map(({ hub }) => hub))];
  const tabs = hubs.flatMap((hub) => openTabs(hub, Object.values(Act)));
  const speak = tabs.flatMap(({ page, activityId }) => {
    const shown = scene.addChild(page({ activityId }));
    const texts = speaks(shown);
    shown.removeSelf();
    return texts;
  });
  expect(speak).toEqual([]);
  expect(tabs.map(({ activityId }) => activityId)).toContain(Act.Activity_HefuRechargeHaoli); // rewards gold that is spent
});

test('the town there has icons for what is earned or costs gold, and none for payments', () => {
  enterTestScene();
  wearSampleSkins();
  runActivities(...Object.values(Act));
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockImplementation((funcId) => !isFuncHidden(funcId));
  const icons = townIcons().filter(isIconShown);
  const speak = icons.flatMap(({ target }) => {
    const [panel, data] = target?.() ?? [];
    return panel ? speaks(openPanel(panel, data)) : [];
  });
  expect(speak).toEqual([]);
  const earned = ['continueSignInGrp', 'collectTaskGrp', 'flyTargetGrp', 'intimacyTargetGrp', 'weekendGiftGrp', 'shenqiRankGrp'];
  const forGold = ['hefuZeroYuanGiftGrp', 'xiantongDailyGiftGrp'];
  expect(icons.map(({ part }) => part)).toEqual(expect.arrayContaining([...earned, ...forGold]));
});

test('nothing else leads to a payment there', () => {
  const pay = vi.spyOn(PlatformUtil, 'simulatorRecharge');
  vi.spyOn(SceneUtil, 'isInMainScene').mockReturnValue(true);
  const { vipBtnGrp, rechargeBtn, goldAddImg } = enterTestScene().addChild(new MainUI());
  expect([vipBtnGrp, rechargeBtn, goldAddImg].filter(({ shown }) => shown)).toEqual([]);
  DotMgr.ins().initDotTree();
  runActivities(Act.Activity_KaifuTotalRecharge, Act.Activity_KaifuShenqiUp, Act.Activity_KaifuActivityShow);
  server.push('TotalRechargeNty', { rmb: 9999 });
  server.push('KaifuTimeNty', { openServerDays: 1 });
  server.push('WelfareMonthCardNty', { expirationTime: NetTimer.ins().getServerTime() - 1 });
  FuliMoonCardMgr.ins().checkOpenMoonCardTip();
  VipUtil.openRechargeUI();
  SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_Recharge); // as the goals of several tables do
  payRecharge(1);
  expect([[Panel_Recharge, Panel_MonthCardRenewUI].filter(isOpen), pay.mock.calls]).toEqual([[], []]);
  expect([KaifuActivityUtil.checkKaifuActivityOpen(), lit(Badge.Kaifu)]).toEqual([false, false]);
  tables({ item: { 1: { src: [4, 6] } } }); // the first is the recharge panel
  expect(BagCfg.ins().getItemSrc(1)).toEqual([6]);
  expect(ActivityShowMgr.ins().getAllIds()).not.toContain(Show_FirstRecharge);
});
