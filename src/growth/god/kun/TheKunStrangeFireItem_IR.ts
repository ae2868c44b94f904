import { DotUtil } from '../../../app/dot/DotUtil';
import { KunChoice_IR } from './KunChoice_IR';
import { kunLook } from './TheKunItem_IR';

/** What badges call an empty site for which there is a fire, and a site that can rise. */
const Kind_Dress = 9;
const Kind_SlotUp = 10;
export const canDressFire = (kunId: number): boolean => DotUtil.isHuaKunDotActive(kunId, Kind_Dress);
export const canRaiseSite = (kunId: number): boolean => DotUtil.isHuaKunDotActive(kunId, Kind_SlotUp);
export const hasFireDot = (kunId: number): boolean => canDressFire(kunId) || canRaiseSite(kunId);

/** A kun in the strip of the strange fires. */
export class TheKunStrangeFireItem_IR extends KunChoice_IR {
  protected look(kunId: number): ReturnType<KunChoice_IR['look']> {
    return { ...kunLook(kunId), lit: hasFireDot(kunId) };
  }
}
