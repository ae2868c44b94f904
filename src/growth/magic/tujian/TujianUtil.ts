import { FuncMgr } from '../../../app/FuncMgr';
import { SN } from '../../../boot/SN';
import * as Func from '../../../ids/functions';

/** The albums by their numbers; a rare one is ten above the ordinary one that it goes with. */
export const TujianTypeOrdinaryList: readonly number[] = [1, 2, 3, 4, 5];
export const TujianTypeRareList: readonly number[] = [11, 12, 13, 14, 15];
/** Rewards for the cards of all ordinary or all rare albums together. */
export const Tujian_AllOrdinary = 0;
export const Tujian_AllRare = 10;
const FIRST_RARE = 11;

interface Album {
  key: string;
  /** The names of the album's pictures begin with it, also in the rare album. */
  stem: string;
  mark: string;
  func: number;
}
const ordinary: readonly Album[] = [
  { key: 'yao', stem: 'lingshouxi', mark: 'shou', func: Func.Func_TujianCard },
  { key: 'ren', stem: 'yaomoxi', mark: 'mo', func: Func.Func_Tujian149 },
  { key: 'shen', stem: 'xianfoxi', mark: 'xian', func: Func.Func_Tujian150 },
  { key: 'sanjie', stem: 'sanjiexi', mark: 'san', func: Func.Func_Tujian174 },
  { key: 'qibing', stem: 'qibingxi', mark: 'bing', func: Func.Func_Tujian411 },
];
const rareFuncs = [Func.Func_Tujian293, Func.Func_Tujian292, Func.Func_Tujian294, Func.Func_Tujian295, Func.Func_Tujian412];
const isRare = (type: number): boolean => type >= FIRST_RARE;
const albumOf = (type: number): Album | undefined => ordinary[(isRare(type) ? type - 10 : type) - 1];
/** Part of the names of an album's texts; empty for an unknown one. */
const wordOf = (type: number): string => {
  const album = albumOf(type);
  return album ? (isRare(type) ? 'zhen_' : '') + album.key : '';
};

/** How the albums are called, what they look like and what opens them. */
export class TujianUtil {
  static getBigTypeImg(type: number): string {
    const album = albumOf(type);
    return album ? `152${album.stem}1` : '';
  }
  static getBigTypeNameImg(type: number): string {
    const album = albumOf(type);
    return album ? `152${isRare(type) ? 'zhen' : ''}${album.stem}` : '';
  }
  static getSmallTypeImg(type: number, suffix: number | string = ''): string {
    const album = albumOf(type);
    return album ? `152${album.mark}${suffix}` : '';
  }
  static tujianType2FuncId(type: number): number {
    return (isRare(type) ? rareFuncs[type - FIRST_RARE] : albumOf(type)?.func) ?? -1;
  }
  static tujianType2Str(type: number): string {
    if (type === Tujian_AllOrdinary) return SN.GS('tujian_putong_all');
    if (type === Tujian_AllRare) return SN.GS('tujian_xiyou_all');
    const word = wordOf(type);
    return SN.GS(word && `tujian_${word}`);
  }
  /** The heading of what an album gives. */
  static getAttrTitle(type: number): string {
    const word = wordOf(type);
    return SN.GS(word && `tujian_${word}_attr_title`);
  }
  static tujianRareFuncOpen(): boolean {
    return rareFuncs.some((func) => FuncMgr.ins().isFuncOpen(func));
  }
}
