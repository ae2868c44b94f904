import { TujianCfg } from '../../growth/magic/tujian/TujianCfg';
import { TujianMgr } from '../../growth/magic/tujian/TujianMgr';
import { TujianUtil } from '../../growth/magic/tujian/TujianUtil';
import type { Image, Label } from '../../platform/ui/controls';
import { getFcValueStr } from '../uiFormat';

interface SmallCard {
  bgImg: Image;
  iconImg: Image;
  nameLabel: Label;
}
export interface TujianCard extends SmallCard {
  titleImg: Image;
  typeImg: Image;
  starImg: Image;
  fcLabel: Label;
  starLabel: Label;
}

function initCard(cardId: number, card: TujianCard, fc: number, star: number): void {
  const cfg = TujianCfg.ins();
  card.bgImg.source = cfg.getQualityBgImg(cardId);
  card.iconImg.source = cfg.getResUrl(cardId);
  card.nameLabel.text = cfg.getName(cardId);
  card.nameLabel.textColor = cfg.getNameColorLCBG(cardId);
  card.fcLabel.text = getFcValueStr(fc);
  card.typeImg.source = TujianUtil.getSmallTypeImg(cfg.getRace(cardId), cfg.getQuality(cardId));
  card.starLabel.text = String(star);
  card.starImg.x = 18 * card.starLabel.text.length + 5; // right behind the digits
  card.titleImg.visible = cfg.getCateGory(cardId) === 1; // the cell may have shown another card
  if (card.titleImg.visible) card.titleImg.source = cfg.getTitleImg(cardId);
}
/** A card of the album, as the player has it. */
export function initTujianCardItem1(cardId: number, card: TujianCard): void {
  initCard(cardId, card, TujianMgr.ins().getCurFc(cardId), TujianMgr.ins().getStar(cardId));
}
/** A spare copy. */
export function initTujianDecomposeCardItem1(cardId: number, card: TujianCard): void {
  initCard(cardId, card, TujianMgr.ins().getFcByStar(cardId, 1), 1);
}
export function initTujianCardItem2(cardId: number, card: SmallCard & { baseImg: Image }): void {
  const cfg = TujianCfg.ins();
  card.baseImg.source = cfg.getQualityBaseImg(cardId);
  card.bgImg.source = cfg.getQualityBgImg2(cardId);
  card.iconImg.source = cfg.getIconUrl(cardId);
  card.nameLabel.text = cfg.getName(cardId);
  card.nameLabel.textColor = cfg.getNameColorLCBG(cardId);
}
