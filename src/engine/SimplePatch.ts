import { Resources } from '../platform/res/Resources';
import { keepStatics } from '../platform/single';
import { readArchive } from './archive';
import { IntfcProxy } from './IntfcProxy';

/** Corrections that travel ahead of the tables: data only, nothing in them is ever run. */
export class SimplePatch {
  static USE_ZIP = false;

  /** Patched tables come first, so they hold in place of those of the same names in the configuration groups. */
  static patch(): void {
    const tables = SimplePatch.USE_ZIP ? SimplePatch.#unpack() : Resources.ins().getRes('spatch_json');
    if (tables) IntfcProxy.getCnfMgr().registerCnfGrp('spatch', tables);
  }
  static #unpack(): Record<string, object | string> | undefined {
    if (!Resources.ins().getRes('spatch_zip')) return undefined; // nothing to correct
    return readArchive('spatch_zip', '', (zip) => zip.readJson('spatch.json'));
  }
}
keepStatics(SimplePatch);
