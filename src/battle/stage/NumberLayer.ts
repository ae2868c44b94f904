/*
 * Shows signed changes of life as short-lived pictures and digits that rise and fade. The state,
 * the sign and the passive type choose a look, and a pooled number is dressed in it, placed and
 * tweened. When its tween ends the number is hidden and goes back to the pool, so each use must
 * overwrite what the last one left behind.
 */
import { SceneNode } from '../../platform/SceneNode';
import { Tween } from '../../platform/Tween';
import { BitmapLabel, Image } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import { HitState } from '../hitStates';
import { DEF_XIAN_X, DEF_XIXUE_X } from './values';

/** How a number is drawn: perhaps a picture before it, then digits. */
interface NumberLook {
  img?: readonly [source: string, x: number, y: number, width?: number];
  font?: string;
  spacing?: number;
  /** Where the digits begin; not-a-number puts them in the middle. */
  digits?: readonly [x: number, y: number];
  shiftX?: number;
}
const normalHurtNum: NumberLook = { font: 'font_putong_fnt', spacing: -5, digits: [NaN, 0] };
const gain: NumberLook = { font: 'font_zengyi_fnt', spacing: -5, shiftX: -20 };
const drained: NumberLook = { img: ['09xixue', -54, -2], font: 'xixue_fnt', spacing: -2, digits: [0, 3], shiftX: -20 };
const loss: NumberLook = { ...gain, font: 'font_putong_fnt' };
const nothing: NumberLook = {};
const DODGED_WIDTH = 56;
/** The passive type of life that is drained. */
const PASSIVE_DRAIN = 2;

const looks: Readonly<Partial<Record<HitState, NumberLook>>> = {
  [HitState.Plain]: normalHurtNum,
  [HitState.Hit5]: normalHurtNum,
  [HitState.Hit13]: normalHurtNum,
  [HitState.Hit14]: normalHurtNum,
  [HitState.Delayed]: normalHurtNum,
  [HitState.Crit]: { img: ['09baoji', -59, -5], font: 'font_baoji_fnt', spacing: -5 },
  [HitState.Dodged]: { img: ['09shanbi', -DODGED_WIDTH / 2, 0, DODGED_WIDTH] },
  [HitState.Soul]: { img: ['09hunji', -59, -5], font: 'font_hunji_fnt', spacing: -5 },
  [HitState.Xian]: { img: ['09xian', -29, -3], font: 'xiangong_fnt', spacing: -5, shiftX: DEF_XIAN_X },
  [HitState.Drain]: { img: ['09xixue', -54, -5], font: 'xixue_fnt', spacing: -2, shiftX: DEF_XIXUE_X },
  [HitState.Magic]: { img: ['09mo', -59, -5], font: 'mogong_fnt', spacing: -5, digits: [-12, 0], shiftX: DEF_XIAN_X },
};
function lookOf(state: HitState, value: number, passiveType: number): NumberLook {
  // Zero counts as a loss here and is drawn as a 0.
  if (state === HitState.Change6) return value <= 0 ? loss : gain;
  // With Change16, -30 looks like plain damage and 0 shows nothing; a positive value falls through
  // to the gains below.
  if (state === HitState.Change16 && value <= 0) return value ? normalHurtNum : nothing;
  if (state === HitState.Gain || state === HitState.Gain17 || state === HitState.Change16) return passiveType === PASSIVE_DRAIN ? drained : gain;
  return looks[state] ?? nothing;
}

/** One number on its way up. It is used again and again, and waits unseen on the stage in between. */
class FloatingNumber extends SceneNode {
  private readonly image = this.addChild(new Image());
  private readonly label = this.addChild(new BitmapLabel());

  show(value: number, { img = ['', 0, 0], font = '', spacing = 0, digits = [0, 0] }: NumberLook): void {
    const [source, x, y, width = NaN] = img;
    withProps(this.image, { source, x, y, width });
    // A look without a font, such as that of a dodge, is a picture alone. The label is hidden
    // because it may still hold the digits of an earlier use.
    this.label.visible = !!font;
    if (!font) return;
    if (this.label.font !== font) this.label.font = font;
    this.label.letterSpacing = spacing;
    this.label.text = String(Math.abs(value));
    // The width is read after font, spacing and text are set, since it depends on them. Digits 80
    // wide begin at -40.
    this.label.x = Number.isNaN(digits[0]) ? -this.label.textWidth / 2 : digits[0];
    this.label.y = digits[1];
  }
}

/** Damage and healing over the fighters. */
export class NumberLayer extends SceneNode {
  private readonly idle: FloatingNumber[] = [];

  /** `value` is signed; its sign may choose the look, but is not shown. */
  createNum(x: number, y: number, state: HitState, value: number, passiveType = 0): FloatingNumber {
    const look = lookOf(state, value, passiveType);
    // A number from the pool is still a child of this layer, because putting it away only hides
    // it.
    const number = this.addChild(this.idle.pop() ?? new FloatingNumber());
    number.show(value, look);
    // Undoes the end of the last flight, which left the number hidden, transparent and at full
    // scale. With y = 200 it starts at 150, reaches 140 after 100 ms, rests for 300 ms and fades
    // out at 130.
    withProps(number, { x: x + (look.shiftX ?? 0), y: y - 50, scaleX: 0.9, scaleY: 0.9, alpha: 1, visible: true });
    Tween.get(number)
      .to({ y: y - 60, scaleX: 1, scaleY: 1 }, 100)
      .wait(300)
      .to({ y: y - 70, alpha: 0 }, 100)
      .call(() => this.putAway(number));
    return number;
  }
  private putAway(number: FloatingNumber): void {
    number.visible = false;
    this.idle.push(number);
  }
  clear(): void {
    // Tweens go first, while the children can still be listed. One left running would later put a
    // removed number back into the pool.
    for (const number of this.children) Tween.removeTweens(number);
    this.removeChildren();
    this.idle.length = 0;
  }
}
