import type { AnyPanel } from '../../app/PanelUILayer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { Badge } from '../../ids/badges';
import { NetMsg_WELFARE_WelfareLvLimiPurList } from '../../ids/netMessages';
import { type CardArt, lifeLongCardArt, moonCardArt, weekCardDetails, weiDuanWeekCardArt } from '../card/cardArt';
import { single } from '../../platform/single';
import { fuliTabs } from './fuliTabs';

/** The page of each tab. The feature puts them in, since badges ask this file too and must not lead to the pages. */
export const fuliPages = single((): Record<number, new () => AnyPanel> => ({}));

type ByType = (type: number) => string;
const title =
  (art: CardArt): ByType =>
  (type) =>
    art[type] ? SN.GS(art[type].title) : '';
/** The n-th picture of a row: odd ones are the amounts of its privileges, even ones their names. */
const image =
  (art: CardArt, n: number): ByType =>
  (type) =>
    art[type]?.privileges?.[Math.ceil(n / 2) - 1]?.[(n + 1) % 2] ?? '';
const oneImage =
  (art: CardArt): ByType =>
  (type) =>
    art[type]?.image ?? '';
const icon =
  (art: CardArt): ByType =>
  (type) =>
    art[type]?.icon ?? '';
const detail =
  (art: CardArt) =>
  (type: number): string[] =>
    art[type]?.privileges?.map(([, name]) => name) ?? [];

const signinDots = [Badge.Signin1, Badge.Signin2, Badge.Signin3, Badge.Signin4];
const signinTitles = ['fuli_signin_login', 'fuli_signin_accum', 'fuli_signin_vip', 'fuli_signin_recharge'];

/** The tabs of the welfare panel, and how the rows of its pages look. */
export class FuliUtil {
  /** The tabs that the player can see now, in their order. */
  static getFuliSubLayerIds(): number[] {
    return fuliTabs.filter(({ shown }) => shown?.() ?? true).map(({ id }) => id);
  }
  static subLayerId2Clazz(tabId: number): new () => AnyPanel {
    return fuliPages()[tabId];
  }
  static subLayerId2TitleIcon(tabId: number): string {
    return fuliTabs.find(({ id }) => id === tabId)?.icon ?? '';
  }
  /** The badge of a tab, 0 for one without. */
  static subLayerId2DotType(tabId: number): number {
    return fuliTabs.find(({ id }) => id === tabId)?.dot ?? 0;
  }
  /** Asks for the offers that the role's level has opened. */
  static reqWelfareLvLimiPurList(callback: (() => void) | null = null, thisObj: unknown = null): void {
    NetMsgHdlr.ins().requestMsg(NetMsg_WELFARE_WelfareLvLimiPurList, undefined, callback, thisObj);
  }

  static signinType2TitleStr(type: number): string {
    return SN.GS(signinTitles[type - 1]);
  }
  static signinType2DotType(type: number): number {
    return signinDots[type - 1];
  }

  static readonly moonCardType2TitleImgStr = title(moonCardArt);
  static readonly moonCardType2FuliImgStr = oneImage(moonCardArt);
  static readonly moonCardType2FuliImg1Str = image(moonCardArt, 1);
  static readonly moonCardType2FuliImg2Str = image(moonCardArt, 2);
  static readonly moonCardType2FuliImg3Str = image(moonCardArt, 3);
  static readonly moonCardType2FuliImg4Str = image(moonCardArt, 4);
  static readonly moonCardType2FuliImg5Str = image(moonCardArt, 5);
  static readonly moonCardType2FuliImg6Str = image(moonCardArt, 6);
  static readonly moonCardType2Detail = detail(moonCardArt);
  static readonly moonCardType2Icon = icon(moonCardArt);
  static readonly lifeLongCardType2TitleStr = title(lifeLongCardArt);
  static readonly lifeLongCardType2FuliImg1Str = image(lifeLongCardArt, 1);
  static readonly lifeLongCardType2FuliImg2Str = image(lifeLongCardArt, 2);
  static readonly lifeLongCardType2FuliImg3Str = image(lifeLongCardArt, 3);
  static readonly lifeLongCardType2FuliImg4Str = image(lifeLongCardArt, 4);
  static readonly lifeLongCardType2FuliImg6Str = image(lifeLongCardArt, 6);
  static readonly lifeLongCardType2Detail = detail(lifeLongCardArt);
  static readonly lifeLongCardType2Icon = icon(lifeLongCardArt);
  static readonly weiDuanWeekCardType2TitleImgStr = title(weiDuanWeekCardArt);
  static readonly weiDuanWeekCardType2FuliImgStr = oneImage(weiDuanWeekCardArt);
  /** Keys of up to three texts. */
  static weekCardType2Detail(): readonly string[] {
    return weekCardDetails;
  }
}
