/*
 * Works out how a kun looks in the strip: picture, frame and name from its table row, grey from
 * its state in TheKunMgr, and lit when at least one of five kinds of dot is active for it. The two
 * exported helpers do not depend on the cell.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import * as UIUtil from '../../../common/uiQuality';
import * as Kind from './dotKinds';
import { KunChoice_IR } from './KunChoice_IR';
import { picture } from '../../../common/picture';
import { TheKunCfg } from './TheKunCfg';
import { TheKunMgr } from './TheKunMgr';

export const isKunLit = (kunId: number): boolean =>
  [Kind.Dot_KunPuzzle, Kind.Dot_KunLevel, Kind.Dot_KunAbility, Kind.Dot_KunIllusions, Kind.Dot_KunPill].some((kind) =>
    DotUtil.isHuaKunDotActive(kunId, kind),
  );

export const kunLook = (kunId: number): { icon: string; frame: string; name: string; nameColor: number } => {
  // An id without a row gets empty texts and quality 1, so frame and colour can still be looked
  // up.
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
