import { SN } from '../../../boot/SN';
import { serverName } from '../../../common/rank/person';
import { ordinal, paintPlace } from '../../../common/rank/place';
import type { SceneNode } from '../../../platform/SceneNode';
import { Image, type Label } from '../../../platform/ui/controls';
import { KingFightCfg } from './KingFightCfg';
import type { KingFightRank } from './KingFightMgr';
import { KingFightUtil } from './KingFightUtil';

export interface StandingParts {
  lvImg: Image;
  lvBgImg: Image;
  lvNameImg: Image;
  gradeImg?: Image;
}
/** The badge of a segment, and of one of its grades; segment 0 shows nothing. */
export function showStanding({ lvImg, lvBgImg, lvNameImg, gradeImg }: StandingParts, segment: number, grade = 0): void {
  lvImg.source = KingFightUtil.lv2LvImgUrl(segment);
  lvBgImg.source = KingFightUtil.lv2LvBgImgUrl(segment);
  lvNameImg.source = segment ? KingFightUtil.lv2LvNameImgUrl(segment) : '';
  if (gradeImg) gradeImg.source = segment && grade ? KingFightUtil.gradeLv2ImgUrl(segment, grade) : '';
}

/** The stars of a grade, as many as its segment has, the first of them lit. */
export function showStars(comp: SceneNode, segment: number, lit: number): void {
  const shown = KingFightCfg.ins().getMaxStarNum(segment);
  starsOf(comp).forEach((star, i) => {
    star.visible = i < shown;
    star.source = i < lit ? '02xingxing2' : '02xingxing1';
  });
}
export const starsOf = (comp: SceneNode): Image[] => comp.children.filter((child): child is Image => child instanceof Image);

export const victoryText = (count: number): string => SN.GS('kingfight_victory_tip').replace('NUM', String(count));

export interface RankParts extends StandingParts {
  bgImg?: Image;
  rankImg: Image;
  rankLabel: Label;
  nameLabel: Label;
  winLabel: Label;
}
/** A role in a ranking, this week's or the last one's. */
export function showRank(parts: RankParts, { rank, name, roleId, segment, segmentLv, winning }: KingFightRank): void {
  paintPlace({ bgImg: parts.bgImg, rankImg: parts.rankImg, rankLabel: parts.rankLabel }, rank, { text: ordinal });
  parts.nameLabel.text = serverName(name, roleId);
  parts.winLabel.text = victoryText(winning);
  showStanding(parts, segment, segmentLv);
}
