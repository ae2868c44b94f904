/*
 * Picks the function to announce and fills a panel's display area for it. The choice walks the
 * configured ids from the lowest opening level up and combines the server's age in days, the open
 * functions and the rewards already drawn. The display is one of three kinds, and a panel may ask
 * for it again with another function, so what the last one left behind is undone first.
 */
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import type { McCompGrp } from '../../common/McCompGrp';
import * as UIUtil from '../../common/UIUtil';
import { single } from '../../platform/single';
import type { Group, Image } from '../../platform/ui/controls';
import { FuncCfg } from '../FuncCfg';
import { FuncMgr } from '../FuncMgr';
import { looksOf } from './forenoticeLooks';
import { SysForenoticeCfg } from './SysForenoticeCfg';
import { SysForenoticeMgr } from './SysForenoticeMgr';

const PARTICLE = 'FORENOTICE_PARTICLE';
/** Where the skins have put the pictures. */
const skinY = single(() => new WeakMap<Image, number>());

/** Which function is announced, and what it looks like. */
export class SysForenoticeUtil {
  /** The first whose reward waits, or that only its level still keeps closed; -1 for none. */
  static getSysForenoticeId(): number {
    const today = KaifuActivityMgr.ins().getOpenServerDays();
    // On day 3 a closed function with opening day 5 is passed over, even if its level is lower
    // than that of one with opening day 1.
    const isNext = (funcId: number): boolean =>
      FuncMgr.ins().isFuncOpen(funcId) ? !SysForenoticeMgr.ins().isGot(funcId) : today >= FuncCfg.ins().getOpenDay(funcId);
    return SysForenoticeCfg.ins().getIdsSortedByLv().find(isNext) ?? -1;
  }
  static hasSysForenotice(): boolean {
    return SysForenoticeUtil.getSysForenoticeId() > 0;
  }

  /** Its picture, else its particles, else a figure. */
  static initShow(funcId: number, model: McCompGrp, image: Image, particles: Group): void {
    const cfg = SysForenoticeCfg.ins();
    const picture = cfg.getShowImageUrl(funcId);
    const effect = cfg.getParticleId(funcId);
    // The group may still hold the effect of the function shown before; the shared name lets it be
    // found and removed.
    UIUtil.removeParticleFromGrp(particles, PARTICLE);
    image.visible = !!picture;
    particles.visible = !picture && !!effect;
    model.visible = !picture && !effect;
    if (picture) showPicture(image, picture, cfg.getYOffset(funcId));
    else if (effect) UIUtil.addParticleToGrp(particles, `UI_${effect}`, 0, cfg.getYOffset(funcId), PARTICLE);
    else {
      model.clear();
      model.refresh(looksOf(funcId));
    }
  }
}

function showPicture(image: Image, source: string, dy: number): void {
  // The offset counts from the first y seen, not from the current one. With y 200, an offset of
  // -30 gives 170 and a later offset of 10 gives 210, not 180. The weak map does not keep an image
  // alive after its panel is gone.
  const y = skinY().get(image) ?? image.y;
  skinY().set(image, y);
  image.y = y + dy;
  UIUtil.setImageAndAnchor(image, source, 0.5, 0.5);
}
