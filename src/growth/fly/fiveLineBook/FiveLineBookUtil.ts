import { SN } from '../../../boot/SN';
import { BagMgr } from '../../../common/item/BagMgr';
import { FiveLineBookCfg } from './FiveLineBookCfg';
import { FiveLineBookMgr } from './FiveLineBookMgr';

/** The element line of a wearer without a book. */
export const Line_None = 0;
export const Line_Sky = 6;

interface LineLook {
  book: string;
  mark?: string;
  name?: string;
  color?: number;
}
/** The looks of the lines: none, metal, wood, water, fire, earth and sky. */
const looks: readonly LineLook[] = [
  { book: '369shubenhui' },
  { book: '369shubenjin', mark: '369biaozhijin', name: 'n_fiveline_jin', color: 0xffde00 },
  { book: '369shubenmu', mark: '369biaozhimu', name: 'n_fiveline_mu', color: 0x0fd900 },
  { book: '369shubenshui', mark: '369biaozhishui', name: 'n_fiveline_shui', color: 0x90e6ff },
  { book: '369shubenhuo', mark: '369biaozhihuo', name: 'n_fiveline_huo', color: 0xf91616 },
  { book: '369shubentu', mark: '369biaozhitu', name: 'n_fiveline_tu', color: 0xfbaa29 },
  { book: '369shubentian' },
];

/** What a book is fed with: so many of its chips, and these books. */
export interface BookFood {
  selCipCount: number;
  selIds: number[];
}

export class FiveLineBookUtil {
  static getBookIcon(line: number): string {
    return looks[line]?.book ?? '';
  }
  static getBookSmallIcon(line: number): string {
    return looks[line]?.mark ?? '';
  }
  static getTypeName(line: number): string {
    const key = looks[line]?.name;
    return key ? SN.GS(key) : '';
  }
  static getLineColor(line: number): number | undefined {
    return looks[line]?.color;
  }

  /** Takes what brings the book to its next star: chips first, then spare copies of it. `places`: for chips and books together. */
  static getUpgradeDatas(bookId: number, maxCount: number, places = Infinity): BookFood {
    const cfg = FiveLineBookCfg.ins();
    const mgr = FiveLineBookMgr.ins();
    const chipId = cfg.getComposeItemId(mgr.getItemIdById(bookId));
    const perChip = cfg.getCailiaoInitExpByItemId(chipId);
    const most = Math.min(maxCount, places, BagMgr.ins().getItemCountByItemId(chipId));
    const need = mgr.getDiffExpByBookId(bookId);
    const selCipCount = perChip > 0 ? Math.min(most, Math.ceil(need / perChip)) : 0;
    const selIds: number[] = [];
    let gained = selCipCount * perChip;
    for (const id of mgr.getSpareCopies(bookId)) {
      if (gained >= need || selCipCount + selIds.length >= places) break;
      selIds.push(id);
      gained += mgr.getMaterialExpByBookId(id);
    }
    return { selCipCount, selIds };
  }
}
