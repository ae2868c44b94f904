/*
 * Checks what the overlays of the special maps have in common. The first block runs for each entry
 * of `specialMaps`, so a map added there is covered without new code; later blocks pick scenes for
 * hiding, screen sizes, score rewards, check boxes and the ranking. Settings such as auto revive
 * live in managers reached through `ins()` and outlast an overlay, which is why some tests open a
 * second one or set the manager directly and then compare the boxes with it.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { openPanel, tips } from '../../../testing/client';
import { hear, openOverlay, pass, prepareOverlays, question, sentNames, setMoney, shown, startFight, tap, texts } from '../../../testing/overlays';
import { server } from '../../../testing/server';
import { UILayerMgr } from '../../app/UILayerMgr';
import { BattleUtil } from '../../battle/BattleUtil';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { setLogicalScreen } from '../../boot/screen';
import { SN } from '../../boot/SN';
import * as UIUtil from '../../common/UIUtil';
import { GuildBossMgr } from '../../guild/boss/GuildBossMgr';
import { GuildWarMgr } from '../../guild/war/GuildWarMgr';
import { FightType_Guaji, FightType_KuafuBoss } from '../../ids/fightTypes';
import * as Local from '../../ids/localMessages';
import { Panel_BagUI } from '../../ids/panels';
import * as Scenes from '../../ids/scenes';
import type { SceneNode } from '../../platform/SceneNode';
import { Label } from '../../platform/ui/controls';
import { JindiBossMgr } from '../../pve/mapBoss/JindiBossMgr';
import { KuafuBossMgr } from '../../pve/mapBoss/KuafuBossMgr';
import { LingjieBossMgr } from '../../pve/mapBoss/LingjieBossMgr';
import { XLSLMgr } from '../../pvp/crossserver/xlsl/XLSLMgr';
import { VipUtil } from '../../shop/recharge/VipUtil';
import type { SpecialMapLayer } from '../scene/SpecialMapLayer';
import { specialMaps } from '../scene/specialMaps';
import type { BossOverlay } from './BossOverlay';
import type { MainGuildBossUI } from './MainGuildBossUI';
import type { MainGuildWar1UI } from './MainGuildWar1UI';
import type { MainHJXBUI } from './MainHJXBUI';

let layer: SpecialMapLayer;
beforeEach(() => void (layer = prepareOverlays()));

const sceneNames = new Map<number, string>(Object.entries(Scenes).map(([name, scene]) => [scene, name]));
/**
 * Goes depth first, a parent before its children, and does not enter hidden nodes, so a visible
 * label inside a hidden group is not seen. The starting node's own visibility is not checked.
 */
const seen = (node: SceneNode): SceneNode[] => node.children.filter((child) => child.visible).flatMap((child) => [child, ...seen(child)]);
const seenParts = (overlay: SceneNode): string[] => seen(overlay).flatMap(({ name }) => (name ? [name] : []));
const seenTexts = (overlay: SceneNode): string[] => seen(overlay).flatMap((node) => (node instanceof Label ? [node.text] : []));
/**
 * Both dispatchers are shared, so an overlay that forgets to unregister would leave the sum higher
 * than before.
 */
const listeners = (): number => LocalMsgDispatcher.ins()._msgCallbacks.count() + NetMsgHdlr.ins()._msgCallbacks.count();

describe.each(specialMaps.map((map) => [sceneNames.get(map.scene), map] as const))('the overlay of %s', (_name, { scene, overlay: make }) => {
  // The first way builds the overlay directly, without the event that `openOverlay` sets up, so
  // its texts must hold up before any data has come.
  test.each([
    ['before the first push', () => layer.parent!.addChild(make(layer))],
    ['during its event', () => openOverlay(layer, scene)],
  ])('shows only proper texts %s, and leaves no listener behind', (_when, open) => {
    const before = listeners();
    const overlay = open();
    pass(overlay, 1);
    // Besides broken numbers, two lower-case letters in a row point to a text key shown
    // untranslated, and PARAM or NUM to a placeholder left unfilled. A single letter passes, as in
    // 重生:45s.
    expect(seenTexts(overlay).filter((text) => /NaN|undefined|Infinity|[a-z]{2}|PARAM|NUM/.test(text))).toEqual([]);
    overlay.removeSelf();
    expect(listeners()).toBe(before);
  });

  test('stays hidden throughout a fight and comes back unchanged', () => {
    const overlay = openOverlay(layer, scene);
    const before = seenParts(overlay);
    startFight(FightType_KuafuBoss);
    pass(overlay, 1);
    // Scenes without an entry must show no named part in a fight. One keeps four parts, listed in
    // the order in which `seenParts` yields them, and the wedding keeps all it had.
    const stays: Record<number, string[]> = {
      [Scenes.Scene_LingjieBoss]: ['leftSysGrp', 'buffBtn', 'iconDisplay', 'labelDisplay'],
      [Scenes.Scene_KuafuMarry2]: before,
    };
    expect(seenParts(overlay)).toEqual(stays[scene] ?? []);
    SN.DLM(Local.LocalMsg_Battle_End, { fight_type: FightType_KuafuBoss });
    expect(seenParts(overlay)).toEqual(before);
  });

  test('leads back to the world, unless a battle holds the role', () => {
    const { returnBtn } = openOverlay<BossOverlay>(layer, scene);
    const mayLeave = vi.spyOn(BattleUtil, 'checkCanBattle');
    // The refusal comes first because sent names pile up: after a granted leave the request would
    // still be in the list.
    for (const may of [false, true]) {
      mayLeave.mockReturnValue(may);
      tap(returnBtn);
      if (question()) tap(question().confirmBtn);
      expect(sentNames().includes('LeaveSceneReq')).toBe(may);
    }
  });
});

test('a full-screen panel and a fight hide the groups until both are gone; a confirm dialog does not', () => {
  const { bossGrp, autoReviveCheck } = openOverlay<MainGuildBossUI>(layer, Scenes.Scene_GuildBoss);
  tap(autoReviveCheck);
  expect(bossGrp.visible).toBe(true);
  tap(question().cancelBtn);
  openPanel(Panel_BagUI);
  expect(bossGrp.visible).toBe(false);
  // The fight starts while the panel is open and outlasts it. With one shared flag, closing the
  // panel would bring the group back too early.
  startFight(FightType_KuafuBoss);
  UILayerMgr.ins().releaseUILayerById(Panel_BagUI);
  expect(bossGrp.visible).toBe(false);
  SN.DLM(Local.LocalMsg_Battle_End, { fight_type: FightType_KuafuBoss });
  expect(bossGrp.visible).toBe(true);
});

// The second column is the map of the idle fight. Two scenes keep their overlay on map 1 and hide
// it on 1101, while the guild boss hides it even on map 1.
test.each([
  [Scenes.Scene_Guild, 1101, false],
  [Scenes.Scene_Guild, 1, true],
  [Scenes.Scene_ZQZD1, 1101, false],
  [Scenes.Scene_ZQZD1, 1, true],
  [Scenes.Scene_GuildBoss, 1, false],
])('in scene %i an idle fight on map %i leaves the overlay: %s', (scene, mapId, stays) => {
  const { rightSysGrp } = openOverlay<BossOverlay>(layer, scene);
  startFight(FightType_Guaji, mapId);
  expect(rightSysGrp.visible).toBe(stays);
});

// The six numbers are the x and y shifts of `leftSysGrp`, `RBSysGrp` and `bossGrp` against the
// design size. 200 more in width moves the second by 200 and the centred third by half of that,
// 100; 200 more in height moves both down by 200.
test.each([
  ['wider', 840, 1136, [0, 0, 200, 0, 100, 0]],
  ['taller', 640, 1336, [0, 0, 0, 200, 0, 200]],
])('on a %s screen the groups keep to their edges', (_form, width, height, moves) => {
  const places = (): number[] => {
    const { leftSysGrp, RBSysGrp, bossGrp } = openOverlay<MainGuildBossUI>(layer, Scenes.Scene_GuildBoss);
    return [leftSysGrp, RBSysGrp, bossGrp].flatMap(({ x, y }) => [x, y]);
  };
  const design = places();
  setLogicalScreen(width, height);
  expect(places().map((place, i) => place - design[i])).toEqual(moves);
});

describe('score rewards', () => {
  // `curAwardedId` is the last step already paid out, so the goal shown is the next one: 100, then
  // 400. After step 3 the last goal, 900, stays on show and nothing can be claimed.
  test.each([
    ['too little', 99, 0, '奖励：铜钱X8000', '99/100', false],
    ['just enough', 100, 0, '奖励：铜钱X8000', '100/100', true],
    ['the next one', 100, 1, '奖励：培元丹X3', '100/400', false],
    ['all taken', 950, 3, '积分奖励已全部领取', '950/900', false],
  ])('%s', (_case, score, curAwardedId, reward, state, claims) => {
    const { taskGrp, taskRewardLabel, taskStateLabel } = openOverlay<MainHJXBUI>(layer, Scenes.Scene_HJXB1);
    server.push('KFHuanjingScoreNty', { score, curAwardedId });
    expect(texts(taskRewardLabel, taskStateLabel)).toEqual([reward, state]);
    expect(UIUtil.hasParticleInGrp(taskGrp, 'UI_118')).toBe(claims);
    tap(taskGrp);
    // A tip is due for a score that falls short; with all steps taken the tap is silent.
    expect(tips).toEqual(claims || curAwardedId === 3 ? [] : [SN.GS('score_not_enough')]);
    tap(taskGrp);
    expect(sentNames()).toEqual(claims ? ['AwardHuanjingScoreReq'] : []);
  });

  test.each([
    [Scenes.Scene_XLSL2, 'KFXiuluoScoreNty', 'AwardXiuluoScoreReq'],
    [Scenes.Scene_KuafuFight, 'KFHegemonyScoreNty', 'AwardHegemonyScoreReq'],
  ] as const)('scene %i follows %s and claims with %s', (scene, push, request) => {
    const { taskGrp, taskStateLabel } = openOverlay<MainHJXBUI>(layer, scene);
    server.push(push, { score: 400, curAwardedId: 1 });
    tap(taskGrp);
    expect([taskStateLabel.text, taskStateLabel.textColor, sentNames()]).toEqual(['400/400', UIUtil.GREEN_COLOR2, [request]]);
  });

  test('the guild war shows the reward as its icon and count, draws it once, and shows neither after the last one', () => {
    const open = (more?: () => void): MainGuildWar1UI => openOverlay(layer, Scenes.Scene_GuildWar1, more);
    const first = open();
    expect([...texts(first.taskRewardLabel, first.taskRewardCntLabel), !!first.taskRewardImg.source]).toEqual(['奖励：', '5000', true]);
    GuildWarMgr.ins().ladder.set({ score: 120, curAwardedId: 0 });
    for (let taps = 0; taps < 2; taps++) tap(first.taskGrp);
    expect(sentNames()).toEqual(['GuildWarScoreRewardDrawReq']); // the second before the answer
    const done = open(() => GuildWarMgr.ins().ladder.set({ score: 120, curAwardedId: 3 }));
    expect([...texts(done.taskRewardCntLabel, done.taskStateLabel), !!done.taskRewardImg.source]).toEqual(['', '120/300', false]);
  });
});

// The last two columns are the local messages sent by the boxes that hide bosses and players. A 0
// marks a map where the first box is left out: it is not tapped, and no message is expected for
// it.
describe.each([
  ['kuafuboss', Scenes.Scene_KuafuBoss, KuafuBossMgr, 93, 94],
  ['guildboss', Scenes.Scene_GuildBoss, GuildBossMgr, 96, 97],
  ['lingjie_boss', Scenes.Scene_LingjieBoss, LingjieBossMgr, 132, 133],
  ['jindi_boss', Scenes.Scene_JindiBoss, JindiBossMgr, 139, 140],
  ['xlsl', Scenes.Scene_XLSL1, XLSLMgr, 0, 111],
])('the check boxes of %s', (prefix, scene, Mgr, hideBoss, hidePlayer) => {
  const open = (): BossOverlay => openOverlay(layer, scene);

  test('tell the map, and are still ticked on the next visit', () => {
    const boss = hear(hideBoss);
    const players = hear(hidePlayer);
    const boxes = ({ hideBossCheck, hidePlayerCheck, autoChallengeCheck }: BossOverlay) =>
      hideBoss ? [hideBossCheck, hidePlayerCheck, autoChallengeCheck] : [hidePlayerCheck, autoChallengeCheck];
    boxes(open()).forEach(tap);
    expect([boss.length, players.length, Mgr.ins().getAutoChallenge()]).toEqual([hideBoss ? 1 : 0, 1, true]);
    expect(tips).toEqual([SN.GS(`${prefix}_open_autochallenge`)]);
    // These boxes belong to a newly opened overlay, so their ticks come from kept state and not
    // from the taps.
    expect(boxes(open()).every((box) => box.selected)).toBe(true);
  });

  test('switch auto revive on only after the price was agreed to, and off when the gold is gone', () => {
    setMoney(20);
    const box = open().autoReviveCheck;
    const state = (): boolean[] => [box.selected, Mgr.ins().getAutoRevive()];
    tap(box);
    expect(question().msgLabel.text).toContain('20元宝');
    // The tap alone may not leave a tick: until the price is confirmed, box and manager both stay
    // off.
    tap(question().cancelBtn);
    expect(state()).toEqual([false, false]);
    tap(box);
    tap(question().confirmBtn);
    expect(state()).toEqual([true, true]);
    setMoney(19);
    expect(state()).toEqual([false, false]);
  });

  test('keep auto revive off for a role that cannot pay', () => {
    const poor = vi.spyOn(VipUtil, 'openGoldNotEnougthTip').mockImplementation(() => {});
    // The switch is on from earlier while the gold is one short. Confirming must then end in the
    // hint about gold, with box and manager off.
    Mgr.ins().setAutoRevive(true);
    setMoney(19);
    const box = open().autoReviveCheck;
    tap(box);
    tap(question().confirmBtn);
    expect([box.selected, Mgr.ins().getAutoRevive(), poor.mock.calls.length]).toEqual([false, false, 1]);
  });
});

test.each([
  [Scenes.Scene_KuafuBoss, KuafuBossMgr, Local.LocalMsg_KUAFUBOSS_CancelAutoRevive],
  [Scenes.Scene_XLSL2, XLSLMgr, Local.LocalMsg_XLSL_CancelAutoRevive],
])('in scene %i the box follows when the map has switched auto revive off', (scene, Mgr, cancel) => {
  setMoney(20);
  Mgr.ins().setAutoRevive(true);
  const box = openOverlay<BossOverlay>(layer, scene).autoReviveCheck;
  expect(box.selected).toBe(true);
  // The manager is switched before the message goes out, which carries no value, so a handler that
  // reads the manager finds it off.
  Mgr.ins().setAutoRevive(false);
  SN.DLM(cancel);
  expect(box.selected).toBe(false);
});

test('a ranking folds away and comes back', () => {
  const { openRankImg, closeRankImg, rankInfoGrp } = openOverlay<MainGuildBossUI>(layer, Scenes.Scene_GuildBoss);
  tap(closeRankImg);
  expect(shown(rankInfoGrp, openRankImg, closeRankImg)).toEqual([false, true, false]);
  tap(openRankImg);
  expect(shown(rankInfoGrp, openRankImg, closeRankImg)).toEqual([true, false, true]);
});
