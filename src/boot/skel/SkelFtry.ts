import { Resources } from '../../platform/res/Resources';
import { single } from '../../platform/single';
import { Skeleton } from '../../platform/skel/Skeleton';
import { AssetAdapter } from '../ui/AssetAdapter';
import { SkelCnfMgr } from './SkelCnfMgr';

/** Makes the figures of the create-role screen. */
export class SkelFtry {
  static ins = single(() => new SkelFtry());
  static i = this.ins;
  #inited = false;

  init(): void {
    if (this.#inited) return console.warn('Skel already init');
    this.#inited = true;
    SkelCnfMgr.ins().init();
  }
  /** Nothing while the picture is not loaded; the caller has the asset adapter load it first. */
  create(skeleton: string): Skeleton | undefined {
    const cnf = SkelCnfMgr.ins();
    const data = cnf.getConfig(`${skeleton}_ske`);
    const atlas = cnf.getConfig(`${skeleton}_tex`);
    const texture = Resources.ins().getRes(AssetAdapter.getAssetUrl(cnf.getSkelTexPath(skeleton)));
    return data && atlas && texture ? new Skeleton(data, atlas, texture) : undefined;
  }
}
