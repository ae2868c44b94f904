/*
 * Shows a box with a turning spinner and a status text in the middle of the screen while a log-in
 * is checked. The box is built only where a mini-game SDK is present; elsewhere the node stays
 * empty and `setAuthState` does nothing. It starts hidden until a timer reveals it, the pictures
 * load on their own, and the spinner turns only while the node is on the stage.
 */
import { Clock } from '../../platform/Clock';
import { Bitmap } from '../../platform/display/Bitmap';
import { SceneNode } from '../../platform/SceneNode';
import { Tween } from '../../platform/Tween';
import { Label } from '../../platform/ui/Label';
import { withProps } from '../../platform/withProps';
import { PlatformUtil } from '../PlatformUtil';
import { SN } from '../SN';
import { UILayerParam } from '../UILayerParam';
import { loadPicture } from './loadPicture';

const SIZE = 180;
const SPINNER = 60;
/** A quick log-in never shows the box. */
const SHOWN_AFTER_MS = 1000;
const TURN_MS = 3000;
const states: Record<number, string> = { 1: '请求验证...', 2: '账号验证...', 3: '账号登录...' };

/** Tells the player of a mini-game host that his account is being checked. */
export class StartAuthUI extends SceneNode {
  #text: Label | null = null;
  readonly #spinner = new Bitmap();

  constructor() {
    super();
    this.$sortChildren = true;
    if (PlatformUtil.hasMiniGameSDK()) this.#build();
  }
  static getResourceUrl(path: string): string {
    return PlatformUtil.getResourceRoot() + path;
  }

  setAuthState(state: number): void {
    if (this.#text) this.#text.text = SN.GS(states[state] ?? '');
  }

  #build(): void {
    const { LOGIC_WIDTH, LOGIC_HEIGHT } = UILayerParam;
    const box = this.addChild(new SceneNode());
    box.$sortChildren = true;
    // The anchor at half the size puts the centre of the box, not its corner, on the middle of the
    // screen.
    withProps(box, { zorder: 1, anchorOffsetX: SIZE / 2, anchorOffsetY: SIZE / 2, x: LOGIC_WIDTH / 2, y: LOGIC_HEIGHT / 2 });
    this.#picture(box.addChild(new Bitmap()), 'resource/start/27yanzhengheidi2.png', SIZE);
    this.#picture(box.addChild(this.#spinner), 'resource/start/27yanzhengzhuanquan.png', SPINNER);
    withProps(this.#spinner, { zorder: 1, anchorOffsetX: SPINNER / 2, anchorOffsetY: SPINNER / 2, x: SIZE / 2, y: SIZE / 2 });
    this.#text = box.addChild(new Label());
    withProps(this.#text, { zorder: 1, y: 140, width: SIZE, size: 24, textAlign: 'center', text: SN.GS('验证账号...') });
    this.visible = false;
    Clock.ins().after(SHOWN_AFTER_MS, () => (this.visible = true));
  }
  #picture(bitmap: Bitmap, path: string, size: number): void {
    bitmap.width = bitmap.height = size;
    // `loadPicture` gives null instead of throwing, so a failed load just leaves the bitmap
    // without a texture.
    void loadPicture(StartAuthUI.getResourceUrl(path)).then((texture) => (bitmap.texture = texture));
  }

  protected override enterStage(): void {
    super.enterStage();
    // A turn that was cut off may have left another angle, and the tween needs to begin at 0 to
    // make a full circle.
    this.#spinner.rotation = 0;
    if (this.#text)
      Tween.get(this.#spinner, { loop: true })
        .to({ rotation: 360 }, TURN_MS)
        .call(() => (this.#spinner.rotation = 0));
  }
  protected override leaveStage(): void {
    super.leaveStage();
    // The tween loops without end, so it has to be removed here.
    Tween.removeTweens(this.#spinner);
  }
}
