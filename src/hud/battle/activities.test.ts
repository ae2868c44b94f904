import { beforeEach, expect, test, vi } from 'vitest';
import { openHud } from '../../../testing/hud';
import { ActivityListCfg } from '../../activity/base/ActivityListCfg';
import { ActivityListUtil } from '../../activity/base/ActivityListUtil';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { FlyRankUtil } from '../../activity/kaifu/rank/fly/FlyRankUtil';
import { MinggeRankUtil } from '../../activity/kaifu/themes/MinggeRankUtil';
import { ShenqiRankUtil } from '../../activity/kaifu/rank/shenqi/ShenqiRankUtil';
import { TianxianRankUtil } from '../../activity/kaifu/rank/tianxian/TianxianRankUtil';
import { XiantongRankUtil } from '../../activity/kaifu/themes/XiantongRankUtil';
import { XingjunRankUtil } from '../../activity/kaifu/rank/xingjun/XingjunRankUtil';
import { OptionalFashionMgr } from '../../activity/misc/gift/OptionalFashionMgr';
import { GuildWarMgr } from '../../guild/war/GuildWarMgr';
import * as Panel from '../../ids/panels';
import { Activity_KuafuCQZD, Activity_PlayFlyTrail, Activity_PlayFlyTrail2 } from '../../ids/activities';
import { FightType_Yaowangta } from '../../ids/fightTypes';
import { PlayActState_Running, PlayActState_Today } from '../../ids/playActStates';
import { Clock } from '../../platform/Clock';
import { Ev_Tap } from '../../platform/events';
import { withProps } from '../../platform/withProps';
import { Tab_Yaowangta } from '../../pve/adventure/adventureTabs';
import { TeamFubenMgr } from '../../pve/team/TeamFubenMgr';
import { CQZDMgr } from '../../pvp/crossserver/cqzd/CQZDMgr';
import { FuliOnlineGiftCfg } from '../../shop/fuli/FuliOnlineGiftCfg';
import { FuliOnlineGiftMgr } from '../../shop/fuli/FuliOnlineGiftMgr';
import { MarryMgr } from '../../social/marry/MarryMgr';
import { PlayActivityCfg } from '../../task/play/PlayActivityCfg';
import { PlayActivityUtil } from '../../task/play/PlayActivityUtil';
import { NetTimer } from '../../app/NetTimer';
import { UILayerMgr } from '../../app/UILayerMgr';

const NOW = 1_700_000_000;
beforeEach(() => NetTimer.ins().setServerTime(NOW));
const opened = (): unknown[][] => vi.spyOn(UILayerMgr.ins(), 'loadUILayer').mockImplementation(() => {}).mock.calls;

test('ranks stand three in a column, each new one further left', () => {
  vi.spyOn(ShenqiRankUtil, 'checkShenqiRankOpen2').mockReturnValue(true);
  vi.spyOn(XiantongRankUtil, 'checkXiantongRankOpen').mockReturnValue(true);
  vi.spyOn(MinggeRankUtil, 'checkMinggeRankOpen').mockReturnValue(true);
  for (const rank of [XingjunRankUtil, FlyRankUtil, TianxianRankUtil]) vi.spyOn(rank, 'checkRankOpen').mockReturnValue(true);
  vi.spyOn(FuliOnlineGiftMgr.ins(), 'isGetAllGift').mockReturnValue(true);
  const { hud } = openHud();
  const groups = [
    hud.shenqiRankGrp,
    hud.xiantongRankGrp,
    hud.minggeRankGrp,
    hud.xingjunRankGrp,
    hud.flyRankGrp,
    hud.tianxianRankGrp,
    hud.strengthenGrp,
  ];
  for (const group of groups) {
    group.width = 70;
    group.height = 80;
  }
  hud.rightSys.refreshRightSysGrp();
  expect(groups.map(({ x, y }) => [x, y])).toEqual([...[2, -73].flatMap((x) => [0, 82, 164].map((y) => [x, y])), [-148, 0]]);
  expect([hud.kaifuRankGrp.visible, hud.changeProRankGrp.visible]).toEqual([false, false]);
});

test('the day’s activities come first, the fixed list fills as many places as they leave', () => {
  const running = new Set([1047, 1052, 1131, 1186]);
  vi.spyOn(KaifuActivityMgr.ins(), 'isActivityOpen').mockImplementation((id) => running.has(id));
  vi.spyOn(ActivityListUtil, 'isActivityGetAllGift').mockReturnValue(false);
  KaifuActivityMgr.ins().initOpenServerDays(1);
  vi.spyOn(ActivityListCfg.ins(), 'getMainTownActivityMaxId').mockReturnValue(3);
  vi.spyOn(ActivityListCfg.ins(), 'getMainTownActivityId').mockImplementation((_day, column) => [1, 1054, 1186, 0][column - 1]!);
  vi.spyOn(ActivityListCfg.ins(), 'getActivityFuncId').mockReturnValue(99);
  expect(ActivityListUtil.getShownDisplayIds()).toEqual([1186, 1131, 1047, 1052]);
  running.delete(1131);
  expect(ActivityListUtil.getShownDisplayIds()).toEqual([1186, 1047, 1052]);
  vi.spyOn(KaifuActivityMgr.ins(), 'getOpenServerDays').mockReturnValue(4);
  expect(ActivityListUtil.getShownDisplayIds()).toEqual([1047, 1052]);
  const { hud } = openHud();
  expect([hud.mainTownActivityGrp2.x, hud.mainTownActivityGrp2.visible, hud.mainTownActivityGrp3.visible]).toEqual([90, true, false]);
  const panels = opened();
  running.delete(1047); // the icons stand until they are drawn again
  hud.mainTownActivityGrp2.emit(Ev_Tap);
  expect(panels).toEqual([[Panel.Panel_CommonGiftUI, { activityId: 1052 }]]);
});

test.each([
  [3600, false, '01:00'],
  [3599, false, '59分59秒'],
  [0, false, undefined],
  [3600, true, undefined],
])('%i seconds before its end, paid enough: %s, the fashion says %s', (left, full, text) => {
  withProps(OptionalFashionMgr.ins(), { getActivityEndTime: () => NOW + left, isRechFull: () => full });
  const { hud } = openHud();
  hud.refreshTimeTick();
  const { visible, text: said } = hud.optionalFashionTickLabel;
  expect([visible, hud.opfashionImg.visible, visible ? said : undefined]).toEqual([!!text, !!text, text]);
});

test.each([
  [50, [], '10秒'],
  [60, [], '可领取'],
  [90, [1], '30秒'],
])('after %i seconds online with %j taken the gift says %s', (online, taken: number[], text) => {
  vi.spyOn(FuliOnlineGiftCfg.ins(), 'getIds').mockReturnValue([1, 2]);
  vi.spyOn(FuliOnlineGiftCfg.ins(), 'getDrawTime').mockImplementation((id) => id * 60);
  withProps(FuliOnlineGiftMgr.ins(), {
    isGetAllGift: () => false,
    getOnlineTime: () => online,
    hasRewardDraw: (id: number) => taken.includes(id),
  });
  const { hud } = openHud();
  hud.refreshTimeTick();
  expect(hud.onlineGiftTickLabel.text).toContain(text);
});

test('once its first session is over, the fly trail names the time of the second', () => {
  vi.spyOn(PlayActivityUtil, 'getActivityState').mockImplementation((id) => (id === Activity_PlayFlyTrail ? PlayActState_Today : 3));
  vi.spyOn(KaifuActivityMgr.ins(), 'getOpenServerDays').mockReturnValue(50);
  vi.spyOn(PlayActivityCfg.ins(), 'getStartTimeStr').mockImplementation((id) => (id === Activity_PlayFlyTrail2 ? '21:00' : '12:00'));
  const closes = vi.spyOn(PlayActivityUtil, 'getTodayCloseTime').mockReturnValue(NOW + 1);
  const { hud } = openHud();
  expect(hud.flyTrailActLabel!.text).toBe('12:00开启');
  closes.mockReturnValue(NOW - 1);
  hud.play.refreshActivityGrp();
  expect([hud.flyTrailActLabel!.text, hud.flyTrailActGrp!.x, hud.CQZDGrp.visible]).toEqual(['21:00开启', 0, false]);
});

test('what runs already is told once a run, and ends that were missed one after the other', () => {
  vi.spyOn(PlayActivityUtil, 'getActivityState').mockReturnValue(PlayActState_Running);
  vi.spyOn(PlayActivityUtil, 'isPlayActivityFuncOpen').mockReturnValue(true);
  vi.spyOn(PlayActivityCfg.ins(), 'getIdsByType').mockReturnValue([Activity_KuafuCQZD]);
  for (const [mgr, name] of [
    [GuildWarMgr.ins(), 'GuildWar'],
    [CQZDMgr.ins(), 'Cqzd'],
  ] as const) {
    let nty: object | null = { name };
    withProps(mgr, { [`get${name}EndNty`]: () => nty, [`clear${name}EndNty`]: () => (nty = null) });
  }
  const panels = opened();
  openHud();
  openHud();
  Clock.ins().advance(4000);
  expect(panels).toEqual([
    [Panel.Panel_CQZDRewardUI, { cqzd_end_nty: { name: 'Cqzd' } }],
    [Panel.Panel_GuildWarRewardUI, { guildwar_end_nty: { name: 'GuildWar' } }],
    [Panel.Panel_PlayActivityOpenNoticeUI, { activity_id: Activity_KuafuCQZD }],
  ]);
});

test('what waits for the player stands side by side with its number, and a tap leads there', () => {
  withProps(MarryMgr.ins(), { getHouseUpLogTotalExp: () => 5, getRecvFlowerLogCnt: () => 3 });
  const { hud } = openHud();
  const shown = [hud.houseUpDrawBtn, hud.recvFlowerTipGrp];
  expect([...shown.map(({ x }) => x), hud.recvFlowerTipCntLabel.text, hud.teamGrp.visible]).toEqual([0, 59, '3', false]);
  const panels = opened();
  hud.recvFlowerTipGrp.emit(Ev_Tap);
  expect(panels).toEqual([[Panel.Panel_RecvFlowerUI, undefined]]);
});
test('who is in a team for a tower of the demon kings is led back to the towers', () => {
  withProps(TeamFubenMgr.ins().getMgr(FightType_Yaowangta)!, { isInTeam: () => true });
  const { hud } = openHud();
  const panels = opened();
  hud.teamGrp.emit(Ev_Tap);
  expect(panels).toEqual([[Panel.Panel_AdventureUI, { tabType: Tab_Yaowangta }]]);
});
