/*
 * Draws a kun in the strange fire strip and offers the badge checks that decide whether it is lit.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { Dot_FireSite, Dot_FireWear } from './dotKinds';
import { KunChoice_IR } from './KunChoice_IR';
import { kunLook } from './TheKunItem_IR';

export const canDressFire = (kunId: number): boolean => DotUtil.isHuaKunDotActive(kunId, Dot_FireWear);
export const canRaiseSite = (kunId: number): boolean => DotUtil.isHuaKunDotActive(kunId, Dot_FireSite);
export const hasFireDot = (kunId: number): boolean => canDressFire(kunId) || canRaiseSite(kunId);

/** A kun in the strip of the strange fires. */
export class TheKunStrangeFireItem_IR extends KunChoice_IR {
  /**
   * `lit` stands after the spread on purpose: it replaces whatever `kunLook` gives there, so the
   * strip answers to fire badges.
   */
  protected look(kunId: number): ReturnType<KunChoice_IR['look']> {
    return { ...kunLook(kunId), lit: hasFireDot(kunId) };
  }
}
