import type { SceneNode } from '../platform/SceneNode';
import { Group, Image, type ProgressBar } from '../platform/ui/controls';
import { KingFightCfg } from '../pvp/arena/kingFight/KingFightCfg';
import { centerHorzImgAndLabels } from './uiCenter';
import { getQualityColorDCBG } from './uiQuality';
import { setGrey } from './uiTouch';

/** At the cap the bar is full and has no numbers. */
export function maxProgress(bar: ProgressBar | undefined, isMax: boolean): void {
  if (!bar) return;
  if (isMax) bar.value = bar.maximum = Math.max(bar.maximum, 1);
  if (bar.labelDisplay) bar.labelDisplay.visible = !isMax;
}

/** The pictures of a star row, from left to right. */
function starsOf(comp: SceneNode): Image[] {
  const stars = comp.children.flatMap((child) => (child instanceof Image ? [child] : child instanceof Group ? starsOf(child) : []));
  return stars.sort((a, b) => a.x - b.x);
}
/** Lights the first stars of a row. */
export function refreshStarComp(comp: SceneNode | undefined, stars: number): void {
  if (comp) starsOf(comp).forEach((star, i) => setGrey(star, i >= stars));
}
export const refreshAwakeStarComp = refreshStarComp;
export const refreshKingFightStarComp1 = refreshStarComp;

/** The stars of a rank have the colour of its stage. */
export function refreshFlyUpFightStarComp(comp: SceneNode | undefined, stars: number, stage: number): void {
  refreshStarComp(comp, stars);
  if (comp) for (const star of starsOf(comp)) star.tint = getQualityColorDCBG(stage);
}

/** The stars of a grade in the king fight: as many as its segment has, in the middle of their row, the first ones lit. */
export function refreshKingFightStarComp(comp: SceneNode, stars: number, segment: number): void {
  const row = comp.children.filter((child): child is Image => child instanceof Image);
  const count = KingFightCfg.ins().getMaxStarNum(segment);
  row.forEach((star, i) => {
    star.visible = i < count;
    star.source = i < stars ? '95xingxing1' : '95xingxing2';
  });
  centerHorzImgAndLabels(row.slice(0, count), 5, 9);
}
