import { SN } from '../boot/SN';
import { UILayerParam } from '../boot/UILayerParam';
import { MathUtil } from '../engine/MathUtil';
import type { Point } from '../platform/SceneNode';
import { single } from '../platform/single';
import { Tween } from '../platform/Tween';
import { Bezier2Container } from './Bezier2Container';
import { Overlay } from './tip/Overlay';
import { DEF_ANIM } from './uiValues';

interface Money {
  clip: string;
  counter: Point;
}
const Money_Coin = 0;
const Money_Gold = 2;
/** From the corner of a counter to the middle of its icon. */
const ICON = { x: 22, y: 19 };
const FRAME_RATE = 24;
/** Each coin appears so much later than the one before, rests and flies. Milliseconds. */
const NEXT_COIN = 100;
const REST = 1000;
const FLIGHT = 600;

/** Coins that burst out of a point and fly to their counter at the top of the screen. */
export class CoinEffMgr extends Overlay {
  static ins = single(() => new CoinEffMgr());
  static readonly DEF_X = 320;
  static readonly DEF_Y = 400;
  static readonly DEF_RANGE_W = 300;
  static readonly DEF_RANGE_H = 100;

  /** Kind 0 coins, 2 gold, any other bound gold. */
  play(
    kind: number,
    count: number,
    x = CoinEffMgr.DEF_X,
    y = CoinEffMgr.DEF_Y,
    rangeW = CoinEffMgr.DEF_RANGE_W,
    rangeH = CoinEffMgr.DEF_RANGE_H,
  ): void {
    const { clip, counter } = moneyOf(kind);
    for (let coin = 0; coin < count; coin++) {
      const from = { x: x + MathUtil.randInRange(-rangeW / 2, rangeW / 2), y: y + MathUtil.randInRange(-rangeH / 2, rangeH / 2) };
      const outward = { x: 2 * from.x - x, y: 2 * from.y - y };
      this.fly(clip, coin * NEXT_COIN, from, outward, { x: counter.x + ICON.x, y: counter.y + ICON.y });
    }
  }
  /** The coins move by themselves. */
  override update(_dt: number): void {}

  private fly(clip: string, delay: number, from: Point, outward: Point, to: Point): void {
    const coin = this.container.addChild(new Bezier2Container(from.x, from.y, outward.x, outward.y, to.x, to.y));
    coin.visible = false;
    const appear = (): void => {
      const mc = coin.addChild(SN.MCC(clip));
      mc.playAnimation(DEF_ANIM, 1);
      mc.frameRate = FRAME_RATE;
      coin.visible = true;
    };
    // `y` is set after `factor` in every step, so the coin swings only sideways
    Tween.get(coin)
      .wait(delay)
      .call(appear)
      .wait(REST)
      .to({ factor: 1, y: to.y }, FLIGHT)
      .call(() => coin.removeSelf());
  }
}

function moneyOf(kind: number): Money {
  const wider = UILayerParam.LOGIC_WIDTH - UILayerParam.DEF_LOGIC_WIDTH;
  if (kind === Money_Coin) return { clip: 'UI_2001', counter: { x: 9, y: 3 } };
  if (kind === Money_Gold) return { clip: 'UI_2003', counter: { x: 218 + wider / 3, y: 3 } };
  return { clip: 'UI_2002', counter: { x: 425 + (wider * 2) / 3, y: 3 } };
}
