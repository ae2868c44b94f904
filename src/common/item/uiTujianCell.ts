import type { Image, Label } from '../../platform/ui/controls';

export interface TujianCard {
  bgImg?: Image;
  baseImg?: Image;
  iconImg: Image;
  titleImg?: Image;
  typeImg?: Image;
  starImg?: Image;
  nameLabel: Label;
  fcLabel?: Label;
  starLabel?: Label;
}

/** pending: what the cards show */
export function initTujianCardItem1(_cardId: number, _card: TujianCard): void {}
export function initTujianDecomposeCardItem1(_cardId: number, _card: TujianCard): void {}
export function initTujianCardItem2(_cardId: number, _card: TujianCard): void {}
