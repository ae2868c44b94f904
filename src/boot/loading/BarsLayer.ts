/*
 * Keeps two percentages and a hint text for the loading screens and shows them in the parts of
 * loadingUISkin. Values may be set before those parts exist, since the refresh methods and setTip2
 * check for their part and onUIComplete shows what has been kept. Subclasses move the percentages
 * in update; showPicture and showLogo prefer a texture that is there to a path.
 */
import { Component } from '../../platform/ui/Component';
import type { Group, Image, Label, ProgressBar } from '../../platform/ui/controls';
import { isIosShenhe } from '../platform/hostFlags';
import { getLoadingBgImg, getLoadingBgTex, getLogoImg, getLogoTex } from '../platform/resourcePaths';
import { adaptLoginScreen, shiftContent } from '../ui/adaptScreen';

/** Two progress bars over the loading picture: the whole way, and the present step. In percent. */
export abstract class BarsLayer extends Component {
  static readonly PROGRESS_MAX = 100;
  /**
   * Only declared: a real field could be set to undefined after super() and wipe out a part that
   * is already assigned.
   */
  declare uiGrp: Group;
  declare bgGrp: Group;
  declare loading1Bar: ProgressBar;
  declare loading2Bar: ProgressBar;
  declare tip2Label: Label;
  declare loginBgImg: Image;
  declare logoImg?: Image;
  protected cur_percent1 = 0;
  protected cur_percent2 = 0;
  #tip = '';

  constructor() {
    super();
    this.skinName = 'loadingUISkin';
  }
  abstract update(dt: number): void;

  protected override onUIComplete(): void {
    adaptLoginScreen(this.uiGrp, this.bgGrp);
    this.loading1Bar.maximum = this.loading2Bar.maximum = BarsLayer.PROGRESS_MAX;
    this.refreshCurProgress1();
    this.refreshCurProgress2();
    this.tip2Label.text = this.#tip;
    showPicture(this.loginBgImg, getLoadingBgTex(), getLoadingBgImg());
    showLogo(this.logoImg);
  }

  get isFull(): boolean {
    // The slower bar decides: 100 and 99 are not full yet.
    return Math.min(this.cur_percent1, this.cur_percent2) >= BarsLayer.PROGRESS_MAX;
  }
  getCurProgress1(): number {
    return this.cur_percent1;
  }
  setCurProgress1(percent: number): void {
    // Changes the value alone; the bar shows it at the next refreshCurProgress1.
    this.cur_percent1 = percent;
  }
  getCurProgress2(): number {
    return this.cur_percent2;
  }
  setCurProgress2(percent: number): void {
    this.cur_percent2 = percent;
  }
  setProgress1(_from: unknown, _to: unknown, loaded: number, total: number): void {
    // 3 of 4 loaded gives 75, drawn at once.
    this.cur_percent1 = (loaded / total) * BarsLayer.PROGRESS_MAX;
    this.refreshCurProgress1();
  }
  refreshCurProgress1(): void {
    if (this.loading1Bar) this.loading1Bar.value = this.cur_percent1;
  }
  refreshCurProgress2(): void {
    if (this.loading2Bar) this.loading2Bar.value = this.cur_percent2;
  }
  /** What is being done. */
  setTip2(text: string): void {
    this.#tip = text;
    if (this.tip2Label) this.tip2Label.text = text;
  }
}

/** The splash has loaded its picture already. */
export function showPicture(image: Image, texture: Image['texture'], path: string): void {
  if (texture) image.texture = texture;
  else image.source = path;
}
/** Where the splash shows it. */
export function showLogo(image: Image | undefined): void {
  if (!image || isIosShenhe()) return;
  showPicture(image, getLogoTex(), getLogoImg());
  shiftContent(image, 0);
}
