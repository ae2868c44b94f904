import { SN } from '../../../boot/SN';
import { attrLines } from '../../../common/growth/attrLines';
import type { AttrPairs } from '../../../common/growth/fcSums';
import { showcase } from '../../../common/model/showcase';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import type { Group } from '../../../platform/ui/controls';
import { MagicCfg } from '../magic/MagicCfg';
import { MagicMgr } from '../magic/MagicMgr';
import { MagicUtil } from '../magic/MagicUtil';
import { RING_FRAME_RATE } from './values';

/** Puts the ring into the middle of the area, in place of the former one. */
export function standRing(area: Group, ringType: number): void {
  const cfg = MagicCfg.ins();
  const model = cfg.getMagicRingResKey(cfg.getMagicRingResId(ringType));
  showcase(area, { model }, { frameRate: RING_FRAME_RATE, y: -area.height / 2 });
}
/** The ring's name in the colour of the quality to which it has been fed, as markup. */
export const ringName = (ringType: number): string =>
  MagicUtil.getNameTextFlow(MagicCfg.ins().getMagicRingName(ringType), MagicMgr.ins().getMagicRingQuality(ringType));
/** The word for a quality, in its colour; markup. */
export const qualityName = (quality: number): string => MagicUtil.getNameTextFlow(SN.GS(MagicUtil.getQualityStr(quality)) + SN.GS('pin'), quality);
export const attrTexts = (attrs: AttrPairs): string => attrLines(attrs, { sep: '+', colour: GREEN_COLOR1_STR });
