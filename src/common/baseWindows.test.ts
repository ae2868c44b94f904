/*
 * Checks two base panels through minimal subclasses that fill in the abstract parts. Each test
 * opens its panel by way of the layer manager in a newly entered test scene, taps real buttons and
 * compares what the panel shows or has recorded.
 */
import { expect, test } from 'vitest';
import { enterTestScene } from '../../testing/client';
import { UILayerMgr } from '../app/UILayerMgr';
import { Panel_ItemQuickBuy } from '../ids/panels';
import { Ev_Tap } from '../platform/events';
import type { Erased } from '../platform/untyped';
import { AttrPillBaseUI } from './AttrPillBaseUI';
import { BagMgr } from './item/BagMgr';
import { PreviewBaseUI } from './lists/PreviewBaseUI';

const PANEL = 99999;
const PILL = 1001;

class Pills extends AttrPillBaseUI {
  readonly sent: number[] = [];
  protected initPillItemId(): void {
    this.pillItemId = PILL;
  }
  protected initTitle(): void {
    this.titleLabel.text = '属性丹';
  }
  protected getItemUsed(): number {
    return 7;
  }
  protected refreshAttrsLabel(): void {
    this.hpLabel.text = '+700';
  }
  /**
   * Records the chosen count instead of sending a request, so the test can read what would have
   * been asked for.
   */
  protected reqUsePillMsg(): void {
    this.sent.push(this.count);
  }
}
class Preview extends PreviewBaseUI {
  protected override tipsTxt = '击败首领有机会获得';
  /**
   * Undefined when there is no list, so a missing list can't pass for an empty one.
   */
  count = (): number | undefined => this.previewList?.dp?.length;
}

function open<Panel extends Pills | Preview>(cls: new (data: Erased) => Panel, data?: object): Panel {
  enterTestScene();
  UILayerMgr.ins().loadUILayer(PANEL, data, cls);
  return UILayerMgr.ins().getUILayer(PANEL) as unknown as Panel;
}

test('as many pills are taken as chosen, and more are bought when there are none', () => {
  // Replaced before the panel opens, so that it counts two pills from the start.
  BagMgr.ins().getItemCountByItemId = () => 2;
  const panel = open(Pills);
  for (const button of [panel.addBtn, panel.addBtn, panel.useBtn]) button.emit(Ev_Tap);
  // Two taps on add with two pills owned end at 2, the limit, hence one request for 2 and the
  // label '2/2'.
  expect([panel.sent, panel.usedLabel.text, panel.cntLabel.text]).toEqual([[2], '7', '2/2']);
  BagMgr.ins().getItemCountByItemId = () => 0;
  panel.useBtn.emit(Ev_Tap);
  // With none left the same button sends nothing: the record still holds the single 2, and the
  // purchase panel is open instead.
  expect([panel.sent, UILayerMgr.ins().hasUILayer(Panel_ItemQuickBuy)]).toEqual([[2], true]);
});

test('a preview lists what it was opened with', () => {
  const rewards = [
    [PILL, 1],
    [1002, 2],
  ];
  const panel = open(Preview, rewards);
  expect(panel.count()).toBe(2);
  expect(panel.rewardDes?.text).toBe('击败首领有机会获得');
  panel.closeBtn?.emit(Ev_Tap);
  expect(panel.closed).toBe(true);
});
