/*
 * Checks the overlays of the guild's map, the elite contest and the guild war through what a
 * player would notice. A test opens an overlay for its scene, feeds it server pushes, taps its
 * nodes or lets time pass, and compares texts, visibility, tips and sent requests. Several tests
 * push nothing and still expect values such as 01:30, so they rest on the data in place once
 * `openOverlay` returns.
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
  setMoney,
  shown,
  tap,
  texts,
  watchPanels,
} from '../../../testing/overlays';
import { server } from '../../../testing/server';
import { inSeconds, ranks } from '../../../testing/specialMaps';
import { DotMgr } from '../../app/dot/DotMgr';
import { SN } from '../../boot/SN';
import { FightType_GuildElite, FightType_GuildWar3Team } from '../../ids/fightTypes';
import { LocalMsg_GUILDWAR_GotoMonster } from '../../ids/localMessages';
import { Panel_GuildEliteTeamListUI } from '../../ids/panels';
import * as Scenes from '../../ids/scenes';
import type { SceneNode } from '../../platform/SceneNode';
import { Image } from '../../platform/ui/controls';
import { VipUtil } from '../../shop/recharge/VipUtil';
import type { SpecialMapLayer } from '../scene/SpecialMapLayer';
import { MainGuildEliteUI } from './MainGuildEliteUI';
import type { MainGuildUI } from './MainGuildUI';
import type { MainGuildWar1UI } from './MainGuildWar1UI';
import type { MainGuildWar2UI } from './MainGuildWar2UI';

let layer: SpecialMapLayer;
beforeEach(() => void (layer = prepareOverlays()));
const shines = (group: SceneNode): boolean => group.children.some(({ name }) => name === 'UI_179');

describe("the tasks of the guild's map", () => {
  const open = (): MainGuildUI => openOverlay(layer, Scenes.Scene_Guild);

  // The flags follow the order of the `shown` call below: complete at once, automatic, draw,
  // reset. Completing at once costs 20 and a reset 50, while a finished task whose reward still
  // waits shows no price.
  test.each([
    ['running', 4, false, [true, true, false, false], ['02yuanbao', '20']],
    ['finished', 5, false, [false, false, true, false], []],
    ['rewarded', 5, true, [false, false, false, true], ['02bangdingyuanbao', '50']],
  ])('a task that is %s', (_state, collectionCount, isCollectionAward, buttons, cost) => {
    const ui = open();
    server.push('GuildMapTaskNty', { collectionCount, isCollectionAward });
    expect(ui.collectNameLabel.text).toBe(`采集灵草(${collectionCount}/5)`);
    expect(shown(ui.collectOneKeyBtn, ui.collectAutoCheck, ui.collectDrawBtn, ui.collectResetBtn)).toEqual(buttons);
    expect(ui.collectCostLabel.visible ? [ui.collectCostImg.source, ui.collectCostLabel.text] : []).toEqual(cost);
  });
  // With the one reset used up, 1 - 1 = 0 are left, and the refusal speaks of the VIP level or of
  // no more resets. The last row has 0 bound gold and still gets that refusal, so the count is
  // checked before the gold.
  test.each([
    [0, 50, 0, ''],
    [0, 49, 0, 'role_goldbind_not_enough'],
    [1, 50, 2, 'vip_upgrade_add_buy_cnt'],
    [1, 0, 0, 'vip_no_buy_cnt'],
  ])('after %i resets, with %i bound gold and %i more for a higher VIP level: %s', (littleMonsterReset, bound, more, refusal) => {
    vi.spyOn(VipUtil, 'getPrivilegeParam').mockReturnValue(0);
    vi.spyOn(VipUtil, 'getNewPrivilegeAddCount').mockReturnValue(more);
    const ui = open();
    // The collecting task gets 9 resets, so reading the wrong counter would show, as 1 - 9 = -8
    // left.
    server.push('GuildMapTaskNty', { littleMonsterCount: 99, isLittleAward: true, littleMonsterReset, collectionReset: 9 });
    tap(ui.monResetBtn);
    expect(question().msgLabel.text).toContain(`剩余${1 - littleMonsterReset}次`);
    // The balance is set while the dialog is open. The first two rows differ in nothing else, so
    // the price has to be checked on confirming: 50 passes, 49 fails.
    setMoney(0, bound);
    tap(question().confirmBtn);
    expect(tips).toEqual(refusal ? [SN.GS(refusal)] : []);
    expect(server.sent).toMatchObject(refusal ? [] : [{ name: 'GuildMapTaskResetReq', message: { type: 2 } }]);
  });
  test('its reward is drawn once, however often the player taps', () => {
    const ui = open();
    server.push('GuildMapTaskNty', { collectionCount: 5 });
    tap(ui.collectDrawBtn);
    // No reply is given between the taps, so the overlay cannot wait for a changed task to drop
    // this one.
    tap(ui.collectDrawBtn);
    expect(sentNames()).toEqual(['GuildMapTaskAwardReq']);
  });
  test.each([
    [19, []],
    [20, ['GuildMapTaskCompleteReq']],
  ])('completing it at once with %i gold sends %j', (gold, sent) => {
    setMoney(gold);
    tap(open().collectOneKeyBtn);
    tap(question().confirmBtn);
    expect(sentNames()).toEqual(sent);
  });
});

test("the guild's shop button has a badge while some goods can be paid for", () => {
  vi.spyOn(DotMgr.ins(), 'isDotActive').mockImplementation((dotType) => dotType === 452);
  const { buyBtn } = openOverlay<MainGuildUI>(layer, Scenes.Scene_Guild);
  expect(buyBtn.children.some((child) => child instanceof Image && child.source === 'dotImg' && child.visible)).toBe(true);
});

describe('the contest of the elites', () => {
  // The default moment is worked out at each call, 90 seconds from then. An explicit 0 is kept,
  // since a default replaces `undefined` alone.
  const tell = (state: number, nextStateTick = inSeconds(90)): void => server.push('GuildEliteInfoNty', { state, nextStateTick, ranks });
  const open = (more?: () => void): MainGuildEliteUI => openOverlay(layer, Scenes.Scene_GuildElite, more);
  const [, next] = ranks;

  // In state 31 the `isEnterFinal` flag decides: the last row has an opponent's id but no flag,
  // and reads as not in the final. In state 22 a missing opponent means a bye.
  test.each([
    [31, { nextGuildId: next.guildId, nextGuildName: next.guildName, isEnterFinal: true }, '决赛对手', '听雪楼.S2'],
    [22, { nextGuildId: next.guildId, nextGuildName: next.guildName }, '下一场对手', '听雪楼.S2'],
    [22, {}, '本轮轮空', ''],
    [21, {}, '', ''],
    [31, { nextGuildId: next.guildId }, '本仙盟未进入决赛', ''],
  ])('the next opponent in state %i with %j', (state, own, label, name) => {
    const ui = open(() => {
      tell(state);
      server.push('GuildElitePersonalInfoNty', own);
    });
    expect(texts(ui.nextGuildLabel, ui.nextGuildNameLabel)).toEqual([label, name]);
  });
  test("the team list is opened for the contest's fight type", () => {
    const ui = open();
    const panels = watchPanels();
    tap(ui.teamBtn);
    expect(panels).toEqual([[Panel_GuildEliteTeamListUI, { fight_type: FightType_GuildElite }]]);
  });
  test('a missing place leaves only its own row empty', () => {
    // Without rank 2 the third place moves up one position in the list. Rows must be matched by
    // rank, or its guild would land in the second row.
    const ui = open(() => server.push('GuildEliteInfoNty', { ranks: ranks.filter(({ rank }) => rank !== 2) }));
    expect(texts(ui.guildRankLabelList[0], ui.guildRankLabelList[1], ui.scoreLabelList[1], ui.guildRankLabelList[2])).toEqual([
      '凌霄阁.S1',
      '',
      '',
      '青云宗.S3',
    ]);
  });
  test('the banner goes from cheering to the next teams, and away without a time', () => {
    const ui = open();
    expect([ui.cheerTimeLabel.text, shines(ui.cheerGrp)]).toEqual(['01:30', true]);
    tell(22);
    pass(ui, 1);
    expect([ui.cheerTimeLabel.text, shines(ui.cheerGrp), ui.openTimeLabel.text]).toEqual(['', false, '01:29']);
    expect(ui.tipBgImg.height).toBe(MainGuildEliteUI.TIP_BG_IMG_HEIGHT2);
    tell(22, 0);
    pass(ui, 1);
    expect(ui.tipGrp.visible).toBe(false);
  });
});

describe('the guild war', () => {
  const first = (more?: () => void): MainGuildWar1UI => openOverlay(layer, Scenes.Scene_GuildWar1, more);

  // With 10 inside the score is not asked for; with 11 it must reach 300, so 299 is refused.
  test.each([
    [10, 0, true],
    [11, 299, false],
    [11, 300, true],
  ])('with %i of 10 inside and a score of %i the second map opens: %s', (enterScene2Member, score, opens) => {
    const ui = first(() => {
      server.push('GuildWarStatusInfoNty', { enterScene2Score: 300, enterScene2Cnt: 10, enterScene2Member });
      server.push('GuildWarScoreRewardNty', { score });
    });
    tap(ui.enterGrp);
    expect(server.sent).toMatchObject(opens ? [{ name: 'EnterSceneReq', message: { sceneId: 1108 } }] : []);
    // The highlight follows the score and not the opening: the first row may enter with a score of
    // 0 but does not shine.
    expect([tips, shines(ui.enterGrp)]).toEqual([opens ? [] : [SN.GS('guild_war_score_not_enough')], score === 300]);
  });
  test('a monster is dead until the server says otherwise, and only a leader goes to a living one', () => {
    const ui = first();
    const heard = hear(LocalMsg_GUILDWAR_GotoMonster);
    expect(texts(ui.monsterCompList[1].reviveTimeLabel, ui.monsterCompList[2].reviveTimeLabel)).toEqual(['', '重生:45s']);
    // 50 seconds outlast the 45 of the countdown, yet the third monster stays dead, as no push has
    // revived it.
    pass(ui, 50);
    tap(ui.monsterCompList[2]);
    tap(ui.monsterCompList[1]);
    // Until here nobody else leads the role, so its tap on a living monster was followed; the next
    // one is refused.
    joinTeam(FightType_GuildWar3Team, false);
    tap(ui.monsterCompList[0]);
    expect(heard).toEqual([{ entity_id: 2 }]);
    expect(tips).toEqual([SN.GS('guild_war_monster_not_revive'), SN.GS('guild_war_you_are_not_leader')]);
  });
  test("the banner gives way to the dragon's bar, until the dragon is dead", () => {
    const ui = openOverlay<MainGuildWar2UI>(layer, Scenes.Scene_GuildWar2, () => server.push('GuildWarStatusInfoNty', { appearTime: inSeconds(5) }));
    expect(shown(ui.tipGrp, ui.bossGrp)).toEqual([true, false]);
    pass(ui, 5);
    expect(shown(ui.tipGrp, ui.bossGrp)).toEqual([false, true]);
    server.push('GuildWarDragonHpNty', { hp: 0, maxHp: 100 });
    expect(ui.bossGrp.visible).toBe(false);
  });
  test.each([
    [Scenes.Scene_GuildWar1, '凌霄阁.S1', '51000'],
    [Scenes.Scene_GuildWar2, '', ''],
    [Scenes.Scene_GuildWar3, '凌霄阁.S1', '51000'],
  ])('without a ranking of the second map, scene %i shows "%s"', (scene, leader, own) => {
    // The push names map 2 and brings no ranks, so it must empty the second map's labels and leave
    // the other two scenes as they were.
    const ui = openOverlay<MainGuildWar1UI>(layer, scene, () => server.push('GuildWarRankNty', { map: 2 }));
    expect(texts(ui.guildRankLabelList[0], ui.myGuildScoreLabel)).toEqual([leader, own]);
  });
});
