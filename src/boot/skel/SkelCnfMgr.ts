import { Resources } from '../../platform/res/Resources';
import { keepStatics, single } from '../../platform/single';
import type { Untyped } from '../../platform/untyped';
import { Zip } from '../../platform/zip';
import { PlatformUtil } from '../PlatformUtil';

const PACKAGE = 'skel_zip';

/** The data of the create-role figures. They come in one package, which is read in steps or at once and then freed. */
export class SkelCnfMgr {
  static ins = single(() => new SkelCnfMgr());
  static i = this.ins;
  /** Pictures are published with their content hash. */
  static USE_HASH = true;
  private readonly _skelMap = new Map<string, Untyped>();
  private _texHashs: Record<string, string> = {};
  private _manifest: string[] = [];
  private _init_start = false;
  private _init_complete = false;
  private _init_step = 0;
  #package: Zip | null = null;

  isInitStart(): boolean {
    return this._init_start;
  }
  isInitComplate(): boolean {
    return this._init_complete;
  }
  getManifest(): string[] {
    return this._manifest;
  }
  getConfig(entry: string): Untyped {
    return this._skelMap.get(entry);
  }
  getTexHash(texture: string): string | undefined {
    return this._texHashs[texture];
  }
  /** Without the resource root. */
  getSkelTexPath(skeleton: string): string {
    const texture = `${skeleton}_tex`;
    const hash = SkelCnfMgr.USE_HASH && this.getTexHash(texture);
    return `resource/skel/${texture}${hash ? `_v_${hash}` : ''}.png`;
  }

  init(): void {
    if (this._init_start) return;
    this.miniinit();
    this.stepinit(Infinity);
  }
  /** Opens the package; `stepinit` reads it. */
  miniinit(): void {
    if (this._init_start) return;
    this._init_start = true;
    if (!PlatformUtil.isUseSkel()) return;
    try {
      this.#package = new Zip(Resources.ins().getRes(PACKAGE));
      this._manifest = this.#package.readJson('manifest.json');
      this._texHashs = this.#package.readJson('texture.json');
    } catch (error) {
      console.error('SkelCnfMgr.miniinit', error); // the figures stay away, nothing else
    }
  }
  stepinit(count: number): void {
    if (!this._init_start || this._init_complete) return;
    for (const entry of this._manifest.slice(this._init_step, this._init_step + count)) this.#read(entry);
    if (this._init_step < this._manifest.length) return;
    this._init_complete = true;
    if (this.#package) Resources.ins().destroyRes(PACKAGE);
    this.#package = null;
  }
  #read(entry: string): void {
    this._init_step++;
    try {
      this._skelMap.set(entry, this.#package?.readJson(`${entry}.json`));
    } catch (error) {
      console.error('SkelCnfMgr.stepinit', entry, error);
    }
  }
}
keepStatics(SkelCnfMgr);
