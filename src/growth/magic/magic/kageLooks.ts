import { StrUtil } from '../../../boot/StrUtil';
import { setGrey } from '../../../common/uiTouch';
import type { Image, Label } from '../../../platform/ui/controls';
import { MagicPowerCfg } from './MagicPowerCfg';
import { MagicPowerMgr } from './MagicPowerMgr';

/** The table row of a kage's first point, which tells of the kage itself. */
const rowOf = (kageId: number): number => MagicPowerCfg.ins().getKageResCfgId(kageId, MagicPowerCfg.ins().getPointIds()[0] ?? 0);
export const kageName = (kageId: number): string => MagicPowerCfg.ins().getKageName(rowOf(kageId));

/** Shows picture and name of a kage, grey while it has no level. */
export function showKage(kageId: number, img: Image, nameLabel: Label): void {
  const name = MagicPowerCfg.ins().getKageImg(rowOf(kageId));
  const lv = MagicPowerMgr.ins().getKageLv(kageId);
  img.source = name && `resource/image/mogongzixitong/${name}.png`;
  setGrey(img, !lv);
  nameLabel.htmlText = StrUtil.ins().getParamStr('magic_power_kage_namelv', kageName(kageId), lv);
}
