/*
 * Checks the reward cells, rows and strips against a small set of registered config tables, mostly
 * by what their labels show. Cells come from the row helper, which feeds records into one
 * instance, so a test can see both the first fill and what a refill leaves behind. Tests that
 * concern panels read them from UILayerMgr, through a spy or a query. The tables are registered
 * again before each test, so the ids in the cases resolve to the names, types and qualities given
 * there.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene } from '../../../testing/client';
import { rowsOf } from '../../../testing/rows';
import { UILayerMgr } from '../../app/UILayerMgr';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { PSCnfMgr } from '../../engine/particle/PSCnfMgr';
import * as Panel from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import { type ItemRenderer, Label, Scroller } from '../../platform/ui/controls';
import type { Erased } from '../../platform/untyped';
import { withProps } from '../../platform/withProps';
import type { UnlockNewFormUI } from '../UnlockNewFormUI';
import { particlesIn } from '../uiEffect';
import { RANK_COL1, RANK_COL_OTHER } from '../uiColors';
import { CommonRewardItem3_IR } from './CommonRewardItem3_IR';
import { ItemCell } from './ItemCell';
import * as Cells from './rewardCells';
import { RewardItemUtil } from './RewardItemUtil';
import { CommonRewardRankItem_IR } from './rewardRows';
import { rewardStrip } from './rewardStrip';
import { setRewardAuxItem } from './uiAuxCell';

/** A row of a list, which gets one record after the other. */
function row<Row extends ItemRenderer>(Kind: new () => Row, ...records: unknown[]): Row {
  const made = new Kind();
  // The records go in one after the other, so the row that comes back shows the last of them. Two
  // records are enough to test recycling.
  for (const record of records) {
    made.data = record;
    made.buildSkin();
  }
  return made;
}
/**
 * A hidden name comes out as false and not as its text, which is why some cases below expect false
 * in the first place.
 */
const shown = ({ nameLabel, cntLabel }: { nameLabel: { visible: boolean; text: string }; cntLabel: { text: string } }): unknown => [
  nameLabel.visible && nameLabel.text,
  cntLabel.text,
];
const PACK = 9001;
const GOLDEN = 9002;
// The reward [2, 1, 3] of the pack reads as aux type 2, piece 1, quality 3. Piece 1 is the saddle
// in mountequipment, whose stage 4 gives the expected '4阶'.
beforeEach(() =>
  IntfcProxy.getCnfMgr().registerTables({
    item: {
      1001: { name: '培元丹', type: 1, quality: 2 },
      [PACK]: { name: '坐骑装备匣', type: 4, reward: [[2, 1, 3]] },
      [GOLDEN]: { name: '金命格', type: 19, quality: 5 },
      9003: { name: '红卡', type: 1, quality: 6, act_type: 11, act_id: 100001 },
    },
    mingge_golden: { [GOLDEN]: { name: '金破军', icon: 308, quality: 5 } },
    mountequipment: { 1: { name: '踏云鞍', type_name: '鞍', stage: 4, icon: 1 } },
  }),
);

// A count of 1 is expected as an empty text, one above 1 as its number. A pack is expected to show
// the name or stage of its piece in place of its own name.
test.each([
  [Cells.CommonRewardItem1_IR, [1001, 5], [false, '5']],
  [Cells.CommonRewardItem2_IR, [1001, 1], ['培元丹', '']],
  [Cells.RewardAuxItem_IR, [PACK, 1], ['踏云鞍', '']],
  [Cells.RewardAuxItem2_IR_Particle, { data: [PACK, 1] }, ['4阶', '']],
  [Cells.RewardMinggeItem_IR, [GOLDEN, 2], [false, '2']],
  [Cells.CommomBagItem_IR, { itemId: GOLDEN, itemCount: 2 }, ['金破军', '2']],
  [Cells.CommomBagItem_IR, { itemId: 1001, itemCount: 2, hideName: true }, [false, '2']],
])('%o shows %o', (Kind, record, expected) => {
  expect(shown(row<Erased>(Kind, record))).toEqual(expected);
});

test('a reward that was drawn is marked', () => {
  expect(row(Cells.CommonRewardItem1_IR, [1001, 1, 1]).gotImg?.visible).toBe(true);
  // The second record lacks the third number, so the mark left by the first has to go.
  expect(row(Cells.CommonRewardItem1_IR, [1001, 1, 1], [1001, 1]).gotImg?.visible).toBe(false);
});

test('a recycled cell keeps nothing of the record before', () => {
  PSCnfMgr.ins().regPSCnfGrp('UI_114', JSON.stringify({ Units: [], cycle: true }));
  const sparkling = row(Cells.CommonRewardItem1_IR_PARTICLE, { data: [1001, 1], reward_effect: 114 });
  const sparks = particlesIn(sparkling, 'REWARD_EFFECT_KEY');
  sparkling.data = { data: [1001, 2], reward_effect: 114 };
  // Without the check that sparks exists, two missing effects would also compare as equal and the
  // test would pass with nothing playing.
  expect(sparks && sparks === particlesIn(sparkling, 'REWARD_EFFECT_KEY')).toBe(true); // they play on
  sparkling.data = { data: [1001, 1] };
  expect(particlesIn(sparkling, 'REWARD_EFFECT_KEY')).toBeUndefined();

  const prize = Object.assign(new ItemCell(), { stageLabel: new Label() });
  prize.buildSkin();
  setRewardAuxItem(prize, [PACK, 1]);
  expect([prize.stageLabel.visible, prize.stageLabel.text]).toEqual([true, '4阶']);
  // The same cell goes from a pack to a plain item, so the stage must vanish and the count, hidden
  // for the pack, must come back.
  setRewardAuxItem(prize, [1001, 2]);
  expect([prize.stageLabel.visible, prize.cntLabel.visible]).toEqual([false, true]);

  const cell = row(Cells.CommomBagItem_IR, { itemId: GOLDEN, itemCount: 1 });
  // The golden item of quality 5 has the effect child in place of the background. Item 1001 of
  // quality 2 must undo both.
  expect([cell.bgImg.visible, cell.children.some(({ name }) => name === 'UI_115')]).toEqual([false, true]);
  cell.data = { itemId: 1001, itemCount: 1 };
  expect([cell.bgImg.visible, cell.children.some(({ name }) => name === 'UI_115')]).toEqual([true, false]);
});

test.each([
  [{ type: 5, data: { itemId: 1001, count: 2 } }, ['培元丹', '2'], Panel.Panel_ItemTipUI],
  [{ type: 5, data: { itemId: 1001, count: 1 } }, ['培元丹', ''], Panel.Panel_ItemTipUI],
  [{ type: 7, data: { itemId: 1, equipSrc: 2, quality: 3 } }, ['鞍', ''], Panel.Panel_AuxEquipTipUI],
])('a typed reward %o has its name, count and tip', (reward, expected, tip) => {
  // The spy still calls through to the real method. The first argument of its last call is the
  // panel id that the tap asked for.
  const open = vi.spyOn(UILayerMgr.ins(), 'loadUILayer');
  const cell = row(CommonRewardItem3_IR, reward);
  cell.iconImg.emit(Ev_Tap);
  expect([shown(cell), open.mock.lastCall?.[0]]).toEqual([expected, tip]);
});

test('places after the third share one colour', () => {
  const place = (index: number): object => ({ reward: [[1001, 1]], rewardDesc: `第${index}名`, index });
  const rank = row(CommonRewardRankItem_IR, place(1));
  expect(rank.rewardDesLabel.textColor).toBe(RANK_COL1);
  rank.data = place(4) as never;
  expect(rank.rewardDesLabel.textColor).toBe(RANK_COL_OTHER);
});

test('a row of cells shows as many as there are rewards', () => {
  const cells = [1, 2, 3].map(() => new ItemCell());
  for (const cell of cells) cell.buildSkin();
  // One reward for three cells: the first is filled and the two left over are hidden.
  RewardItemUtil.initRewardItem([[1001, 3]], cells);
  expect(cells.map(({ visible }) => visible)).toEqual([true, false, false]);
  // Progress beyond the goal is capped, so 7 of 5 reads 5/5.
  expect(RewardItemUtil.getProgressText(7, 5)).toBe('<font color="#0b9f00">(5/5)</font>');
});

test('red cards of a draw are celebrated together, others are not', () => {
  enterTestScene();
  RewardItemUtil.onRewardList2RedCardNotify([{ itemId: 1001 }]);
  expect(UILayerMgr.ins().hasUILayer(Panel.Panel_UnlockNewFormUI)).toBe(false);
  // Item 1001 has quality 2 and opens nothing alone. With 9003, of quality 6, in the same list the
  // panel appears.
  RewardItemUtil.onRewardList2RedCardNotify([{ itemId: 1001 }, { itemId: 9003 }]);
  const panel = UILayerMgr.ins().getUILayer(Panel.Panel_UnlockNewFormUI) as UnlockNewFormUI;
  expect(panel.descLabel.text).toBe('获得红卡');
});

test('a short row of rewards stands in the middle of a full one, however often it is filled', () => {
  const scroller = withProps(new Scroller(), { x: 50, width: 484, height: 84 });
  enterTestScene().addChild(scroller);
  // A full row is 5 cells of 84 with 4 gaps of 16, which is 484. Two cells take 184, leaving 300,
  // so x moves by 150 from 50 to 200; one cell moves it by 200 to 250. Five or more stay at 50.
  // The counts run on one scroller, so a shift added to the last x, not to the first, would show
  // up here.
  const places = [2, 5, 9, 1].map((count) => {
    const rewards = Array.from({ length: count }, () => [1001, 1]);
    rewardStrip(scroller, rewards, { irsn: 'reward_item19', gap: 16, centre: [5, 84, 16] });
    return [scroller.x, rowsOf(scroller, Cells.CommonRewardItem1_IR).length];
  });
  expect(places).toEqual([
    [200, 2],
    [50, 5],
    [50, 9],
    [250, 1],
  ]);
});
