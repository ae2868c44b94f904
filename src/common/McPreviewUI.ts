/*
 * Plays a movie clip, named by typed text, in one action of a fixed list. The button and a pick
 * from the list both end in the same preview step, which works from the text field and the last
 * picked action.
 */
import { PanelUILayer } from '../app/PanelUILayer';
import { SN } from '../boot/SN';
import { Sound_BtnTap } from '../ids/sounds';
import { ArrayCollection, type Button, type Group, ItemRenderer, type Scroller, type TextInput } from '../platform/ui/controls';
import * as V from './model/values';
import * as UIUtil from './UIUtil';

const ANIMATIONS = [
  'standfront',
  'standback',
  'runfront',
  'runback',
  'attackfront',
  'attackback',
  'attackfront2',
  'attackback2',
  'beatkedfront',
  'beatkedback',
  'diefront',
  'dieback',
];

/** Shows developers any movie clip in any of its actions. */
export class McPreviewUI extends PanelUILayer {
  readonly pskinName = 'mcPreviewUISkin';
  declare closeBtn: Button;
  declare previewBtn: Button;
  declare nameEdit: TextInput;
  declare animationScroller: Scroller;
  declare posGrp: Group;
  /**
   * Starts as 'standfront', so the button has an action to play before anything is picked.
   */
  private curAnimation = ANIMATIONS[0];

  protected override initCommon(): void {
    this.bindTap(this.closeBtn, () => this.close());
    this.bindTap(this.previewBtn, () => this.preview());
    const picked = (animation: string): void => {
      this.curAnimation = animation;
      SN.playEffect(Sound_BtnTap);
      this.preview();
    };
    this.bindList(this.animationScroller, { dp: new ArrayCollection(ANIMATIONS), ir: ItemRenderer, irsn: 'mcpreview_animlist01', picked });
  }
  /**
   * The name is read afresh on each call, so picking an action also brings up a clip whose name
   * was typed since the last preview.
   */
  private preview(): void {
    const clip = UIUtil.addMcToGrp(this.posGrp, this.nameEdit.text, 0, 0, 'preview', -1, true, V.DEF_FRAME_RATE);
    clip.playAnimation(this.curAnimation, -1);
  }
}
