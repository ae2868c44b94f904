/*
 * Renders three reward bands through a small subclass of `RankRewardItem` and compares their
 * texts. The subclass supplies only the rewards and the range of places; the rest comes from the
 * base class and the row's data.
 */
import { expect, test } from 'vitest';
import { enterTestScene } from '../../../testing/client';
import { rowsOf } from '../../../testing/rows';
import { wearSampleSkins } from '../../../testing/skins';
import { bindList } from '../../platform/ui/bindList';
import { ArrayCollection, List } from '../../platform/ui/controls';
import { RankRewardItem } from './RankRewardItem';

/**
 * Equal ends mean a single place, different ends a band.
 */
const bands: Record<number, [from: number, to: number]> = { 1: [2, 2], 2: [3, 3], 3: [4, 10] };
class Row extends RankRewardItem {
  /**
   * One reward, so the second cell has to stay hidden.
   */
  protected getReward = (): [number, number][] => [[3, 100]];
  protected getRanking = (id: number): [number, number] => bands[id]!;
}

test('a band tells who holds the second or third place and what that asks for, or its first and last place', () => {
  wearSampleSkins();
  const list = enterTestScene().addChild(new List<Row['data']>());
  const metadatas = [{ rank: 2, name: '乙', param1: 70 }];
  bindList(list, { dp: new ArrayCollection<Row['data']>([1, 2, 3].map((id) => ({ id, metadatas }))), ir: Row, irsn: 'rankBandSkin' });
  const rows = rowsOf(list, Row).map(({ rankNumLabel, fourthLabel, nameLabel, fcLabel, tipLabel, rewardCompList }) => [
    rankNumLabel.text,
    fourthLabel.visible && fourthLabel.text,
    nameLabel.text,
    fcLabel.text,
    tipLabel.text,
    rewardCompList[0].visible && !rewardCompList[1].visible,
  ]);
  // Only place 2 has a holder, whose `param1` of 70 becomes the power text. Place 3 leaves both
  // blank but still states its own demand, 4000 instead of 4500.
  expect(rows).toEqual([
    ['第 2 名', false, '乙', '战力：70', '获得第2名，且命格战力达到4500', true],
    ['第 3 名', false, '', '', '获得第3名，且命格战力达到4000', true],
    ['', '第4~10名', '', '', '获得第4~10名', true],
  ]);
});
