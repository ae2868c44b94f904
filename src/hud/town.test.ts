/*
 * Tests the town screen in a test scene: which icons and buttons appear, where they stand, what a
 * tap opens and which badges light up. Before each test the two activity managers are made to
 * answer from the shared set `running`, and server time is set to a fixed moment. A test fills the
 * set, calls `open` and reads the parts of `town`; a change made later shows only after a message
 * or a refresh. The last two tests compare the whole badge tree with the icons.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../testing/activities';
import { enterTestScene, openPanel } from '../../testing/client';
import { sent, server } from '../../testing/server';
import { wearSampleSkins } from '../../testing/skins';
import { ActivityMgr } from '../activity/base/ActivityMgr';
import { activityTabs, withDots } from '../activity/base/activityTabs';
import { KaifuActivityMgr } from '../activity/base/KaifuActivityMgr';
import { PlatformUtil } from '../boot/PlatformUtil';
import { SN } from '../boot/SN';
import { IntfcProxy } from '../engine/IntfcProxy';
import * as Act from '../ids/activities';
import * as Func from '../ids/functions';
import { LocalMsg_ACTIVITY_TimeEnd } from '../ids/localMessages';
import { NetMsg_JINDIBOSS_onJindiBossReviveNty, NetMsg_WORLDBOSS_onBossReviveNty } from '../ids/netMessages';
import * as Panel from '../ids/panels';
import { Clock } from '../platform/Clock';
import { DisplayEvent, Ev_Tap } from '../platform/events';
import type { SceneNode } from '../platform/SceneNode';
import { SEEN } from '../platform/Touches';
import { Group, Image } from '../platform/ui/controls';
import { Tab_WorldBoss } from '../pve/boss/bossTabs';
import { KfbzMgr } from '../pvp/crossserver/kfbz/KfbzMgr';
import { onPlayerUpgrade } from '../role/roleChanges';
import type { Dot_Base } from '../app/dot/Dot_Base';
import { DotMgr } from '../app/dot/DotMgr';
import { FuncMgr } from '../app/FuncMgr';
import { FuncUtil } from '../app/FuncUtil';
import { NetTimer } from '../app/NetTimer';
import { TmpSettingMgr } from '../app/sys/TmpSettingMgr';
import { UILayerMgr } from '../app/UILayerMgr';
import { MainTownUI } from './MainTownUI';
import { TownIcon } from './town/TownIcon';
import { townIcons } from './town/townIcons';

/**
 * Server time in seconds; the end times below are reckoned from it.
 */
const NOW = 1e9;
const HOUR = 3600;
/**
 * Replaced by each `open`, so a test has to open the town before it reads parts of it.
 */
let town: MainTownUI;
const open = (): void => void (town = enterTestScene().addChild(new MainTownUI()));
/**
 * Icons are found on the town under the name of their part, which its type does not declare, hence
 * the cast. Undefined means that no icon was made, which is not the same as a hidden one.
 */
const icon = (part: string): TownIcon | undefined => (town as unknown as Record<string, TownIcon>)[part];
/**
 * The mocks below look into this set at each call, so a test can start or end an activity without
 * mocking again.
 */
const running = new Set<number>();
beforeEach(() => {
  running.clear();
  NetTimer.ins().setServerTime(NOW);
  for (const mgr of [KaifuActivityMgr.ins(), ActivityMgr.ins()]) {
    vi.spyOn(mgr, 'isActivityOpen').mockImplementation((id) => running.has(id));
    // The extra second keeps the label at 02:00 even if the clock moves on a fraction before it is
    // read; with exactly two hours it could already fall below.
    vi.spyOn(mgr, 'getActivityEndTime').mockReturnValue(NOW + 2 * HOUR + 1);
  }
});

// Three cases differ here: an activity that runs has a visible icon, one that has ended keeps its
// icon but hidden, and one that never ran has none at all.
test('what runs for a time has its icon and its time, as long as it runs', () => {
  running.add(Act.Activity_KaifuTianshuGift).add(Act.Activity_KaifuGrowthFund);
  open();
  expect([icon('tianshuGiftGrp')?.timeLabel?.text, icon('growthFundGrp')?.visible, icon('jigsawGrp')]).toEqual(['02:00', true, undefined]);
  running.delete(Act.Activity_KaifuTianshuGift);
  // The growth fund still runs, but for a player who has invested the icon stays without its time.
  vi.spyOn(KaifuActivityMgr.ins(), 'getIsInvested').mockReturnValue(true);
  vi.spyOn(KaifuActivityMgr.ins(), 'getIsInvestPlan').mockReturnValue(true);
  // Taking the id out of `running` changes nothing on screen by itself; this message makes the
  // town look again.
  SN.DLM(LocalMsg_ACTIVITY_TimeEnd);
  const fund = icon('growthFundGrp');
  expect([icon('tianshuGiftGrp')?.visible, fund?.visible, fund?.timeLabel?.visible]).toEqual([false, true, false]);
});

// `running` stays empty, so both mocked managers deny this activity. The icon can appear only if
// its own manager is asked as well.
test('activities of which only their own manager knows have an icon too', () => {
  runActivities(Act.Activity_LimitDailyRecharge);
  open();
  expect(icon('limitActivityGrp')?.visible).toBe(true);
});

// The shop alone is enough to bring the xiantong icon. The mingge rank runs too, but its function
// is closed, so its icon is not even made.
test('a family of rank activities is there while any of them runs', () => {
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockImplementation((func) => func === Func.Func_KaifuXiantong);
  running.add(Act.Activity_KaifuXiantongShop).add(Act.Activity_KaifuMinggeRank);
  open();
  expect([icon('xiantongRankGrp')?.timeLabel?.text, icon('minggeRankGrp')]).toEqual(['02:00', undefined]);
});

test('an icon that the skin brings is used in place of a new one', () => {
  const own = new Group();
  // The group has to be on the town before it enters the scene, for it to be found there in place
  // of a new icon.
  town = Object.assign(new MainTownUI(), { shengqiTreasureGrp: own });
  enterTestScene().addChild(town);
  expect(own.visible).toBe(false);
  running.add(Act.Activity_KaifuShengqiTreasure);
  SN.DLM(LocalMsg_ACTIVITY_TimeEnd);
  // Stubbed so that the tap opens nothing and only the arguments remain to be checked.
  const load = vi.spyOn(UILayerMgr.ins(), 'loadUILayer').mockImplementation(() => {});
  own.emit(Ev_Tap);
  expect([icon('shengqiTreasureGrp'), own.visible, load.mock.lastCall?.[0]]).toEqual([own, true, Panel.Panel_ShengqiTreasureUI]);
});

// One function opens on day 3 and all others report 0. The shine is a child named UI_179 on the
// hall's picture, and it must be gone again on day 4.
test('a hall shines only on the day on which one of its functions opens', () => {
  vi.spyOn(FuncUtil, 'getOpenDay').mockImplementation((func) => (func === Func.Func_TSLX ? 3 : 0));
  open();
  const shinesOn = (day: number): boolean => {
    KaifuActivityMgr.ins().initOpenServerDays(day);
    town.refreshAll();
    return town.adventureImg.children.some(({ name }) => name === 'UI_179');
  };
  expect([2, 3, 4].map(shinesOn)).toEqual([false, true, false]);
});

test('icons that would cover the town are folded away until the player asks for them', () => {
  wearSampleSkins();
  // Runs 99 activities at once, ids 1001 to 1099, so that there are more icons than the folded
  // area takes.
  for (let id = 1001; id < 1100; id++) running.add(id);
  open();
  // As y grows downwards, the greatest y among the visible icons tells how far they reach. Folded
  // icons don't count, so the value grows on unfolding.
  const lowest = (): number => Math.max(...town.topSysGrp.children.filter((node) => node instanceof TownIcon && node.visible).map(({ y }) => y));
  const folded = lowest();
  const { x, y } = town.topSysMoreBtn!;
  const lights = (on: boolean): boolean => {
    // Mocks the answer for all badges at once; the button takes it up at its next tick, not at
    // once, hence the call of `update_1s`.
    vi.spyOn(DotMgr.ins(), 'isDotActive').mockReturnValue(on);
    town.update_1s(1);
    return town.topSysMoreBtn!.children.some((child) => child instanceof Image && child.source === 'dotImg' && child.visible);
  };
  expect([lights(true), lights(false)]).toEqual([true, false]);
  for (let taps = 0; taps < 2; taps++) town.topSysMoreBtn!.emit(new DisplayEvent(Ev_Tap, true)); // a double one doesn't fold them again
  expect(lowest()).toBeGreaterThan(folded);
  // Lets the time pass in which a second tap counts as part of the first; without it the tap below
  // would be swallowed and the icons stay unfolded.
  Clock.ins().advance(SEEN);
  const view = town.topSysScroller!.viewport!;
  view.scrollV = 50;
  expect(town.topSysMoreBtn).toMatchObject({ x, y: y + 50 }); // the same finger folds them again, however far they are scrolled
  town.topSysMoreBtn!.emit(Ev_Tap);
  // Back to the first value exactly, so folding again leaves no icon behind.
  expect(lowest()).toBe(folded);
});

// Each row gives the icon, what runs, the panel with its data, and the id under which the visit is
// noted. That id belongs to the icon and not to what runs: the golden egg notes 1085 in both its
// rows, even when another activity leads to another panel. Rows with an empty list are icons that
// are there without any of these activities.
test.each([
  ['xiyouTreasureGrp', [Act.Activity_BgXiyouTreasure], Panel.Panel_WonderfulActivityUI, { tabType: 243 }, Act.Activity_BgXiyouTreasure],
  ['luckyDialGrp', [], Panel.Panel_GodTreasureUI, { tabType: 226 }, 2007],
  ['luckyDialGrp', [Act.Activity_TreasureGodEquipDial], Panel.Panel_GodTreasureUI, { tabType: 228 }, 2007],
  ['goldEggGrp', [1085], Panel.Panel_BreakGoldEggUI, undefined, 1085],
  ['goldEggGrp', [Act.Activity_BgBreakGoldEgg], Panel.Panel_WonderfulActivityUI, { tabType: 242 }, 1085],
  ['mysteryShopGrp', [], Panel.Panel_ResidentMysteryShopUI, { tabType: 388 }, 2008],
  ['shengqiTreasureGrp', [Act.Activity_KaifuShengqiTreasure], Panel.Panel_ShengqiTreasureUI, undefined, Act.Activity_KaifuShengqiTreasure],
])('a tap on %s while %j runs opens %i', (part, ids, panel, data, setting) => {
  for (const id of ids) running.add(id);
  open();
  const load = vi.spyOn(UILayerMgr.ins(), 'loadUILayer').mockImplementation(() => {});
  icon(part)!.emit(Ev_Tap);
  // Compares the data only where the row names some: two arguments with it, the panel alone
  // without. A row without data thus says nothing about a second argument.
  expect(load.mock.lastCall?.slice(0, 1 + Number(!!data))).toEqual(data ? [panel, data] : [panel]);
  expect(TmpSettingMgr.ins().getActivitySetting(setting)).toBe(true);
});

// The badge is made to look lit before the tap, and the visit has to close that one badge, 775,
// for good.
test('a visit puts out the badge that asked for it', () => {
  running.add(1085);
  open();
  const close = vi.spyOn(DotMgr.ins(), 'closeDotForever');
  vi.spyOn(DotMgr.ins(), 'isDotActive').mockReturnValue(true);
  icon('goldEggGrp')!.emit(Ev_Tap);
  expect(close).toHaveBeenCalledWith(775);
});

// The three buttons that are left start at 4 and follow each other by one button's height,
// although the mail button is missing. A button whose function is open, such as `minggeBtn`, has
// to stay visible.
test('buttons whose function is closed leave no gap', () => {
  const closed = new Set([Func.Func_Mail, Func.Func_InviteGift, Func.Func_Marry]);
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockImplementation((func) => !closed.has(func));
  vi.spyOn(PlatformUtil, 'isShenhe').mockReturnValue(true);
  open();
  const places = [town.friendBtn, town.mapBtn, town.settingBtn].map(({ y }) => y);
  const { height } = town.friendBtn;
  expect(places).toEqual([4, 4 + height, 4 + 2 * height]);
  const shown = [town.mailBtn, town.achievementBtn, town.marryBtn, town.minggeBtn, town.topSysScroller!].map(({ visible }) => visible);
  expect(shown).toEqual([false, false, false, true, false]);
});

test('a level that brings an offer has the offers fetched', () => {
  open();
  // Forgets what opening the town has sent, so that only requests caused by the levels are
  // counted.
  server.sent.length = 0;
  // Three levels in a row but one request: it must come from a level that brings an offer, not
  // from each upgrade.
  for (const lv of [19, 20, 21]) onPlayerUpgrade({ lv });
  expect(sent('WelfareLvLimiPurListReq')).toBe(1);
});

test('a panel that fills the screen takes the place of the buttons until it closes', () => {
  open();
  // The first three are the buttons, the last two the dark cover and the town's picture; opening
  // the panel swaps the two groups.
  const shown = (): boolean[] =>
    [town.topSysScroller!, town.leftSysGrp, town.bottomSysGrp, town.blackBgImg, town.townBgGrp].map(({ visible }) => visible);
  const before = shown();
  openPanel(Panel.Panel_RoleUI);
  expect([before, shown()]).toEqual([
    [true, true, true, false, false],
    [false, false, false, true, true],
  ]);
  UILayerMgr.ins().releaseAllUILayers();
  expect(shown()).toEqual(before);
});

// Each kind of boss has its own table and level field: `unlock_lv` 40 gives the first text,
// `boss_lv` 50 the second. The second report replaces the first and moves the tip to the other
// hall.
test('bosses are reported beside their halls, but not to who stands there already', () => {
  IntfcProxy.getCnfMgr().registerTables({
    universal_boss: { 3: { monster_id: 1, unlock_lv: 40, name: '狼王' } },
    jindiboss_guanqia: { 4: { monster_id: 1, boss_lv: 50, boss_name: '蛟龙' } },
  });
  open();
  // False while the tip is hidden, otherwise its place and text, so one comparison covers all
  // three.
  const told = (): unknown => town.bossTipGrp.visible && [town.bossTipGrp.x, town.bossTipGrp.y, town.bossTipLabel.text];
  // Makes the screen of the boss count as open, as if the player were there; the report must then
  // be dropped.
  const has = vi.spyOn(UILayerMgr.ins(), 'hasUILayer').mockReturnValue(true);
  SN.DNM(NetMsg_WORLDBOSS_onBossReviveNty, { bossId: 3 });
  expect(told()).toBe(false);
  has.mockReturnValue(false);
  SN.DNM(NetMsg_WORLDBOSS_onBossReviveNty, { bossId: 3 });
  expect(told()).toEqual([145, 518, '40级狼王']);
  SN.DNM(NetMsg_JINDIBOSS_onJindiBossReviveNty, { bossId: 4 });
  expect(told()).toEqual([345, 300, '50级蛟龙']);
  // Just over ten seconds are enough to take the tip away again.
  town.update(10.1);
  expect(told()).toBe(false);
  // The tip is called up once more because it has just run out, and a tap on it has to lead to the
  // tab of that boss.
  const lead = vi.spyOn(UILayerMgr.ins(), 'loadUILayer').mockReturnValue(undefined as never);
  SN.DNM(NetMsg_WORLDBOSS_onBossReviveNty, { bossId: 3 });
  town.bossTipGrp.emit(Ev_Tap);
  expect(lead).toHaveBeenCalledWith(Panel.Panel_BossUI, { tabType: Tab_WorldBoss });
});

test('in the middle stands the overlord with his name, and without one a figure without a name', () => {
  // Compares children by the names of their classes, in drawing order; an added layer or a renamed
  // class changes the expected lists.
  const names = (node: SceneNode): string[] => node.children.map(({ constructor }) => constructor.name);
  open();
  expect([town.displayGrp.visible, names(town.bzMcGrp)]).toEqual([false, ['PSParticleSystem', 'McCompGrp']]);
  // Only the fields given here are filled in, hence the cast. With an overlord, a picture and a
  // label join the figure.
  vi.spyOn(KfbzMgr.ins(), 'getBzInfo').mockReturnValue({ id: 12_000_001, name: '云中君', career: 2 } as never);
  town.refreshBzMcGrp();
  expect(names(town.bzMcGrp)).toEqual(['PSParticleSystem', 'McCompGrp', 'Image', 'Label']);
  // With the functions closed, the whole group gives way to `displayGrp`.
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(false);
  town.refreshBzMcGrp();
  expect([town.displayGrp.visible, town.bzMcGrp.visible]).toEqual([true, false]);
  Clock.ins().advance(100);
});

/** All badges, and for each the types from its own up to its root. */
function buildDots(): { nodes: Dot_Base[]; way(node: Dot_Base | null): number[] } {
  const nodes: Dot_Base[] = [];
  // Registration only collects the nodes here, so the tree is built without entering the manager's
  // own register.
  vi.spyOn(DotMgr.ins(), 'regDot').mockImplementation((node) => void nodes.push(node));
  DotMgr.ins().initDotTree();
  // Climbs from parent to parent and ends with an empty list at null, so the last type is that of
  // the root.
  const way = (node: Dot_Base | null): number[] => (node ? [node.getType(), ...way(node.getParent())] : []);
  return { nodes, way };
}
test('a badge on a page of activities also lights an icon that leads to its hub', () => {
  const { nodes, way } = buildDots();
  // A tab counts as unseen only if some icon leads to its hub, its badge exists in the tree, and
  // none of those icons carries a type on the way from that badge up to the root. Tabs without an
  // icon or without such a badge are left out.
  const unseen = activityTabs().filter((tab) => {
    const icons = townIcons().filter(({ target }) => target?.()[0] === tab.hub);
    const { dot: own } = withDots(tab, tab.acts[0]!);
    // The badge lights its parents too, so an icon may carry the tab's own type or that of any
    // node above it.
    const lit = nodes.filter((node) => node.getType() === own).flatMap(way);
    return icons.length > 0 && lit.length > 0 && !icons.some(({ dot = [] }) => [dot].flat().some((type) => lit.includes(type)));
  });
  // Comparing lists instead of a count names the hub and tab at fault when the test fails.
  expect(unseen.map(({ hub, tab }) => [hub, tab])).toEqual([]);
});

test('whatever lights the button of the town lights something in the town', () => {
  // The badge type of the button that leads to the town, expected as the root of the ways checked
  // below.
  const TOWN_BUTTON = 5;
  const { nodes, way } = buildDots();
  // Has to be set before the town opens, since the calls made while it is built tell which badges
  // its other parts show.
  const asked = vi.spyOn(DotMgr.ins(), 'isDotActive');
  open();
  const ofIcons = townIcons().flatMap(({ dot = [], visitDot }) => [dot, visitDot?.() ?? []].flat());
  const shown = new Set([...ofIcons, ...asked.mock.calls.map(([type]) => type)]);
  // Nodes that are nobody's parent are the leaves; starting from them covers each way up the tree
  // in full.
  const parents = new Set(nodes.map((node) => node.getParent()));
  const ways = nodes.filter((node) => !parents.has(node)).map(way);
  // Leaves only the ways that end at the town button and on which nothing is shown. A way such as
  // 40, 12, 5 passes as soon as an icon or another part asks for 12.
  expect(ways.filter((types) => types.at(-1) === TOWN_BUTTON && !types.some((type) => shown.has(type)))).toEqual([]);
});
