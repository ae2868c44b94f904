/*
 * Checks how rankings and persons are written, from the plain text helpers up to an opened panel.
 * The panel test runs a small `RankListUI` subclass against the test server: opening it sends the
 * request, pushes then fill the list, and the texts are read from the rendered rows and labels.
 */
import { expect, test } from 'vitest';
import { enterTestScene } from '../../../testing/client';
import { texts } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { server } from '../../../testing/server';
import { UILayerMgr } from '../../app/UILayerMgr';
import { NetMsg_RANK_onRankDatasNty, NetMsg_RANK_RankInfo } from '../../ids/netMessages';
import type { Erased } from '../../platform/untyped';
import { CommonRankItem_IR } from '../record/CommonRankItem_IR';
import { fillRole } from './person';
import { placeText } from './place';
import { RankListUI, withVacant } from './RankListUI';

// The limit of 100 is inclusive, and 0 and `undefined` read the same as a place past the end.
test.each([
  [1, '1', '第1名'],
  [100, '100', '第100名'],
  [101, '未上榜', '未上榜'],
  [0, '未上榜', '未上榜'],
  [undefined, '未上榜', '未上榜'],
])('the own place %s reads %s or %s', (place, plain, asOrdinal) => {
  expect([placeText(place, { to: 100 }), placeText(place, { to: 100, ordinal: true })]).toEqual([plain, asOrdinal]);
});

const TYPE = 3;
class Strongest extends RankListUI {
  readonly pskinName = 'rankListUISkin';
  protected override initCommon(): void {
    super.initCommon();
    this.showRanking({
      ask: NetMsg_RANK_RankInfo,
      params: { rankType: TYPE, startIndex: 1, endIndex: 50 },
      push: NetMsg_RANK_onRankDatasNty,
      // Pushes for other rankings arrive under the same message, so without this check they would
      // replace the rows.
      accepts: ({ rankDatas }) => rankDatas?.rankType === TYPE,
      rows: ({ rankDatas }) => {
        // The id must not be 0, or the row would be drawn as vacant; its server part gives the
        // "S1" expected below.
        const ranks = (rankDatas?.rankMetaDatas ?? []).map(({ rank, name }) => ({ id: 2 ** 32, rank, name, score: 5 }));
        return withVacant(ranks, 3, (rank) => ({ id: 0, rank, name: '', score: 0 }));
      },
      // Fixed values, so the own labels are tested apart from the pushed rows.
      own: () => [2, 5],
      place: { to: 50 },
      ir: CommonRankItem_IR,
      irsn: 'rankRowSkin',
    });
  }
}

test('a ranking lists its own rows with the vacant places between them, and the own place', () => {
  enterTestScene();
  UILayerMgr.ins().loadUILayer(99999, undefined, Strongest as Erased);
  const panel = UILayerMgr.ins().getUILayer(99999) as unknown as Strongest;
  expect(server.last('RankInfoReq').message).toMatchObject({ rankType: TYPE, endIndex: 50 });
  const tell = (rankType: number, ...names: [rank: number, name: string][]): void =>
    server.push('RankDatasNty', { rankDatas: { rankType, rankMetaDatas: names.map(([rank, name]) => ({ rank, name })) } });
  // Sent out of order and with gaps: 4 and 2 must come out as vacant, 2, vacant, 4.
  tell(TYPE, [4, '四郎'], [2, '二郎']);
  // Rank type 9 is refused by `accepts`, so this name must not show up.
  tell(9, [1, '别人']);
  const names = rowsOf(panel.rankScroller, CommonRankItem_IR).map(({ nameLabel }) => nameLabel.text);
  expect(names).toEqual(['虚位以待', '二郎.S1', '虚位以待', '四郎.S1']);
  expect(texts(panel.selfRankLabel!, panel.selfScoreLabel!)).toEqual(['2', '5']);
});

test('a person is written as far as the record and the skin go', () => {
  const nameLabel = { text: '' } as Erased;
  const lvLabel = { text: '' } as Erased;
  const fcLabel = { text: '旧' } as Erased;
  // The role has no `fc`, so that label has to keep its old text.
  fillRole({ nameLabel, lvLabel, fcLabel }, { name: '青衣', lv: 30 }, { lv: 'Lv.' });
  expect(texts(nameLabel, lvLabel, fcLabel)).toEqual(['青衣', 'Lv.30', '旧']);
});
