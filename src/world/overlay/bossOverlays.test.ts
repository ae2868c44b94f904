/*
 * Opens the boss, treasure and survival overlays on their scenes, pushes server messages at them
 * and checks texts, visibility, positions and what is sent in return. Each test gets a new layer
 * from prepareOverlays. Where a test expects values that it doesn't push itself, they come from
 * the shared testing helpers, so a change to that data can break expectations here. Time moves
 * only through `pass`, which also takes the overlay along.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { tips } from '../../../testing/client';
import { hear, joinTeam, openOverlay, pass, prepareOverlays, sentNames, shown, tap, texts, watchPanels } from '../../../testing/overlays';
import { server } from '../../../testing/server';
import { inSeconds, ranks } from '../../../testing/specialMaps';
import { SubCollectingUI } from '../../hud/SubCollectingUI';
import { setLogicalScreen } from '../../boot/screen';
import { SN } from '../../boot/SN';
import * as UIUtil from '../../common/UIUtil';
import { FightType_JindiBoss46 } from '../../ids/fightTypes';
import { LocalMsg_COLLECT_Start, LocalMsg_JINDIBOSS_ChallengeOwner } from '../../ids/localMessages';
import { Panel_HJXBTreasureUI } from '../../ids/panels';
import * as Scenes from '../../ids/scenes';
import { RoleMgr } from '../../role/RoleMgr';
import { Collection } from '../actor/Collection';
import type { SpecialMapLayer } from '../scene/SpecialMapLayer';
import { MainHJXBUI } from './MainHJXBUI';
import type { MainJindiBossUI } from './MainJindiBossUI';
import type { MainKuafuBossUI } from './MainKuafuBossUI';
import { MainLingjieBossUI } from './MainLingjieBossUI';
import type { MainXLSL1UI } from './MainXLSL1UI';
import { MainXLSL2UI } from './MainXLSL2UI';

let layer: SpecialMapLayer;
// `void` keeps the layer from becoming the hook's return value; vitest would run a returned
// function as clean-up.
beforeEach(() => void (layer = prepareOverlays()));

describe('the cross-server boss', () => {
  const open = (more?: () => void): MainKuafuBossUI => openOverlay(layer, Scenes.Scene_KuafuBoss, more);

  test('is counted down to, and then has its bars and the time to the close', () => {
    const ui = open(() => server.push('KFBossInfoNty', { bossAppearTime: inSeconds(65), closeTime: inSeconds(3730) }));
    expect([...texts(ui.remainDescLabel, ui.remainTimeLabel), ui.bossGrp.visible]).toEqual(['首领降临', '01：05', false]);
    // The close is now 3730 - 65 = 3665 seconds away, which is 1 hour, 1 minute and 5 seconds.
    pass(ui, 65);
    expect([...texts(ui.remainDescLabel, ui.remainTimeLabel), ui.bossGrp.visible]).toEqual(['剩余时间', '1：01:05', true]);
    expect(texts(ui.bossHpLabel, ui.bossShieldHpLabel)).toEqual(['37.25%', '32.00%']);
  });
  test('a ranking that gets shorter leaves its last rows empty', () => {
    const ui = open();
    // One row is left, so the second label has to be cleared and not keep the name from the longer
    // list.
    server.push('KFBossGuildRankNty', { ranks: ranks.slice(0, 1) });
    expect(texts(ui.guildRankLabelList[0], ui.guildServerLabelList[0], ui.guildRankLabelList[1], ui.guildServerLabelList[1])).toEqual([
      '1.凌霄阁',
      'S1',
      '',
      '',
    ]);
    // The personal ranking got no push and must keep its second row.
    expect(texts(ui.personalRankLabelList[1], ui.personalServerLabelList[1])).toEqual(['2.苏沐雪', 'S2']);
  });
});

describe('the lingjie boss', () => {
  const open = (): MainLingjieBossUI => openOverlay(layer, Scenes.Scene_LingjieBoss);

  test('shows the ranking of the boss that is fought, with names as they are', () => {
    const ui = open();
    // The tag in the name must reach the label as plain characters. The push for boss 2 that
    // follows must not replace this ranking.
    server.push('LingjieBossRankNty', { bossId: 1, ranks: [{ ...ranks[0], name: '<b>甲' }] });
    server.push('LingjieBossRankNty', { bossId: 2, ranks });
    expect(texts(ui.rankLabelList[0], ui.rankLabelList[1])).toEqual(['1.<b>甲\n.S1', '']);
  });
  test('the check boxes take the place of a broken shield', () => {
    const ui = open();
    expect([ui.bossShieldGrp.visible, ui.checkGrp.y]).toEqual([true, MainLingjieBossUI.CHECK_GRP_y1]);
    // With a maximum of 0 the share has to read 0.00% and not the NaN that 0 / 0 gives.
    server.push('LingjieBossHpNty', { hp: 0, maxHp: 0, shieldHp: 0 });
    expect([ui.bossShieldGrp.visible, ui.checkGrp.y, ui.bossHpLabel.text]).toEqual([false, MainLingjieBossUI.CHECK_GRP_y2, '0.00%']);
  });
});

describe('the jindi boss', () => {
  const open = (): MainJindiBossUI => openOverlay(layer, Scenes.Scene_JindiBoss);

  // A share of 0.1% is rounded up to 1%, so an owner who still has health doesn't read as 0%. 7 of
  // 100 catches a plain ceiling: in floating point 7 / 100 * 100 is slightly above 7 and would
  // become 8%. 0 of 0 must not give NaN.
  test.each([
    [1, 1000, '1%'],
    [7, 100, '7%'],
    [0, 0, '0%'],
  ])('an owner with %i of %i has %s', (hp, maxHp, share) => {
    const ui = open();
    server.push('JindiBossOwnerNty', { ...ranks[1], hp, maxHp });
    expect(texts(ui.ownerNameLabel, ui.ownerHpLabel, ui.ownerNameLabel1)).toEqual(['苏沐雪S2', share, '最终归属 : 苏沐雪']);
  });
  test('the card of the owner folds, and goes with the owner', () => {
    const ui = open();
    tap(ui.closeOwnerBtn);
    expect(shown(ui.ownerGrp, ui.closeOwnerBtn, ui.openOwnerBtn)).toEqual([false, false, true]);
    // An empty push means that there is no owner. The button to unfold the card then has to go
    // too, although the card was folded before.
    server.push('JindiBossOwnerNty', {});
    expect([...shown(ui.ownerGrp, ui.closeOwnerBtn, ui.openOwnerBtn), ui.ownerNameLabel1.text]).toEqual([false, false, false, '最终归属 : 无']);
  });
  test('only a leader challenges, and only somebody', () => {
    const ui = open();
    const heard = hear(LocalMsg_JINDIBOSS_ChallengeOwner);
    joinTeam(FightType_JindiBoss46, false);
    tap(ui.challengeBtn);
    joinTeam(FightType_JindiBoss46, true);
    tap(ui.challengeBtn);
    server.push('JindiBossOwnerNty', {});
    tap(ui.challengeBtn);
    // Three taps leave one tip and one challenge. The first is refused because the role doesn't
    // lead, the second names the owner's role id, and the third finds no owner and adds neither.
    expect([tips, heard]).toEqual([[SN.GS('guild_war_you_are_not_leader')], [{ entity_id: ranks[2].roleId }]]);
  });
  test('whoever owns the boss has nobody to challenge', () => {
    const { challengeBtn } = open();
    // Read before the push, because the button is the same object afterwards and would only show
    // its later state.
    const before = challengeBtn.visible;
    server.push('JindiBossOwnerNty', { ...ranks[1], roleId: RoleMgr.ins().getRoleId() });
    expect([before, challengeBtn.visible]).toEqual([true, false]);
  });
  test('the seconds to the close show only while there is one', () => {
    const ui = open();
    pass(ui, 1.5);
    expect([ui.infoGrp.visible, ui.remainTimeLabel.text]).toEqual([true, '53']);
    // A close time of 0 stands for no close at all, so the whole group disappears.
    server.push('JindiBossSceneNty', { closeTime: 0 });
    expect(ui.infoGrp.visible).toBe(false);
  });
});

describe('the treasure hunt', () => {
  test('counts down to the boss only while nothing is known of it, and shows no boss before the last floor', () => {
    const ui = openOverlay<MainHJXBUI>(layer, Scenes.Scene_HJXB2);
    expect(ui.timeTickLabel.text).toBe('首领降临：6分40秒');
    // This push makes the boss known. The next tick therefore shows the time to the end, although
    // 399 of the 400 seconds counted down to the boss are still left.
    server.push('KFHuanjingBossHpNty', { hp: 5, maxHp: 9 });
    pass(ui, 1);
    expect(ui.timeTickLabel.text).toBe('剩余时间：24分59秒');
    // The first countdown has run out by now, yet on this floor the bar stays hidden and the left
    // group doesn't rise.
    pass(ui, 400);
    expect([ui.bossGrp.visible, ui.leftSysGrp.y]).toEqual([false, MainHJXBUI.LEFTGRP_Y]);
  });
  test('the sides rise for the living boss, and stay at the bottom of a tall screen', () => {
    // Has to come before the overlay opens, because the groups are placed when the skin is
    // complete. This height is 200 more than the design, hence the 200 in `rest`.
    setLogicalScreen(640, 1336);
    const ui = openOverlay<MainHJXBUI>(layer, Scenes.Scene_HJXB3);
    const rest = MainHJXBUI.RIGHTGRP_Y + 200;
    expect([ui.bossGrp.visible, ui.rightSysGrp.y]).toEqual([true, rest - MainHJXBUI.CHECKBOXGRP_REMOVE_DIS]);
    server.push('KFHuanjingBossHpNty', { hp: 0, maxHp: 9 });
    expect([ui.bossGrp.visible, ui.rightSysGrp.y]).toEqual([false, rest]);
  });
  test('a key that is used up turns grey', () => {
    const [silver, , universal] = openOverlay<MainHJXBUI>(layer, Scenes.Scene_HJXB1).keyCompList;
    server.push('KFBagInfoNty', { silverKey: 0, universalKey: 2 });
    // One filter on the icon is the grey of a used-up key; a key that is left has none.
    expect([silver, universal].flatMap(({ cntLabel, iconImg }) => [cntLabel.text, iconImg.filters.length])).toEqual(['0', 1, '2', 0]);
  });
  test('the lottery opens for the kind of chest that was opened', () => {
    openOverlay(layer, Scenes.Scene_HJXB1);
    const panels = watchPanels();
    // The lottery push doesn't say which chest it is for, so the overlay has to find out from the
    // collecting that came before. The start message names entity 70, which was created here with
    // id 1019, and that id is expected as boxId. The order of these three steps matters.
    layer.createCollection(70, Collection.genData(70, 1019, layer.getMapId(), 100, 100));
    SN.DLM(LocalMsg_COLLECT_Start, SubCollectingUI.genData(70, 3));
    server.push('KFLotteryStartNty', {});
    expect(panels).toEqual([[Panel_HJXBTreasureUI, { boxId: 1019 }]]);
  });
});

describe('the survival field', () => {
  // The two sides of the limit of 300: one point short, the tap sends nothing; exactly at the
  // limit, it asks to enter the scene.
  test.each([
    [299, '再得1生存积分可进入第二层', []],
    [300, '已可进入第二层', ['EnterSceneReq']],
  ])('with a survival score of %i: %s', (surviveScore, hint, sent) => {
    const ui = openOverlay<MainXLSL1UI>(layer, Scenes.Scene_XLSL1);
    server.push('KFXiuluoScoreNty', { surviveScore });
    tap(ui.enterGrp);
    expect([ui.enterScoreLabel.text, sentNames()]).toEqual([hint, sent]);
  });
  test('a chest that has opened leaves an empty cell', () => {
    const cells = openOverlay<MainXLSL1UI>(layer, Scenes.Scene_XLSL1).boxCompList;
    server.push('KFXiuluoChestInfoNty', { chestList: [6012] });
    // The only chest fills the first cell. The second falls back to the background of quality 1
    // and has no icon.
    expect(cells.slice(0, 2).flatMap(({ bgImg, iconImg }) => [bgImg.source, !!iconImg.source])).toEqual([
      UIUtil.getQualityImg(5),
      true,
      UIUtil.getQualityImg(1),
      false,
    ]);
  });
  test('the check boxes come down again when the boss has fallen', () => {
    const ui = openOverlay<MainXLSL2UI>(layer, Scenes.Scene_XLSL2);
    expect([ui.bossGrp.visible, ui.checkBoxGrp.y]).toEqual([true, MainXLSL2UI.CHECKBOXGRP_Y - MainXLSL2UI.CHECKBOXGRP_REMOVE_DIS]);
    server.push('KFXiuluoBossHpNty', { hp: 0, maxHp: 9 });
    expect([ui.bossGrp.visible, ui.checkBoxGrp.y]).toEqual([false, MainXLSL2UI.CHECKBOXGRP_Y]);
    // Full health comes back first, so that only the time of appearance, still 60 seconds ahead,
    // can hide the bar.
    server.push('KFXiuluoBossHpNty', { hp: 9, maxHp: 9 });
    server.push('KFXiuluoInfoNty', { isOpen: true, appearTime: inSeconds(60) }); // it is known, but not there yet
    // The overlay redraws on the health push but has no handler for the info push, so the tick has
    // to bring the change.
    pass(ui, 1);
    expect(ui.bossGrp.visible).toBe(false);
  });
});
