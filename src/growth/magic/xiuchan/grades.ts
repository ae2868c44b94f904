/*
 * Turns a track's stage and level, read from XiuchanMgr, into names, costs, attributes and rates
 * looked up in XiuchanCfg. Nothing is kept here, so a result holds only for the state at the
 * moment of the call. The physique totals and the daoheng rate are sums built on the same two
 * sources.
 */
import { type AttrPair, sumAttrs } from '../../../common/growth/fcSums';
import { Track_Huasheng, Track_Xiuxing } from './lists';
import { XiuchanCfg } from './XiuchanCfg';
import { XiuchanMgr } from './XiuchanMgr';

const cfg = () => XiuchanCfg.ins();
const mgr = () => XiuchanMgr.ins();
const at = (track: number): [track: number, stage: number, lv: number] => [track, mgr().getStage(track), mgr().getLevel(track)];
const joined = (stage: string, level: string): string => `${stage}·${level}`;

export const stageName = (track: number): string => cfg().getXXHSStageName(track, mgr().getStage(track));
export const levelName = (track: number): string => cfg().getXXHSLevelName(...at(track));
export const gradeName = (track: number): string => joined(stageName(track), levelName(track));
/** The lower of the two tracks; at equal stages the names of both are mixed. */
export function lowerGradeName(): string {
  const [, stage, lv] = at(Track_Xiuxing);
  const [, otherStage, otherLv] = at(Track_Huasheng);
  // Stage is compared before level: at 3/1 against 2/5 the second track is lower, although its
  // level is higher.
  if (otherStage < stage) return gradeName(Track_Huasheng);
  if (otherStage === stage && otherLv < lv) return joined(stageName(Track_Xiuxing), levelName(Track_Huasheng));
  return gradeName(Track_Xiuxing);
}

export const trackCost = (track: number): number => cfg().getXXHSCost(...at(track));
export const trackAttrs = (track: number): AttrPair[] => cfg().getXXHSAttr(...at(track));
export const trackRate = (track: number): number => cfg().getXXHSDHRate(...at(track));

/**
 * Copied into an array of pairs, since the sums below need flatMap and reduce.
 */
const active = (): [id: number, lv: number][] => [...mgr().getActiveTiZhiInfo()];
export const tizhiAttrs = (): AttrPair[] => sumAttrs(active().flatMap(([id, lv]) => cfg().getTizhiAttr(id, lv)));
export const tizhiRate = (): number => active().reduce((sum, [id, lv]) => sum + cfg().getTizhiDHRate(id, lv), 0);

/** Daoheng for each period, with all that adds to it. */
export function daohengRate(): [min: number, max: number] {
  // One bonus goes to both ends, so the range keeps its configured width.
  const bonus = trackRate(Track_Xiuxing) + trackRate(Track_Huasheng) + mgr().getXianfaAllXiuxianXiaolv() + tizhiRate();
  const [min, max] = cfg().getDaoHengProduceSpeed();
  return [min + bonus, max + bonus];
}
