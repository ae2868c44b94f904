import { Tween } from '../../platform/Tween';
import { type BitmapLabel, Component, type Group } from '../../platform/ui/controls';
import { addParticleToGrp } from '../uiEffect';
import { followLabel, shownWidth } from '../uiLayout';
import { numAddEffect, stageTween } from '../uiMotion';

const PARTICLE = 'UI_109';
/** The width of a digit, as a guess while the font is not loaded. */
const DIGIT_WIDTH = 16;
/** The gain overlaps the end of the number a little. */
const GAP = -5;
const COUNT_MS = 300;

/** The new capacity counts up; then the gain appears behind it. */
export class FcTip extends Component {
  declare curLabel: BitmapLabel;
  declare addLabel: BitmapLabel;
  declare numGrp: Group;
  private gained: readonly [fc: number, add: number] = [0, 0];

  constructor() {
    super();
    this.skinName = 'resource/custom_skins/tip/fcTipSkin.exml';
    this.touchChildren = false;
  }

  /** The first gain may come before the skin. */
  show(fc: number, add: number): void {
    this.gained = [fc, add];
    if (this.skinComplete) this.count();
  }
  protected override onUIComplete(): void {
    this.count();
  }
  private count(): void {
    const {
      curLabel,
      addLabel,
      gained: [fc, add],
    } = this;
    if (!add) return;
    addLabel.visible = false;
    curLabel.text = String(fc);
    this.placeGain();
    numAddEffect(curLabel, fc, add, COUNT_MS);
    addLabel.text = `+${add}`;
    Tween.removeTweens(addLabel);
    stageTween(addLabel) // a tween like the count, so that the count has ended also after a long frame
      .wait(COUNT_MS)
      .call(() => this.showGain());
  }
  private placeGain(): void {
    const { curLabel, addLabel } = this;
    if (shownWidth(curLabel)) followLabel(curLabel, addLabel, GAP);
    else addLabel.x = curLabel.x + DIGIT_WIDTH * curLabel.text.length + GAP;
  }
  private showGain(): void {
    const { addLabel, numGrp } = this;
    this.placeGain(); // the font may have come meanwhile
    addLabel.visible = true;
    const particles = addParticleToGrp(numGrp, PARTICLE, 0, 0, PARTICLE);
    particles.x = addLabel.x + shownWidth(addLabel) / 2;
    particles.y = addLabel.y + addLabel.height / 2;
  }
}
