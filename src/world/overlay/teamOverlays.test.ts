/*
 * Checks the map overlays of four team events from the outside. State goes in as server pushes,
 * time moves only where a case calls pass, and the player acts through tap. What comes out is read
 * from labels and group visibility, from the tips, from local messages caught by hear, and from
 * the names of the requests sent. Each group has its own open helper, which hands openOverlay the
 * scene and, where a case needs it, a callback with the pushes that belong to the opening.
 * joinTeam decides who leads, so its place among the taps matters.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { tips } from '../../../testing/client';
import {
  hear,
  joinTeam,
  openOverlay,
  pass,
  prepareOverlays,
  question,
  sentNames,
  shown,
  startFight,
  tap,
  texts,
  watchPanels,
} from '../../../testing/overlays';
import { server } from '../../../testing/server';
import { inSeconds } from '../../../testing/specialMaps';
import { addMainPlayer, mapObj, OWN_ID } from '../../../testing/world';
import { UILayerMgr } from '../../app/UILayerMgr';
import { BattleUtil } from '../../battle/BattleUtil';
import { showResult } from '../../battle/stage/results';
import type { BattleWinUI } from '../../battle/ui/RewardResultUI';
import { SN } from '../../boot/SN';
import * as Fight from '../../ids/fightTypes';
import { LocalMsg_Battle_End, LocalMsg_BLCX_GotoTown, LocalMsg_KUAFUFIGHT_OccupyTown } from '../../ids/localMessages';
import { Panel_BattleWinUI, Panel_TTBZMatchUI } from '../../ids/panels';
import * as Scenes from '../../ids/scenes';
import { withProps } from '../../platform/withProps';
import { MiniPlayer } from '../../pvp/arena/hegemony/MiniPlayer';
import { ZQZDMacthType } from '../../pvp/arena/strongestTeam/ZQZDMacthType';
import { TTBZMgr } from '../../pvp/crossserver/ttbz/TTBZMgr';
import { RoleMgr } from '../../role/RoleMgr';
import type { SpecialMapLayer } from '../scene/SpecialMapLayer';
import type { MainBLCXUI } from './MainBLCXUI';
import type { MainKuafuFightUI } from './MainKuafuFightUI';
import { MainTTBZUI } from './MainTTBZUI';
import type { MainZQZDUI } from './MainZQZDUI';

let layer: SpecialMapLayer;
// Every case gets a fresh layer, because the cases add players and push state to it. The void
// keeps the hook from returning the layer, as vitest looks at what a hook returns.
beforeEach(() => void (layer = prepareOverlays()));

describe('the siege of a city', () => {
  const open = (more?: () => void): MainBLCXUI => openOverlay(layer, Scenes.Scene_BLCX1, more);
  const breakWall = (): void => server.push('CityWallBossHpNty', { hp: 0, maxHp: 100 });

  test.each([
    [false, 1, 'blcx_must_destroy_wall'],
    [true, 2, 'blcx_wall_had_be_destroy'],
  ])('with the wall down: %s, only target %i can be gone to', (isDown, entity_id, refusal) => {
    const ui = open(isDown ? breakWall : undefined);
    const heard = hear(LocalMsg_BLCX_GotoTown);
    const links = [ui.townCompList[0].attackLabel, ui.townCompList[1].attackLabel];
    // Both links are tapped before joinTeam makes the player a mere member, so one tap is heard
    // and the other gives the refusal. With the wall down, link 0 is refused and link 1 sends
    // entity_id 2.
    links.forEach(tap);
    joinTeam(Fight.FightType_BLCX, false);
    // This link worked a moment ago, so the second tip can come only from the missing leadership.
    // The heard list must not grow.
    tap(links[entity_id - 1]);
    expect([heard, tips]).toEqual([[{ entity_id }], [SN.GS(refusal), SN.GS('guild_war_you_are_not_leader')]]);
  });
  test('the links say what the camp does there, even if it is told only on the map', () => {
    const ui = open(() => server.push('BlcxUserInfoNty', { camp: 0 }));
    server.push('BlcxUserInfoNty', { camp: 1 });
    expect(texts(ui.townCompList[0].attackLabel, ui.townCompList[1].attackLabel)).toEqual([SN.GS('blcx_goto_join'), SN.GS('blcx_goto_join')]);
  });
  test('the move to the next map is counted down before the siege, and then nothing', () => {
    const ui = open(() => {
      // Two times run at once and the nearer one is shown first. After 10 seconds the map switch
      // is over and 90 - 10 = 80 seconds remain, which reads 01:20; after 80 more the tip group is
      // gone.
      server.push('BlcxSceneInfoNty', { readyTime: inSeconds(90), switchMapTime: inSeconds(10) });
      breakWall();
    });
    expect(texts(ui.openNameLabel, ui.openTimeLabel)).toEqual([SN.GS('blcx_enter_next_layer_time_tip'), '00:10']);
    pass(ui, 10);
    expect(texts(ui.openNameLabel, ui.openTimeLabel)).toEqual([SN.GS('blcx_attack_time_tip'), '01:20']);
    pass(ui, 80);
    expect([ui.tipGrp.visible, ...texts(ui.rankLabelList[1], ui.scoreLabelList[1], ui.rankLabelList[2])]).toEqual([
      false,
      '区服：S2',
      '积分：7700',
      '',
    ]);
  });
  test('the small map follows who comes, walks and goes', () => {
    const ui = open();
    const markers = (): number[] => ui.miniMapGrp.children.filter((child) => child instanceof MiniPlayer).map(({ x }) => x);
    layer.createMapObj_Player(mapObj(51, { guildId: 1 }));
    expect(markers()).toHaveLength(1);
    layer.getPlayer(51)!.x = 1100;
    // Moving the player does not have to move the marker by itself; the overlay gets a second to
    // pick up the new x, and 1100 on the map becomes 100 on the small one.
    pass(ui, 1);
    expect(markers()).toEqual([100]);
    server.push('MapObjLeaveMapNty', { objIds: [51] });
    expect(markers()).toEqual([]);
  });
});

describe('the team contest', () => {
  interface Told {
    isFinally?: true;
    state?: number;
    matchTick?: number;
    reviveTick?: number;
  }
  // State 11 is the default in which a match can start. What is left in own, matchTick and
  // reviveTick, goes out as the personal info.
  const open = ({ isFinally, state = 11, ...own }: Told = {}): MainTTBZUI =>
    openOverlay(layer, Scenes.Scene_TTBZ, () => {
      server.push('TiantingInfoNty', { isFinally });
      server.push('TiantingStateNty', { state });
      server.push('TiantingPersonalInfoNty', own);
    });
  // With this check always passing, the refusals below have to come from elsewhere. The void
  // matters here: the mock is a function, and vitest would call a function returned from the hook
  // as its clean-up.
  beforeEach(() => void vi.spyOn(BattleUtil, 'checkCanBattle').mockReturnValue(true));

  // The rows also fix which reason wins. Revival comes before a contest that has not begun, and
  // missing leadership before the cooldown. An empty string means refused without a tip, while
  // undefined means not refused at all.
  test.each<[Told, boolean, string | undefined]>([
    [{ isFinally: true }, true, ''],
    [{ reviveTick: 7, state: 10 }, false, '7秒后复活'],
    [{ state: 10 }, false, '比赛还未开始'],
    [{ matchTick: 2e6 }, false, 'guild_war_you_are_not_leader'],
    [{ matchTick: 2e6 }, true, 'ttbz_battle_cooling_cd_tip'],
    [{}, false, 'guild_war_you_are_not_leader'],
    [{}, true, undefined],
  ])('with %j, leading: %s, a match is refused with %s, by hand and by itself', (told, leads, refusal) => {
    joinTeam(Fight.FightType_TTBZ49, leads);
    TTBZMgr.ins().setAutoChallenge(true);
    const ui = open(told);
    const panels = watchPanels();
    tap(ui.startBtn);
    // The tap was the attempt by hand; this second lets the automatic one have its turn. Together
    // they may leave one tip at most, so a refused automatic attempt must not add its own.
    pass(ui, 1);
    expect(tips).toEqual(refusal ? [SN.GS(refusal)] : []);
    // Without a refusal the match panel is opened twice, once for the tap and once for the passing
    // second.
    expect(panels).toEqual(refusal === undefined ? [[Panel_TTBZMatchUI], [Panel_TTBZMatchUI]] : []);
  });
  test('nothing starts by itself while the box is empty or a battle runs, and a member cannot tick it', () => {
    const ui = open();
    const panels = watchPanels();
    pass(ui, 1);
    joinTeam(Fight.FightType_TTBZ49, false);
    tap(ui.autoChallengeCheck);
    expect([ui.autoChallengeCheck.selected, TTBZMgr.ins().getAutoChallenge()]).toEqual([false, false]);
    joinTeam(Fight.FightType_TTBZ49, true);
    tap(ui.autoChallengeCheck);
    // The box is ticked and the player leads by now, so the running fight is what keeps the panel
    // from opening in the next second.
    startFight(Fight.FightType_TTBZ49);
    pass(ui, 1);
    expect([TTBZMgr.ins().getAutoChallenge(), panels]).toEqual([true, []]);
  });
  test('the start button shows the whole seconds of the cooldown', () => {
    const ui = open({ matchTick: inSeconds(13) });
    // 13 - 0.4 leaves 12.6 seconds, shown as 12, so the rest is rounded down. After another 12.2
    // only 0.4 is left, and the label drops the count instead of showing 0.
    pass(ui, 0.4);
    expect(ui.startBtn.label).toBe('开始匹配(12S)');
    pass(ui, 12.2);
    expect(ui.startBtn.label).toBe('开始匹配');
  });
  test.each([
    [20, 'ttbz_start_time_tip'],
    [70, 'ttbz_yazhu_time_tip'],
    [40, 'ttbz_starting_time_tip'],
    [120, 'ttbz_end_time_tip'],
  ])('phase %i of the finals is %s, beside a column as high as its three lines', (state, key) => {
    const ui = open({ isFinally: true, state });
    expect([ui.openNameLabel.text, ...shown(ui.tipGrp, ui.progressBtn, ui.seaGrp)]).toEqual([SN.GS(key), true, true, false]);
    expect(ui.bgImg.height).toBe(MainTTBZUI.BGIMG_MIN_HEIGHT + 78);
  });
});

describe('the fight of the three camps', () => {
  const open = (more?: () => void): MainKuafuFightUI => openOverlay(layer, Scenes.Scene_KuafuFight, more);

  test('the cards tell the rate and what to do there, and lead a leader to their town', () => {
    const ui = open();
    const heard = hear(LocalMsg_KUAFUFIGHT_OccupyTown);
    const cards = [ui.townCompList[0], ui.townCompList[2]].map(({ scoreLabel, attackLabel }) => [
      ...texts(scoreLabel, attackLabel),
      attackLabel.textColor,
    ]);
    expect(cards).toEqual([
      ['30积分/分钟', '前往进攻', 0xdb0101],
      ['10积分/分钟', '正在驻守', 0x0b9f00],
    ]);
    // Town ids start at 1 and the list at 0, so the card at index 6 sends entity_id 7. This tap
    // comes before joinTeam takes the leadership away; the next one is refused with a tip.
    tap(ui.townCompList[6]);
    joinTeam(Fight.FightType_KuafuFight31, false);
    tap(ui.townCompList[0]);
    expect([heard, tips]).toEqual([[{ entity_id: 7 }], [SN.GS('kuafufight_only_leader_can_occupy_town')]]);
  });
  test('rows without a camp have no score', () => {
    const ui = open();
    // Only one row is pushed. It fills the first line with its camp and 50, and the second line
    // has to fall back to 0.
    server.push('KFHegemonyCampScoreNty', { ranks: [{ ck: 3, cv: 50 }] });
    expect(texts(ui.campRankLabelList[0], ui.scoreLabelList[0], ui.scoreLabelList[1])).toEqual(['魔族', '50', '0']);
  });
  test('the chariot is offered at the revival point, border included, while the own towns are lost', () => {
    const ui = open();
    expect(ui.carGrp.visible).toBe(false);
    addMainPlayer(layer, 1000, 800);
    // Puts the player at x, gives the overlay a second to look at the position, and tells whether
    // the chariot is offered.
    const offeredAt = (x: number): boolean => {
      withProps(layer.getPlayer(OWN_ID)!, { x, y: 700 });
      pass(ui, 1);
      return ui.carGrp.visible;
    };
    expect([879, 880].map(offeredAt)).toEqual([false, true]);
    // A single town for camp 1 ends the offer. No time passes before the check, so the push itself
    // must refresh the group.
    server.push('KFHegemonyTownInfoNty', { updates: [{ townId: 6, camp: 1, hp: 1, maxHp: 9 }] });
    expect(ui.carGrp.visible).toBe(false);
  });
  test('becoming a chariot is refused while dead, asks first, and is offered only once', () => {
    addMainPlayer(layer, 1000, 800);
    const ui = open(() => server.push('KFHegemonyInfoNty', { camp: 1, reviveCountdown: 5 }));
    tap(ui.carGrp);
    expect([tips, ui.carGrp.visible]).toEqual([[SN.GS('kuafufight_in_revive_cd')], true]);
    // The countdown is left out this time, which has to count as being alive again, so the same
    // tap now leads to the question.
    server.push('KFHegemonyInfoNty', { camp: 1 });
    tap(ui.carGrp);
    expect(question().msgLabel.text).toMatch(/30%$/);
    tap(question().confirmBtn);
    // The offer is checked only once the server has answered the request that the confirmation
    // sent.
    server.last('KFHegemonyChariotReq').reply();
    expect(ui.carGrp.visible).toBe(false);
  });
});

describe('the strongest teams', () => {
  const { CanMatch, matching, noMatch } = ZQZDMacthType;
  const open = (more?: () => void): MainZQZDUI => openOverlay(layer, Scenes.Scene_ZQZD1, more);
  const tell = (state: ZQZDMacthType): void => server.push('StrongestTeamMatchStateNty', { state, autoMatchTick: inSeconds(30) });

  test('the controls follow the search', () => {
    joinTeam(Fight.FightType_ZQZD, true);
    const ui = open();
    const controls = (): boolean[] => shown(ui.pipeiBtn, ui.autoMatchBox, ui.pipeiGrp, ui.beginTickGrp);
    // No state has been told yet, so this is what the overlay shows from the data already
    // prepared: a search that is running.
    expect([ui.pipeiBtn.label, ui.pipeiLabel3.text, controls()]).toEqual(['取消匹配', '00:12', [true, true, true, false]]);
    tap(ui.pipeiBtn);
    tell(noMatch);
    expect([ui.beginTickLabel.text, controls()]).toEqual(['00:30', [false, false, false, true]]);
    tell(CanMatch);
    expect([ui.pipeiBtn.label, controls()]).toEqual(['匹配对手', [true, true, false, false]]);
    tap(ui.pipeiBtn);
    // The same button ends a search or starts one, depending on the state at the tap. The pushed
    // states send nothing themselves, as the box was not ticked.
    expect(sentNames()).toEqual(['StrongestTeamEndMatchReq', 'StrongestTeamStartMatchReq']);
  });
  test('the automatic search waits until one is possible, and is off on the next visit', () => {
    joinTeam(Fight.FightType_ZQZD, true);
    const first = open();
    tap(first.autoMatchBox);
    tell(noMatch);
    expect(sentNames()).toEqual([]);
    tell(CanMatch);
    first.removeSelf();
    open();
    // The new overlay goes through all three states, CanMatch included, yet the list still holds
    // only the request of the first visit.
    [matching, noMatch, CanMatch].forEach(tell);
    expect(sentNames()).toEqual(['StrongestTeamStartMatchReq']);
  });
  test('the automatic search waits until the player has seen how the last fight ended', () => {
    joinTeam(Fight.FightType_ZQZD, true);
    tap(open().autoMatchBox);
    startFight(Fight.FightType_ZQZD);
    // A match is possible here and the box is ticked, but the fight is still on, so nothing may be
    // sent.
    [noMatch, CanMatch].forEach(tell);
    SN.DLM(LocalMsg_Battle_End, { fight_type: Fight.FightType_ZQZD });
    showResult({ fightType: Fight.FightType_ZQZD, param1: 0, won: true });
    // The fight is over but its result is still open, so CanMatch must be held back a second time.
    // Closing the panel then sends one request without a further push.
    [noMatch, CanMatch].forEach(tell);
    expect(sentNames()).toEqual([]);
    tap((UILayerMgr.ins().getUILayer(Panel_BattleWinUI) as BattleWinUI).exitBtn);
    expect(sentNames()).toEqual(['StrongestTeamStartMatchReq']);
  });
  test('automatic matching is for who leads by now, whoever led on entering', () => {
    const ui = open(() => tell(CanMatch));
    tap(ui.autoMatchBox);
    expect([ui.autoMatchBox.selected, tips, sentNames()]).toEqual([false, [SN.GS('zqzd_this_btn_only_leader_can_click')], []]);
    joinTeam(Fight.FightType_ZQZD, true);
    // CanMatch was told on opening, so ticking the box as leader starts the search at once, with
    // no new state from the server.
    tap(ui.autoMatchBox);
    expect([ui.autoMatchBox.selected, sentNames()]).toEqual([true, ['StrongestTeamStartMatchReq']]);
  });
  test('the way to the next floor is told, but not on the top one', () => {
    const ui = open();
    expect(texts(ui.layerLabel, ui.upCengLabel)).toEqual(['第2层', '再得360分升至第3层']);
    // The third floor is the top one: its own label changes, and the line about the points still
    // needed disappears.
    RoleMgr.ins().setAoiLayer(3);
    pass(ui, 1);
    expect([ui.layerLabel.text, ui.upCengLabel.visible]).toEqual(['第3层', false]);
  });
});
