import { SN } from '../../../boot/SN';
import { fillMarkup } from '../../../common/fillMarkup';
import { BLCXMgr } from './BLCXMgr';

const Wall = 1;
const Gate = 2;

/** Words and pictures of the camps, 1 for the defenders and 2 for the attackers, and of the two structures. */
export class BLCXUtil {
  /** Text key of the links that lead to the structures. */
  static getAttackLabelStr(camp: number): string {
    return { 1: 'blcx_goto_join', 2: 'blcx_goto_attack' }[camp] ?? '';
  }
  static getMiniMapPlayerImgStr(camp: number): string {
    return ['', '158mo3', '158ren3'][camp] ?? '';
  }
  static getMiniMapSelfPlayerImgStr(camp: number): string {
    return ['', '158wodeweizhi', '158wodeweizhi2'][camp] ?? '';
  }
  static getHp(structure: number): number {
    const mgr = BLCXMgr.ins();
    return { [Wall]: mgr.getWallHp(), [Gate]: mgr.getDoorHp() }[structure] ?? 0;
  }
  static getMaxHp(structure: number): number {
    const mgr = BLCXMgr.ins();
    return { [Wall]: mgr.getWallMaxHp(), [Gate]: mgr.getDoorMaxHp() }[structure] ?? 0;
  }
  /** The picture of its name; the two files are named the other way round. */
  static getTownCompNameImgStr(structure: number): string {
    return { [Wall]: '313damennaijiu', [Gate]: '313chengqiangnaijiu' }[structure] ?? '';
  }
  /** The number of the thing that stands for a structure on the map. */
  static getCollectId(structure: number): number {
    return structure === Gate ? 1022 : 1021;
  }
  /** The lettering for the victory of a camp. */
  static getWinImgStr(camp: number): string {
    return ['', '313shouchengfangsheng', '313gongchengfangsheng'][camp] ?? '';
  }
  /** A line of the log, as markup: what somebody has done to the structures. */
  static logFormat(name: string, serverId: number, hurt: number): string {
    return fillMarkup(SN.GS('blcx_record_desc'), [`${name}.S${serverId}`, hurt]);
  }
}
