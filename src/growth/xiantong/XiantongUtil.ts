import { FuncUtil } from '../../app/FuncUtil';
import { SN } from '../../boot/SN';
import { EquipSrc_Miji } from '../../common/item/equipSrc';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/uiColors';
import { Func_Expedition } from '../../ids/functions';
import { Panel_AdventureUI } from '../../ids/panels';
import { Tab_Expedition } from '../../pve/adventure/adventureTabs';
import { XiantongMijiCfg } from './miji/XiantongMijiCfg';
import { XiantongMijiJibanCfg } from './miji/XiantongMijiJibanCfg';
import { XianTongBagMgr } from './XianTongBagMgr';
import { Miji_Exp } from './XiantongCfg';
import { XianTongMiJiMgr } from './XianTongMiJiMgr';

export const Tab_Upgrade = 357;
export const Tab_Upstar = 358;
export const Tab_Yuhun = 359;
export const Tab_Miji = 360;

const titles: Readonly<Record<number, string>> = {
  [Tab_Upgrade]: 'xiantong',
  [Tab_Upstar]: 'xiantong_upstar',
  [Tab_Yuhun]: 'yuhun',
  [Tab_Miji]: 'miji',
};
const mijiTypeKeys: Readonly<Record<number, string>> = { 1: 'xiantong_miji_type_skill', 2: 'xiantong_miji_type_attr', 3: 'xiantong_miji_type_exp' };

/** What several panels of the xiantong share. */
export class XiantongUtil {
  /** Soul jades that one xiantong wears. */
  static readonly YUHUN_COMP_NUM = 6;
  /** Lines of a suit, by whether it is complete. */
  static readonly YUHUN_ACTIVE_SUIT_COLOR = UIUtil.GREEN_COLOR1;
  static readonly YUHUN_NOTACTIVE_SUIT_COLOR = 0x727272;

  /** The word that becomes the panel's title. */
  static tabType2TitleUrlStr(tabType: number): string {
    return titles[tabType] ?? '';
  }
  /** Soul jades are won on the expedition. */
  static openYuhunSource(): void {
    if (FuncUtil.checkFuncOpen(Func_Expedition)) openPanel(Panel_AdventureUI, { tabType: Tab_Expedition });
  }
  static loadMijiComposeTip(): void {
    SN.AMTK('xiantong_miji_compose_tip');
  }
  /** The higher, the longer the player keeps it: books to wear above those to spend, then by quality and level. */
  static getMijiItemOrder(bookUId: number): number {
    const book = XianTongBagMgr.ins().getItemById(bookUId);
    if (book?.equipSrc !== EquipSrc_Miji) return 0;
    const worth = 1000 * book.quality + book.lv;
    return XiantongMijiCfg.ins().getMijiType(book.itemId) === Miji_Exp ? worth : 100_000 + worth;
  }
  /** The key of its name. */
  static getMijiTypeNameStr(mijiType: number): string {
    return mijiTypeKeys[mijiType] ?? '';
  }
  /** The sets (jiban) that a book of this xiantong activates. */
  static getActiveJibanCnfIds(xiantongId: number): number[] {
    const cfg = XiantongMijiJibanCfg.ins();
    const worn = XianTongMiJiMgr.ins().getEquipedItemIds(xiantongId);
    return cfg.getIdsByXiantongId(xiantongId).filter((id) => cfg.getMijiJibanActItemIds(id).some((itemId) => worn.includes(itemId)));
  }
}
