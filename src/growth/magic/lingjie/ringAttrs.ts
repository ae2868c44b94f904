/*
 * Turns the numbered attribute slots of the config into lists of type and value pairs. `ringAttrs`
 * takes a ring's stage, levels and enchantment from `LingjieMgr` and joins their lists without
 * merging, so one attribute type can occur several times.
 */
import type { AttrPair } from '../../../common/growth/fcSums';
import { type AttrLine, LingjieCfg } from './LingjieCfg';
import { LingjieMgr } from './LingjieMgr';

const cfg = (): LingjieCfg => LingjieCfg.ins();
/**
 * Slots count from 1, and an empty line drops out. The brackets around `line` matter: `flatMap`
 * flattens one level and would otherwise split the pair into two loose numbers.
 */
const lines = (count: number, get: (n: number) => AttrLine): AttrPair[] =>
  Array.from({ length: count }, (_, i) => get(i + 1)).flatMap((line) => (line.length ? [line] : []));

export const activeAttrs = (id: number): AttrPair[] => lines(4, (n) => cfg().getActiveAttr(id, n));
/** The first stage is what the activation gives. */
export const stageAttrs = (id: number, stage: number): AttrPair[] =>
  stage === 1 ? activeAttrs(id) : lines(4, (n) => cfg().getUpgradeAttr(id, stage, n));
export const reinforceAttrs = (id: number, lv: number): AttrPair[] => lines(3, (n) => cfg().getReinforceAttr(id, lv, n));
export const cuilianAttrs = (lv: number): AttrPair[] => lines(3, (n) => cfg().getCuilianAttr(lv, n));

/** What counts for the ring's own capacity: all but what making and the resonance give. */
export function ringAttrs(id: number): AttrPair[] {
  const mgr = LingjieMgr.ins();
  const enchanted = mgr.getLingjieEnchantInfo1(id)?.attrs ?? [];
  return [
    ...stageAttrs(id, mgr.getLingjieStage(id)),
    ...reinforceAttrs(id, mgr.getLingjieLv(id)),
    ...cuilianAttrs(mgr.getLingjieCuilianLv(id)),
    ...enchanted.filter(({ ck }) => ck).map(({ ck, cv }): AttrPair => [ck, cv]),
  ];
}
