/*
 * Translates a profession or title id into names, texts and picture paths. Two small maps in the
 * code serve the create-role screen, while the other answers come from tables through `SN.CNFVAL`.
 * Nothing is cached here, so each call asks the tables or the page again.
 */
import { IntfcProxy } from '../engine/IntfcProxy';
import { outside } from '../platform/outside';
import { single } from '../platform/single';
import { SN } from './SN';

/** Profession to the figure of the create-role screen; above 100 are the later forms. */
const skeletons: Record<number, string> = {
  1: 'ren_nan2_stand',
  2: 'ren_nv2_stand',
  3: 'xian_nan_stand',
  4: 'xian_nv_stand',
  101: 'xian_nan_stand',
  102: 'xian_nv_stand',
  103: 'ren_nan2_stand',
  104: 'ren_nv2_stand',
};
/**
 * A profession that is missing here uses its own number: 1 gives `portrait/12.png`, 3 gives
 * `portrait/3.png`.
 */
const portraits: Record<number, number> = { 1: 12, 2: 22 };

/** How a profession looks and what it is called. It is sex + 2 × (race − 1). */
export class RoleCfg {
  static ins = single(() => new RoleCfg());
  init(): void {}

  getRaceModelId(profession: number): number {
    return SN.CNFVAL('playerrace', profession, 'model_id');
  }
  getModelResKey(profession: number): string {
    return `player_${this.getRaceModelId(profession)}`;
  }
  getRoleDesc(profession: number): string {
    return SN.CNFVAL('playerrace', profession, 'desc');
  }
  getRoleSexDesc(profession: number): string {
    return SN.CNFVAL('playerrace', profession, 'sex_desc');
  }
  getSceneTitleResId(titleId: number): number | undefined {
    return SN.CNFVAL('act_limit_titleskin', titleId, 'res_id');
  }
  getSceneTitleResUrl(titleId: number): string {
    const resId = this.getSceneTitleResId(titleId);
    // A title without a row or a `res_id` gives an empty string instead of a path ending in
    // `undefined.png`.
    return resId ? published(`title/${resId}`) : '';
  }
  /** The remote version reply may name another picture. */
  getPortraitUrlByProfession(profession: number): string {
    return outside.page[`PORTRAIT_URL${profession}`] ?? `resource/ui/portrait/${portraits[profession] ?? profession}.png`;
  }
  /**
   * An unknown profession gives an empty name, not undefined.
   */
  getSkelByProfession(profession: number): string {
    return skeletons[profession] ?? '';
  }
  getMainUIHeadUrlByProfession(profession: number): string {
    return published(`mainuihead/${profession}`);
  }
  getHeadUrlByProfession(profession: number): string {
    return published(`head/${profession}`);
  }
}

/**
 * Being a `const` below the class, it exists only once the module has run to its end; the methods
 * may use it because they are called later.
 */
const published = (name: string): string => IntfcProxy.getRESHash().getResPath(`resource/image/${name}.png`);
