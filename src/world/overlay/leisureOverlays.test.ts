/*
 * Checks the overlays of the fishery, of the procession to the wedding and of the wedding itself.
 * The tests drive them with pushes, taps, local messages and passing seconds, and read the nodes
 * back. Expected values that no push explains, such as 01:15 or 320 of 500, come from the data in
 * place after opening. The server's clock matters most in the story cases, which set it
 * themselves.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { openOverlay, pass, prepareOverlays, shown, tap, texts, watchPanels } from '../../../testing/overlays';
import { server } from '../../../testing/server';
import { inSeconds, ranks } from '../../../testing/specialMaps';
import { OWN_ID } from '../../../testing/world';
import { NetTimer } from '../../app/NetTimer';
import { Main_Field, Main_Town } from '../../app/values';
import { SN } from '../../boot/SN';
import { LocalMsg_MainUI_Switch, LocalMsg_StoryClosing, LocalMsg_StoryPlaying } from '../../ids/localMessages';
import { Panel_KuafuFisheryLook } from '../../ids/panels';
import { Map_KuafuMarry1 } from '../../ids/maps';
import { Scene_KuafuFishery, Scene_KuafuMarry1, Scene_KuafuMarry2 } from '../../ids/scenes';
import { StoryMgr } from '../../task/story/StoryMgr';
import type { SpecialMapLayer } from '../scene/SpecialMapLayer';
import type { KuafuFisheryRoleItem_IR } from './KuafuFisheryRoleItem_IR';
import type { MainKuafuFisheryUI } from './MainKuafuFisheryUI';
import type { MainKuafuMarry1UI } from './MainKuafuMarry1UI';
import type { MainKuafuMarry2UI } from './MainKuafuMarry2UI';

let layer: SpecialMapLayer;
beforeEach(() => void (layer = prepareOverlays()));

describe('the fishery', () => {
  const open = (): MainKuafuFisheryUI => openOverlay(layer, Scene_KuafuFishery);
  const rowOf = (ui: MainKuafuFisheryUI, index: number): KuafuFisheryRoleItem_IR => ui.roleList.getRendererAt(index) as KuafuFisheryRoleItem_IR;

  test('sorts by score, keeps ties in order, and has no rob button on the own row', () => {
    const ui = open();
    // Scores 5, 9 and 5 sort to 9, 5, 5. The two equal ones keep the order of the push, so the own
    // role comes last, where the rob button is missing.
    const fishers = [
      { ...ranks[0], score: 5 },
      { ...ranks[1], score: 9 },
      { ...ranks[3], score: 5, roleId: OWN_ID },
    ];
    server.push('FishingScoreNty', { ranks: fishers });
    const rows = fishers.map((_, i) => rowOf(ui, i)).map((row) => [...texts(row.rankLabel, row.nameLabel), row.robBtn.visible]);
    expect(rows).toEqual([
      ['1', '苏沐雪.S2', true],
      ['2', '清风徐来.S1', true],
      ['3', '云外听松.S0', false],
    ]);
  });
  test('opens the creel of the tapped fisher even if the list changes before the reply', () => {
    const ui = open();
    const panels = watchPanels();
    tap(rowOf(ui, 0).robBtn);
    server.push('FishingScoreNty', { ranks: ranks.slice(1) });
    // The row is fetched again with its result dropped, so that row 0 is in use for the new first
    // fisher when the reply comes. The panel must still name the one who was tapped.
    rowOf(ui, 0);
    server.last('FishingLookReq').reply();
    expect(panels).toEqual([[Panel_KuafuFisheryLook, { roleId: ranks[0].roleId, nameStr: ranks[0].name }]]);
  });
  test('an arrow shows only while the list can move its way', () => {
    const ui = open();
    // Whether the list can move is known after its layout, which `validateNow` runs at once
    // instead of on a later frame.
    ui.validateNow();
    expect(shown(ui.preBtn, ui.nextBtn)).toEqual([false, true]);
    tap(ui.nextBtn);
    expect(shown(ui.preBtn, ui.nextBtn)).toEqual([true, false]);
  });
  test('only the start button shows after fishing stops', () => {
    const ui = open();
    const buttons = (): boolean[] => shown(ui.startFishingBtn, ui.endFishingBtn, ui.myCreelBtn, ui.fishingTimeGrp);
    expect([ui.fishingTimeLabel.text, buttons()]).toEqual(['01:15', [false, true, true, true]]);
    tap(ui.endFishingBtn);
    server.push('FishingInfoNty', { isFishing: false });
    // Stopping uses the start request with `isStart` false; the buttons are read after the push
    // that confirms it.
    expect([server.last('FishingStartReq').message.isStart, buttons()]).toEqual([false, [true, false, false, false]]);
  });
  test('the fish king shines until it was looked at', () => {
    watchPanels();
    const shines = ({ fishBossBtnGrp }: MainKuafuFisheryUI): boolean => fishBossBtnGrp.children.some(({ name }) => name === 'UI_179');
    const ui = open();
    expect(shines(ui)).toBe(true);
    tap(ui.fishBossBtn);
    // A second overlay stays dark as well, so the mark of having looked must outlive the first.
    expect([ui, open()].map(shines)).toEqual([false, false]);
  });
});

test('the procession to the wedding tells its grade, and the time until the hall opens', () => {
  const ui = openOverlay<MainKuafuMarry1UI>(layer, Scene_KuafuMarry1, () =>
    server.push('CrossMarryActInfoNty', { state: 2, nextStateTick: inSeconds(90) }),
  );
  server.push('MarrySceneInfoNty', { sceneId: Map_KuafuMarry1, state: 2, score: 450 });
  expect([ui.stateImg.source, ui.expBar.value, ui.expBar.maximum]).toEqual(['358putonghunli', 450, 600]);
  expect(texts(ui.timeLabel, ui.timeTickLabel)).toEqual(['距喜堂开启', '01:30']);
  server.push('CrossMarryActInfoNty', { state: 3 });
  pass(ui, 1);
  expect(texts(ui.timeLabel, ui.timeTickLabel)).toEqual(['迎亲已经结束', '']);
});

describe('the wedding', () => {
  const open = (more?: () => void): MainKuafuMarry2UI => openOverlay(layer, Scene_KuafuMarry2, more);

  // The first number is the seconds left before the start. From 2.5 the ticks leave 1.5, 0.5 and
  // -0.5, and the story plays in the last second. From 1.01 one tick of 1.02 jumps to -0.01, and
  // it must still play. From 1.99 both 0.99 and 0.01 lie in the last second, yet it plays once. At
  // -0.5 the start has passed before the first tick.
  test.each([
    ['a tick meets the last second', 2.5, [1, 1, 1], Main_Field, 1],
    ['the ticks skip it', 1.01, [1.02, 1], Main_Field, 1],
    ['two ticks meet it', 1.99, [1, 0.98, 1], Main_Field, 1],
    ['the role comes too late', -0.5, [1, 1], Main_Field, 0],
    ['the town is shown', 2.5, [1, 1, 1], Main_Town, 0],
  ])('the story when %s', (_case, wait, ticks, view, times) => {
    const play = vi.spyOn(StoryMgr.ins(), 'playStory').mockImplementation(() => {});
    const start = inSeconds(10);
    const ui = open(() => {
      server.push('CrossMarryActInfoNty', { state: 3, nextStateTick: start });
      NetTimer.ins().setServerTime(start - wait);
    });
    SN.DLM(LocalMsg_MainUI_Switch, { id: view });
    for (const tick of ticks) pass(ui, tick);
    expect(play.mock.calls).toEqual(times ? [[1]] : []);
  });
  test('counts down to the ceremony, and during it to the close', () => {
    const ui = open();
    expect(texts(ui.timeLabel, ui.timeTickLabel)).toEqual(['婚礼开始倒计时', '03:20']);
    pass(ui, 200);
    expect(texts(ui.timeLabel, ui.timeTickLabel)).toEqual(['', '']);
    server.push('CrossMarryActInfoNty', { state: 4, closeTime: inSeconds(61) });
    // 61 - 0.5 leaves 60.5 seconds, shown as 01:00, so the fraction is cut off.
    pass(ui, 0.5);
    expect(texts(ui.timeLabel, ui.timeTickLabel)).toEqual(['喜堂关闭倒计时', '01:00']);
  });
  test('the candies aim at the next stage, and stay at the last one', () => {
    const { expBar } = open();
    expect([expBar.value, expBar.maximum]).toEqual([320, 500]);
    // 1200 is beyond the last stage, so value and maximum both stay at 1000.
    server.push('MarrySceneInfoNty', { sceneId: 1131, state: 3, score: 1200 });
    expect([expBar.value, expBar.maximum]).toEqual([1000, 1000]);
  });
  test('a story hides it whole', () => {
    const ui = open();
    SN.DLM(LocalMsg_StoryPlaying);
    // A tick in between must not bring the overlay back before the story closes.
    pass(ui, 1);
    expect(ui.visible).toBe(false);
    SN.DLM(LocalMsg_StoryClosing);
    expect(ui.visible).toBe(true);
  });
});
