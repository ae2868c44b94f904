import { PanelBase } from '../boot/PanelBase';
import { LocalMsg_DotTypesChanged } from '../ids/localMessages';
import type { SceneNode } from '../platform/SceneNode';
import { Image } from '../platform/ui/Image';
import { DotMgr } from './dot/DotMgr';
import { UILayerMgr } from './UILayerMgr';

interface Badge {
  dotType: number;
  control: SceneNode;
  img: Image;
  dx: number;
  dy: number;
}

/** The base of every panel of the main module: windows, tab pages, HUD panels. */
export abstract class PanelUILayer<Data = void> extends PanelBase<Data> {
  /** Kept by the UI cache across scenes. */
  uicache = false;
  readonly _subLayers = new Map<number, PanelUILayer<any>>();
  #badges: Badge[] = [];
  #dotsPaused = false;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.addLocalMsgListener(LocalMsg_DotTypesChanged, ({ dot_types }) => {
      if (!this.#dotsPaused) for (const type of dot_types) this.onDotChange(type);
    });
    this.regDots();
    this.refreshDots();
  }
  protected regDots(): void {}
  /** A badge answer has changed; who shows badges in list rows redraws those too. */
  protected onDotChange(dotType: number): void {
    this.refreshDot(dotType);
  }

  close(): void {
    UILayerMgr.ins().releaseUILayer(this);
  }

  override update(dt: number): void {
    for (const sub of this._subLayers.values()) if (sub.skinComplete) sub.update(dt);
  }
  override update_1s(dt: number): void {
    for (const sub of this._subLayers.values()) if (sub.skinComplete) sub.update_1s(dt);
  }
  override update_1min(dt: number): void {
    for (const sub of this._subLayers.values()) if (sub.skinComplete) sub.update_1min(dt);
  }

  /** The panel became the visible tab of its hub, or stopped being it. */
  onSubTabIn(): void {}
  onSubTabOut(): void {}
  regSubLayer(tabType: number, panel: PanelUILayer<any>): void {
    this._subLayers.set(tabType, panel);
    this.addChild(panel);
  }
  hasSubLayer(tabType: number): boolean {
    return this._subLayers.has(tabType);
  }
  unregSubLayer(tabType: number): void {
    this._subLayers.get(tabType)?.removeSelf();
    this._subLayers.delete(tabType);
  }

  /** A badge on the control, shown while the dot type is active. */
  protected regDot(dotType: number, control: SceneNode | undefined, dx = 0, dy = 0): void {
    if (control) this.#addBadge(dotType, control, dx, dy);
  }
  refreshDots(): void {
    if (!this.#dotsPaused) for (const badge of this.#badges) this.#refresh(badge);
  }
  refreshDot(dotType: number): void {
    for (const badge of this.#badges) if (badge.dotType === dotType) this.#refresh(badge);
  }
  repositionDots(): void {
    for (const badge of this.#badges) place(badge);
  }
  isDotActive(dotType: number, _flag = false): boolean {
    return DotMgr.ins().isDotActive(dotType);
  }
  closeDotForever(dotType: number): void {
    DotMgr.ins().closeDotForever(dotType);
  }
  pauseRefreshDots(): void {
    this.#dotsPaused = true;
  }
  resumeRefreshDots(): void {
    this.#dotsPaused = false;
    this.refreshDots();
  }
  isPauseRefreshDots(): boolean {
    return this.#dotsPaused;
  }
  /** A badge without a rule: the panel switches it itself. */
  protected addDotImg(control: SceneNode | undefined, dx = 0, dy = 0): void {
    if (control) this.#addBadge(0, control, dx, dy);
  }
  protected showDotImg(control: SceneNode | undefined): void {
    this.#switch(control, true);
  }
  protected hideDotImg(control: SceneNode | undefined): void {
    this.#switch(control, false);
  }

  override clearBaseData(): void {
    super.clearBaseData();
    for (const badge of this.#badges.splice(0)) badge.img.removeSelf();
    for (const sub of this._subLayers.values()) sub.clearBaseData();
    for (const tabType of [...this._subLayers.keys()]) this.unregSubLayer(tabType);
  }
  protected override get keepsWhenLeaving(): boolean {
    return this.uicache || (this.parent instanceof PanelUILayer && this.parent.keepsWhenLeaving);
  }

  #addBadge(dotType: number, control: SceneNode, dx: number, dy: number): void {
    const img = new Image();
    img.source = 'dotImg';
    img.visible = img.touchEnabled = false;
    const badge = { dotType, control, img, dx, dy };
    this.#badges.push(badge);
    place(badge);
  }
  #refresh({ dotType, img }: Badge): void {
    if (dotType) img.visible = this.isDotActive(dotType);
  }
  #switch(control: SceneNode | undefined, on: boolean): void {
    for (const badge of this.#badges) if (badge.control === control && !badge.dotType) badge.img.visible = on;
  }
}

/** The upper right corner of its control. */
function place({ control, img, dx, dy }: Badge): void {
  const parent = control.parent ?? control;
  if (img.parent !== parent) parent.addChild(img);
  img.x = control.x + control.width * control.scaleX - control.anchorOffsetX - 20 + dx;
  img.y = control.y - control.anchorOffsetY - 4 + dy;
}
