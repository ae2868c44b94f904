import { DotUtil } from '../../../app/dot/DotUtil';
import * as UIUtil from '../../../common/uiQuality';
import { KunChoice_IR } from './KunChoice_IR';
import { picture } from '../../../common/picture';
import { TheKunCfg } from './TheKunCfg';
import { TheKunMgr } from './TheKunMgr';

/** What badges call the puzzle, levels, ability, illusions and pills of a kun. */
export const Kind_Puzzle = 0;
export const Kind_Level = 1;
export const Kind_Ability = 2;
export const Kind_Illusions = 3;
export const Kind_Pill = 6;
export const isKunLit = (kunId: number): boolean =>
  [Kind_Puzzle, Kind_Level, Kind_Ability, Kind_Illusions, Kind_Pill].some((kind) => DotUtil.isHuaKunDotActive(kunId, kind));

export const kunLook = (kunId: number): { icon: string; frame: string; name: string; nameColor: number } => {
  const { icon = '', quality = 1, name = '' } = TheKunCfg.ins().getKunCnfById(kunId) ?? {};
  const frame = UIUtil.getPartnerQualityImg(quality);
  const nameColor = UIUtil.getPartnerQualityColor2(quality);
  return { icon: picture('auxicon', icon), frame, name, nameColor };
};

/** A kun in the strip of its tab, grey while it is not active. */
export class TheKunItem_IR extends KunChoice_IR {
  protected look(kunId: number): ReturnType<KunChoice_IR['look']> {
    return { ...kunLook(kunId), grey: !TheKunMgr.ins().isActive(kunId), lit: isKunLit(kunId) };
  }
}
