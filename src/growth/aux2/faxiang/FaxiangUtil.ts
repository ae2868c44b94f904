import { GlobalUtil } from '../../../common/GlobalUtil';
import { AuxType_faxiang } from '../../../ids/auxTypes';
import { Image } from '../../../platform/ui/Image';
import type { SceneNode } from '../../../platform/SceneNode';
import { Aux2Mgr } from '../Aux2Mgr';
import { BOOK_PLACES } from './Aux2FaxiangMgr';

/** The tabs of the faxiang panel. */
export const Tab_Faxiang = 500;
export const Tab_FaxiangStar = 501;
export const Tab_FaxiangStage = 502;
export const Tab_FaxiangBook = 503;
export const Tab_FaxiangBattle = 504;

const tabs: Readonly<Record<number, { title: string; upType?: number }>> = {
  [Tab_Faxiang]: { title: '203_biaotizi01', upType: 1 },
  [Tab_FaxiangStar]: { title: '203_biaotizi09', upType: 2 },
  [Tab_FaxiangStage]: { title: '203_biaotizi08', upType: 3 },
  [Tab_FaxiangBook]: { title: 'jineng' },
  [Tab_FaxiangBattle]: { title: '203_biaotizi06' },
};
const SLOT_BADGES = ['203_biaoqian', '203_biaoqian02', '203_biaoqian03', '203_biaoqian04', '203_biaoqian05'];

/** Faxiang: forms that a role takes after its change of profession. */
export class FaxiangUtil {
  static readonly SKILL_COMP_COUNT = BOOK_PLACES;

  static tabType2TitleUrlStr(tabType: number): string {
    return tabs[tabType]?.title ?? '';
  }
  /** The `type` of an upgrade request. */
  static tabType2UpType(tabType: number): number | undefined {
    return tabs[tabType]?.upType;
  }
  /** Lights the first stars of a row. */
  static refreshStarComp(comp: SceneNode, stars: number): void {
    comp.children
      .filter((child) => child instanceof Image)
      .forEach((star, i) => {
        star.source = i < stars ? '65xingxing1' : '65xingxing2';
      });
  }
  /** The mark of a slot, counted from 0. */
  static battleIdx2ImgUrl(slot: number): string {
    return SLOT_BADGES[slot] ?? '';
  }
  /** The capacity of all faxiang that the player owns. */
  static getFaxiangTotalFc(): number {
    const mgr = Aux2Mgr.ins().getMgr(AuxType_faxiang);
    return mgr.getInstIds().reduce((sum, typeId) => sum + mgr.getFaxiangFc(typeId), 0);
  }

  /** The book is learnt, and can still rise. */
  static canUpSkill(typeId: number, bookId: number): boolean {
    const learnt = Aux2Mgr.ins().getMgr(AuxType_faxiang).getFaxiangBookInfo(typeId);
    return learnt.some(({ ck, cv }) => ck === bookId && cv < GlobalUtil.ins().getValue('faxiang_upskill_max_lv'));
  }
  /** A place is free, and no book of that type is learnt. */
  static canStudySkill(typeId: number, bookId: number): boolean {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_faxiang);
    const mgr = Aux2Mgr.ins().getMgr(AuxType_faxiang);
    const learnt = mgr.getFaxiangBookInfo(typeId).filter(({ ck }) => ck > 0);
    return learnt.length < FaxiangUtil.SKILL_COMP_COUNT && learnt.every(({ ck }) => cfg.getBookType(ck) !== cfg.getBookType(bookId));
  }
}
