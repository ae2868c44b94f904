/*
 * Tests the king fight through its panels and a played server: seeking a match, the animated
 * result, the rankings, the worship of the king and the badges. Each test starts in a fresh scene
 * with sample data, taps controls or opens a panel, then answers requests or sends pushes and
 * looks at what is shown. Time moves only by hand, through pass for timers, update_1s for a page's
 * tick and setServerTime for the server's clock.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { sentNames, shown, tap, texts, watchPanels } from '../../../../testing/overlays';
import { playKingFight } from '../../../../sample/kingFight/panels';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { FuncMgr } from '../../../app/FuncMgr';
import { NetTimer } from '../../../app/NetTimer';
import type { GainTipsNty } from '../../../battle/battleRecord';
import { BattleUtil } from '../../../battle/BattleUtil';
import { showResult } from '../../../battle/stage/results';
import { BaseParam } from '../../../boot/BaseParam';
import { SN } from '../../../boot/SN';
import { FightType_LateStart29 } from '../../../ids/fightTypes';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { RankMgr } from '../../../social/rank/RankMgr';
import type { ArenaUI } from '../ArenaUI';
import { Tab_KingFight } from '../arenaTabs';
import type { KingFightKuafuKingUI } from './KingFightKuafuKingUI';
import { KingFightMgr } from './KingFightMgr';
import type { KingFightRankUI } from './KingFightRankUI';
import { KingFightUtil } from './KingFightUtil';
import type { KingFightWinUI } from './KingFightWinUI';
import { starsOf } from './standing';
import type { SubKingFightUI } from './SubKingFightUI';

beforeEach(() => {
  wearSampleSkins();
  enterTestScene();
  BaseParam.ENTER_MAIN_SCENE = true;
  // Functions count as open here, so that no test fails because the sample role has not unlocked
  // one.
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  playKingFight();
});
/** In short frames, so that one timer can start the next. */
function pass(ms: number): void {
  // Steps of at most 50 ms with the rest as the last one: pass(120) steps 50, 50 and 20. One long
  // step would not give a timer that is started by another its own time to run.
  for (let left = ms; left > 0; left -= 50) Clock.ins().step(Math.min(left, 50));
}
const opponent = { id: 30002, name: '苏小小', career: 2 };

describe('a match', () => {
  const open = (): SubKingFightUI => {
    const hub = openPanel<ArenaUI>(Panel.Panel_ArenaUI, { tabType: Tab_KingFight });
    return hub._subLayers.get(Tab_KingFight) as SubKingFightUI;
  };

  test('blocks every other fight until its result, and shows the new standing only then', () => {
    const page = open();
    // Two taps in a row must send a single request, as the first one already blocks the second.
    tap(page.matchBtn);
    tap(page.matchBtn);
    expect(sent('KingFightMatchReq')).toBe(1);
    server.last('KingFightMatchReq').reply({ opponent });
    expect(page.cardScroller.visible && page.unknownLabel.visible).toBe(false);
    pass(1500);
    expect(page.opponentNameLabel.text).toContain('苏小小');
    // The standing with 13 wins arrives while the match still runs. The page has to go on showing
    // 12, or it would give away the result before the fight has been shown.
    server.push('KingFightInfoNty', { segment: 3, segmentLv: 1, star: 0, winning: 13 });
    expect([BattleUtil.canDungeonChallenge(1), page.winLabel.text]).toEqual([false, SN.GS('kingfight_victory_tip').replace('NUM', '12')]);

    // Watching begins before the result is shown, so that the first entry is the panel which the
    // result itself opens.
    const opened = watchPanels();
    showResult({ fightType: FightType_LateStart29, param1: 0, won: true });
    expect([KingFightMgr.ins().getIsBattleFlag(), opened[0]?.[0]]).toEqual([false, Panel.Panel_KingFightWinUI]);
    // With the flag down, the held back standing appears at the page's next tick, which is called
    // by hand here.
    page.update_1s(1);
    expect(page.winLabel.text).toContain('13');
  });
  // Three ways out of a match that never reaches its result. In the second one no message comes at
  // all: the server's clock moves on by 60 seconds, and that alone must end the block.
  test.each<[string, () => void]>([
    ['the server refuses', () => server.last('KingFightMatchReq').refuse()],
    ['no fight comes of it', () => NetTimer.ins().setServerTime(NetTimer.ins().getServerTime() + 60)],
    ['another role logs in', () => KingFightMgr.ins().clear()],
  ])('blocks nothing any more when %s', (_case, happens) => {
    // The tap itself sets the flag, before the server has answered.
    tap(open().matchBtn);
    expect(KingFightMgr.ins().getIsBattleFlag()).toBe(true);
    happens();
    expect(KingFightMgr.ins().getIsBattleFlag()).toBe(false);
  });
  test('needs a challenge that is left', () => {
    // This push names no number of challenges, and the page must take that as none left: it shows
    // the tip and sends no request.
    server.push('KingFightInfoNty', { segment: 1, segmentLv: 3 });
    tap(open().matchBtn);
    expect([tips, sentNames().includes('KingFightMatchReq')]).toEqual([[SN.GS('kingfight_cnt_not_enough')], false]);
  });
});

describe('the result', () => {
  // Numbers the values from 1 as their keys: kvs(3, 2) gives ck 1 with cv 3 and ck 2 with cv 2.
  const kvs = (...values: number[]) => values.map((cv, i) => ({ ck: i + 1, cv }));
  // Opens the win panel directly, without a match. The six values are pairs of before and after,
  // for segment, grade and stars: 2, 3, 1, 3, 2, 1 goes from segment 2, grade 1, two stars to
  // segment 3, grade 3, one star.
  const end = (win: boolean, ...values: number[]): KingFightWinUI => {
    const gainTipsNty: GainTipsNty = { ...SN.PBMSG('GainTipsNty'), extraKvs: kvs(...values) };
    return openPanel<KingFightWinUI>(Panel.Panel_KingFightWinUI, { fightType: FightType_LateStart29, param1: 0, win, gainTipsNty });
  };
  /** "**." for two of three stars. */
  const row = ({ starComp }: KingFightWinUI): string =>
    starsOf(starComp)
      .filter(({ visible }) => visible)
      .map(({ source }) => (source === '95xingxing1' ? '*' : '.'))
      .join('');

  // segments 1 and 2 have three stars a grade, segment 3 has four, segments 4 and 5 five
  test.each<[string, boolean, number[], [ms: number, row: string][]]>([
    [
      'a star more',
      true,
      [3, 3, 2, 2, 1, 2],
      [
        [100, '*...'],
        [750, '**..'],
      ],
    ],
    [
      'a star less',
      false,
      [3, 3, 2, 2, 2, 1],
      [
        [100, '**..'],
        [750, '*...'],
      ],
    ],
    [
      'the last star of a segment',
      true,
      [2, 3, 1, 3, 2, 1],
      [
        [100, '**.'],
        [750, '***'],
        [900, '....'],
        [1550, '*...'],
      ],
    ],
    [
      'a new grade without the last star',
      true,
      [3, 3, 2, 1, 1, 1],
      [
        [100, '....'],
        [750, '*...'],
      ],
    ],
    [
      'a fall into the segment below',
      false,
      [4, 3, 4, 1, 0, 3],
      [
        [100, '.....'],
        [650, '***.'],
      ],
    ],
  ])('%s', (_case, win, values, moments) => {
    // The last star of segment 2 shows every stage: two of three stars at 100 ms, the third at
    // 750, the four empty stars of segment 3 at 900 and the first of them lit at 1550. A fall
    // skips the filling and shows the lower segment's stars at once.
    const panel = end(win, ...values);
    let now = 0;
    for (const [ms, stars] of moments) {
      // The moments count from the opening of the panel, so only the difference is passed: for 100
      // and 750 that is 100 and then 650.
      pass(ms - now);
      now = ms;
      expect([ms, row(panel)]).toEqual([ms, stars]);
    }
  });
  test.each([
    ['with its last star 500 ms later', [2, 3, 1, 3, 2, 1], 1200],
    ['without it at once', [2, 3, 1, 3, 1, 1], 700],
  ])('a new segment changes the badge %s', (_case, values, ms) => {
    const panel = end(true, ...values);
    // Looks 20 ms before the change and 20 ms after it. For 1200 the old badge must still stand at
    // 1180 and the new one at 1220.
    pass(ms - 20);
    expect(panel.lvImg.source).toBe('150duanwei2');
    pass(40);
    expect(panel.lvImg.source).toBe('150duanwei3');
  });
  test('of a fight for no standing hides badge and stars, and is left once', () => {
    const panel = openPanel<KingFightWinUI>(Panel.Panel_KingFightWinUI, { fightType: 0, win: true });
    const after = vi.spyOn(BattleUtil, 'doIt_afterResult');
    expect(shown(panel.lvGrp, panel.starComp)).toEqual([false, false]);
    // Both buttons leave the panel, and a second tap must not run the steps after a result again.
    tap(panel.closeBtn);
    tap(panel.exitBtn);
    expect(after).toHaveBeenCalledOnce();
  });
});

// The list ends before place 50: 49 is still read as a number, while 50 reads like 0, the value of
// a role without a place.
test.each([
  [0, 'rank_not_listed'],
  [49, '49'],
  [50, 'rank_not_listed'],
])('the own place %i reads %s', (myRank, text) => {
  const panel = openPanel<KingFightRankUI>(Panel.Panel_KingFightRankUI);
  server.last('KingFightRankReq').reply({ isCurRank: true, myRank });
  expect(texts(panel.selfRankLabel)).toEqual([SN.GS(text)]);
});
test("last week's ranking does not replace this week's", () => {
  openPanel(Panel.Panel_KingFightRankUI);
  // One request is answered twice here, so only isCurRank can decide which of the two lists an
  // answer fills.
  const { reply } = server.last('KingFightRankReq');
  reply({ isCurRank: true, ranks: [{ rank: 1, name: '甲' }] });
  reply({ isCurRank: false, ranks: [{ rank: 1, name: '乙' }] });
  const names = [KingFightMgr.ins().getRankData(), KingFightMgr.ins().getLastWeekRankData()].map(([first]) => first?.name);
  expect(names).toEqual(['甲', '乙']);
});

test('the push, not the answer, tells that the king was worshipped', () => {
  const panel = openPanel<KingFightKuafuKingUI>(Panel.Panel_KingFightKuafuKingUI);
  tap(panel.worshipBtn);
  tap(panel.worshipBtn);
  expect(sent('KingFightWorshipReq')).toBe(1);
  // The bare answer changes nothing on the panel; the button gives way only once the push says
  // isWorship.
  server.last('KingFightWorshipReq').reply();
  expect(shown(panel.worshipBtn, panel.doneImg)).toEqual([true, false]);
  server.push('KingFightWorshipNty', { king: { id: 30001, name: '云中鹤', career: 1 }, isWorship: true });
  expect(shown(panel.worshipBtn, panel.doneImg)).toEqual([false, true]);
  // A push without a king leaves nobody to worship, so button and mark both go and the label for
  // nothing takes their place.
  server.push('KingFightWorshipNty', {});
  expect(shown(panel.worshipBtn, panel.doneImg, panel.nothingLabel)).toEqual([false, false, true]);
});
test('the king was chosen on the Sunday before', () => {
  // Months count from 0, so 4 is May, and 04:00 UTC is noon at UTC+8. The Sunday before Wednesday
  // the 15th is the 12th.
  NetTimer.ins().setServerTime(Date.UTC(2024, 4, 15, 4) / 1000); // a Wednesday, noon in the server's zone
  expect(KingFightUtil.getSundayTimeStr()).toContain('2024年05月12日');
});

test('badges: challenges for ranked roles, and the king, only while the contest is open', () => {
  DotMgr.ins().initDotTree();
  // The first of the two badges waits for the role's rank, which the reply below brings; the
  // second is lit without it.
  const lit = (): boolean[] => [386, 387].map((type) => DotMgr.ins().isDotActive(type));
  expect(lit()).toEqual([false, true]);
  RankMgr.ins().reqRoleFcRankInfo();
  server.last('GetRankInfoReq').reply({ rankType: 1, rankValue: 3 });
  expect(lit()).toEqual([true, true]);
  // This state puts out both badges, although the rank that lit the first one is still known.
  server.push('KingFightStateNty', { state: 4 });
  expect(lit()).toEqual([false, false]);
});
