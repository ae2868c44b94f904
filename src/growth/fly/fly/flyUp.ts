import { RoleMgr } from '../../../role/RoleMgr';
import { FlyCfg } from './FlyCfg';
import { FlyMgr } from './FlyMgr';

export const isFlyLvAtTop = (): boolean => FlyMgr.ins().getLv() >= FlyCfg.ins().getFlyMaxLv();

/** What keeps the player from ascending: the key of a text, '' for nothing. */
export function flyUpObstacle(): string {
  const cfg = FlyCfg.ins();
  const lv = FlyMgr.ins().getLv();
  if (isFlyLvAtTop()) return 'flyup_max_lv';
  if (cfg.getRoleLv(lv) > RoleMgr.ins().getLv()) return 'flyup_roleLv_not_enough';
  const need = cfg.getExpUp(lv);
  return !need || need > FlyMgr.ins().getExp() ? 'flyup_exp_not_enough' : '';
}
