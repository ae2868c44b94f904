/*
 * Holds what a renderer of a unit needs: a group node to draw into, one retained texture and an
 * optional filter. Setters only mark a change as dirty; `updateTexture` and `updateFilter` do the
 * work when a drawing calls them, so several changes between two drawings cost one reload.
 * `PSUnit` calls `reset` before `render`, which a subclass overrides to fill the node.
 */
import { GroupNode } from '../../platform/display/renderNodes';
import { ColorEnhanceFilter, type DisplayFilter } from '../../platform/filters';
import { keepStatics } from '../../platform/single';
import { PSCnfMgr } from './PSCnfMgr';
import type { PSTexture } from './PSTexture';
import { PSTextureMgr } from './PSTextureMgr';
import type { PSUnit } from './PSUnit';

export enum MAT_TYPE {
  NORMAL = 0,
  /** Glows, see the filter. */
  COLOR_ENHANCE = 1,
}

/** Draws the particles of one unit. */
export class PSRenderer {
  static USE_HASH = true;
  static VSTR = '_v_';
  protected readonly node = new GroupNode();
  protected texture: PSTexture | null = null;
  protected filter: DisplayFilter | null = null;
  protected matType = MAT_TYPE.NORMAL;
  #enhanceAlpha = 0;
  #textureName = '';
  #textureDirty = true;
  #filterDirty = true;

  constructor(protected readonly unit: PSUnit) {}

  static getTexturePath(textureName: string): string {
    // Without a hash the plain name is used: `fire` gives `resource/particle/fire.png`, with the
    // hash `ab12` it gives `resource/particle/fire_v_ab12.png`.
    const hash = PSRenderer.USE_HASH && PSCnfMgr.ins().getTexHash(textureName);
    return `resource/particle/${textureName}${hash ? PSRenderer.VSTR + hash : ''}.png`;
  }

  setTextureName(name: string): void {
    if (name === this.#textureName) return;
    this.#textureName = name;
    this.#textureDirty = true;
  }
  setMatType(type: MAT_TYPE): void {
    this.matType = type;
    this.#filterDirty = true;
  }
  setEnhanceAlpha(alpha: number): void {
    this.#enhanceAlpha = alpha;
    this.#filterDirty = true;
  }

  updateTexture(): void {
    if (!this.#textureDirty) return;
    this.clearTexture();
    // Must follow `clearTexture`, which sets the flag again; in the other order each drawing would
    // release and retain the texture anew.
    this.#textureDirty = false;
    if (!this.#textureName) return;
    this.texture = PSTextureMgr.ins().getPSTexture(PSRenderer.getTexturePath(this.#textureName));
    this.texture.retain();
  }
  /** The next drawing takes it again. */
  clearTexture(): void {
    // Gives back the one hold that `updateTexture` took; a second call finds null and leaves the
    // count alone.
    this.texture?.release();
    this.texture = null;
    this.#textureDirty = true;
  }
  updateFilter(): void {
    if (!this.#filterDirty) return;
    this.#filterDirty = false;
    this.filter = this.matType === MAT_TYPE.COLOR_ENHANCE ? new ColorEnhanceFilter(this.#enhanceAlpha) : null;
  }

  /** The nodes stay for the next drawing. */
  reset(): void {
    this.node.clearCommands();
  }
  render(): void {}
  getRenderNode(): GroupNode {
    return this.node;
  }
}
keepStatics(PSRenderer);
