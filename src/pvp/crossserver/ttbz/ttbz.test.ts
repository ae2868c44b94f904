/*
 * Plays the event against a fake server and checks what the player sees: the search for an
 * opponent, the ranking, the battle log, the result panels and the arena tab. Each test starts in
 * a qualifying round; the last one moves on to the finals. State changes mostly by pushes, so the
 * message handler, TTBZMgr and the panels are tested together.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { rowsOf } from '../../../../testing/rows';
import { sentNames, tap, watchPanels } from '../../../../testing/overlays';
import { playTTBZFinals, playTTBZRound } from '../../../../sample/ttbz/panels';
import { cupMembers } from '../../../../sample/txdy/panels';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { FuncMgr } from '../../../app/FuncMgr';
import { showResult } from '../../../battle/stage/results';
import { SN } from '../../../boot/SN';
import { FightType_TTBZ49 } from '../../../ids/fightTypes';
import { LocalMsg_Battle_Start } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import type { ArenaUI } from '../../arena/ArenaUI';
import { Tab_TTBZ } from '../../arena/arenaTabs';
import { type SubTTBZScoreRankUI, TTBZRankItem_IR } from './rankPages';
import type { TTBZRewardFinalUI, TTBZRewardUI } from './resultPanels';
import type { SubTTBZUI } from './SubTTBZUI';
import type { TTBZMatchUI } from './TTBZMatchUI';
import { TTBZMgr } from './TTBZMgr';
import type { TTBZRankRewardUI } from './TTBZRankRewardUI';
import { TTBZRecord_IR, type TTBZRecordUI } from './TTBZRecordUI';

beforeEach(() => {
  wearSampleSkins();
  enterTestScene();
  // Every function counts as open, so no condition for opening one has a say in these tests.
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  playTTBZRound();
});

describe('the search for an opponent', () => {
  const seek = (): TTBZMatchUI => {
    // Automatic search is on from the start, so a test can tell whether giving up has turned it
    // off.
    TTBZMgr.ins().setAutoChallenge(true);
    return openPanel(Panel.Panel_TTBZMatchUI);
  };
  // The panel sends this request on closing only if it is still seeking, so it shows whether the
  // server was told to stop.
  const gaveUp = (): boolean => sentNames().includes('TiantingEndMatchReq');

  test('ends with the panel, and no other one follows by itself', () => {
    const panel = seek();
    // Cancelling clears the automatic search and closes the panel. It is still seeking then, so
    // closing it sends the end of the search.
    tap(panel.cancelBtn);
    expect([panel.closed, gaveUp(), TTBZMgr.ins().getAutoChallengeFlag()]).toEqual([true, true, false]);
  });
  test('ends when the server refuses it', () => {
    const panel = seek();
    // The refusal marks the search as over before the panel closes. There is nothing left to end
    // at the server, so no such request goes out, yet the automatic search stops as well.
    server.last('TiantingStartMatchReq').refuse();
    expect([panel.closed, gaveUp(), TTBZMgr.ins().getAutoChallengeFlag()]).toEqual([true, false, false]);
  });
  test('leads into the fight, beside which no other may start', () => {
    const panel = seek();
    // The push raises the battle flag and ends the seeking, which hides the cancel button.
    server.push('TiantingSucMatchNty', {});
    // A second passes with the flag up. Were it down, this tick would close the panel, as nothing
    // had come of the match.
    panel.update_1s(1);
    expect([panel.closed, panel.cancelBtn.visible, TTBZMgr.ins().getIsBattleFlag()]).toEqual([false, false, true]);
    SN.DLM(LocalMsg_Battle_Start, { fight_type: FightType_TTBZ49 } as never);
    showResult({ fightType: FightType_TTBZ49, param1: 0, won: true });
    // The start of the battle closes the panel, and the result lowers the flag. The automatic
    // search stays on, since the player has not given up.
    expect([panel.closed, gaveUp(), TTBZMgr.ins().getIsBattleFlag(), TTBZMgr.ins().getAutoChallengeFlag()]).toEqual([true, false, false, true]);
  });
  test('ends the memory of a replay that was never shown, so the own fight has its result', () => {
    // Stands for a replay that was asked for but never began. The found opponent must clear the
    // 41, or the own fight would end in the bracket instead of its result.
    TTBZMgr.ins().setResultIdx(41);
    server.push('TiantingSucMatchNty', {});
    // Watching starts here, so only panels opened by the result are counted.
    const opened = watchPanels();
    showResult({ fightType: FightType_TTBZ49, param1: 0, won: false });
    expect(opened.map(([panel]) => panel)).toEqual([Panel.Panel_BattleFailUI]);
  });
});

test('the own place is told by the push, up to the hundredth', () => {
  const panel = openPanel<TTBZRankRewardUI>(Panel.Panel_TTBZRankRewardUI);
  // Covers the edge of the ranking: 100 is the last place told, 101 lies beyond it, and 0 is no
  // place at all.
  const places = [100, 101, 0].map((myRank) => {
    server.push('TiantingViewRankNty', { ranks: [{ rank: 4, name: '兰若', fighting: 5, score: 6 }], myRank });
    return panel.selfRankLabel.text;
  });
  expect(places).toEqual(['100', ...[1, 2].map(() => SN.GS('rank_not_listed'))]);
  // 509 is the id of the ranking tab, the one that is open at first.
  const page = panel._subLayers.get(509) as SubTTBZScoreRankUI;
  const [row, ...others] = rowsOf(page.rankScroller, TTBZRankItem_IR);
  // Place 4 is told by its number. The single rank sent has to give a single row, although three
  // pushes came in.
  expect([row?.bgImg.source, row?.rankLabel.text, row?.nameLabel.text, others.length]).toEqual(['86huangdi', '4', '兰若', 0]);
});

test('the log begins with the last fight', () => {
  const panel = openPanel<TTBZRecordUI>(Panel.Panel_TTBZRecordUI);
  const rows = rowsOf(panel.recordScroller, TTBZRecord_IR);
  // In the sample the latest fight was lost and the two before it were won.
  expect(rows.map(({ logStatusLabel }) => logStatusLabel.text)).toEqual(['fail', 'success', 'success'].map((key) => SN.GS(key)));
});

test('the results tell places and champions as far as there are some', () => {
  // Place 101 is past MAX_RANK, so the text for not being listed replaces the number; the score is
  // shown all the same.
  const own = openPanel<TTBZRewardUI>(Panel.Panel_TTBZRewardUI, { tianting_end_nty: { ownerRank: 101, ownerScore: 45, reward: [], king: [] } });
  expect([own.selfRankLabel?.text, own.selfScoreLabel?.text]).toEqual([SN.GS('rank_not_listed'), `45${SN.GS('fen')}`]);
  // With one champion only the first of the three places is visible; the others must be hidden,
  // not left empty.
  const end = { reward: [], king: cupMembers.slice(0, 1) };
  const { championsComp } = openPanel<TTBZRewardFinalUI>(Panel.Panel_TTBZRewardFinalUI, { tianting_end_nty: end });
  const holders = championsComp as unknown as Record<string, { visible: boolean }>;
  expect([1, 2, 3].map((i) => holders[`championGrp${i}`]!.visible)).toEqual([true, false, false]);
});

test('the tab leads into the event while it runs, and to the bets in its finals', () => {
  const tab = openPanel<ArenaUI>(Panel.Panel_ArenaUI, { tabType: Tab_TTBZ })._subLayers.get(Tab_TTBZ) as SubTTBZUI;
  // Whether the event can be entered, and whether the way to the finals is offered, in this order.
  const offered = (): boolean[] => [tab.enterBtn.enabled, tab.progressBtn.visible];
  expect(offered()).toEqual([true, false]);
  playTTBZFinals();
  expect(offered()).toEqual([true, true]);
  // The tab stays open through all three states, so this also checks that it follows the push
  // without being opened again.
  server.push('TiantingInfoNty', { isOpen: false });
  expect(offered()).toEqual([false, false]);
});
