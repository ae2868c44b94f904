/*
 * Answers the questions that the cultivation panels share and draws their talisman cells. The
 * answers combine the player's state from `XiuchanMgr` and the bag with the limits and costs of
 * `XiuchanCfg`. The picture helpers turn numbers that count from 1 or 2 into names in the tables
 * above the class, and the talisman helpers build on them. Nothing is stored here, so an answer
 * holds for the moment of the call.
 */
import { SN } from '../../../boot/SN';
import { BagMgr } from '../../../common/item/BagMgr';
import { draw, show, write } from '../../../common/item/cellParts';
import type { ItemCellLike } from '../../../common/item/records';
import { initColourItemName } from '../../../common/item/uiNameColor';
import { getQualityBaseImg, getQualityImg, getQualityImg2 } from '../../../common/uiQuality';
import type { Label } from '../../../platform/ui/controls';
import { XiuchanCfg } from './XiuchanCfg';
import { XiuchanMgr } from './XiuchanMgr';

/** The mark of an expedition's difficulty, from 1 on. */
const DIFFICULTIES = ['357_d', '357_c', '357_b', '357_a', '357s'];
const FIVE_LINES = ['357icon_jin', '357icon_mu', '357icon_shui', '357icon_huo', '357icon_tu'];
const XIANFA = ['357icon_tianyan', '357icon_er', '357icon_taxin', '357icon_shenjing', '357icon_suming', '357icon_loujin'];
/** The grounds of things on dark panels, from quality 2 on. */
const DARK_BASES = ['88fabaodi5', '88fabaodi4', '88fabaodi3', '88fabaodi2', '88fabaodi1'];
/**
 * Taken off the quality to get the index: quality 2 reads index 0, `88fabaodi5`, and quality 6
 * reads index 4, `88fabaodi1`.
 */
const FIRST_DARK = 2;

const cfg = () => XiuchanCfg.ins();
const mgr = () => XiuchanMgr.ins();
/**
 * A tizhi that is not among the active ones counts as level 0.
 */
const tizhiLv = (id: number): number => mgr().getActiveTiZhiInfo().get(id) ?? 0;
const held = (id: number): number => BagMgr.ins().getItemCountByItemId(cfg().getTizhiItemId(id));

/** What the panels of cultivation ask and draw alike. */
export class XiuchanUtil {
  /**
   * The level limit belongs to the stage, so a full level in an earlier stage is not the end of
   * the track.
   */
  static isXiuxingMaxGrade(track: number): boolean {
    const stage = mgr().getStage(track);
    const lv = mgr().getLevel(track);
    return stage >= cfg().getXXHSMaxStage(track) && lv >= cfg().getXXHSMaxLv(track, stage);
  }
  /** Whether the daoheng suffices. A grade that costs nothing is a missing row. */
  static isCanUpgradeXiuxing(track: number): boolean {
    const cost = cfg().getXXHSCost(track, mgr().getStage(track), mgr().getLevel(track));
    return cost > 0 && mgr().getTotalDaoHeng() >= cost;
  }

  static isHasActiveTizhi(id: number): boolean {
    return tizhiLv(id) > 0;
  }
  static isTizhiMaxLv(id: number): boolean {
    // The first test keeps an inactive tizhi from counting as full where the table gives 0 as its
    // highest level.
    return tizhiLv(id) > 0 && tizhiLv(id) >= cfg().getTizhiMaxLv(id);
  }
  /**
   * Activating takes a single item, whatever the table says about the cost of levels.
   */
  static isCanActiveTizhi(id: number): boolean {
    return held(id) >= 1;
  }
  /**
   * The cost is that of the present level. A cost of 0 means no upgrade, even though any stock
   * would cover it.
   */
  static isCanUpgradeTizhi(id: number): boolean {
    const cost = cfg().getTizhiCost(id, tizhiLv(id));
    return cost > 0 && held(id) >= cost;
  }

  static getCzTaskMeishuziByQuality(level: number): string {
    // Level 1 reads index 0. Level 0 and levels above 5 fall back to the last mark.
    return DIFFICULTIES[level - 1] ?? '357s';
  }
  /**
   * Lines count from 1; a number outside 1 to 5 gives an empty name.
   */
  static getFoqiFiveLineIcon(line: number): string {
    return FIVE_LINES[line - 1] ?? '';
  }
  static getBenXinIcon(type: number): string {
    return XIANFA[type - 1] ?? '';
  }
  static quality2StrBaseImgName(quality: number): string {
    return getQualityBaseImg(quality);
  }
  static quality2StrImgName(quality: number): string {
    return getQualityImg(quality);
  }
  static quality2StrImgName2(quality: number): string {
    return getQualityImg2(quality);
  }
  static quality2StrBaseImgName2(quality: number): string {
    // Quality 1 would read index -1, finds nothing and gets `88fabaodi6`, as do qualities above 6.
    return DARK_BASES[quality - FIRST_DARK] ?? '88fabaodi6';
  }
  /** The name of a talisman's quality. */
  static juningQuality2Name(quality: number): string {
    return SN.GS(`xiuchan_juning_quality${quality}`);
  }

  /** `dark`: the frames of dark panels. `darkName`: the colour of the name. */
  static initFuzhouItem(cell: ItemCellLike, itemId: number, dark = true, nameLabel?: Label, darkName = false): void {
    const quality = cfg().getFuzhouQuality(itemId);
    draw(cell, {
      icon: cfg().getFuzhouIconUrl(itemId),
      base: dark ? this.quality2StrBaseImgName2(quality) : this.quality2StrBaseImgName(quality),
      frame: dark ? this.quality2StrImgName2(quality) : this.quality2StrImgName(quality),
    });
    // A label that is passed in wins over the cell's own. With neither, the pictures are drawn and
    // the name is left out.
    const label = nameLabel ?? cell.nameLabel;
    if (!label) return;
    label.text = cfg().getFuzhouName(itemId);
    initColourItemName(label, quality, darkName);
  }
  /** A kind of talisman, and from which level on it can be worn. */
  static initFuzhouTypeItem(cell: ItemCellLike & { condLabel?: Label }, type: number): void {
    const openLv = cfg().getFuzhouOpenLv(type);
    draw(cell, { icon: cfg().getFuzhouIconUrlByType(type), name: cfg().getFuzhouTypeName(type) });
    write(cell.condLabel, SN.GS('xiuchan_fuzhou_open_cond').replace('LV', String(openLv)));
    // The condition disappears once the level is reached: with an opening level of 5 it shows at
    // level 4 and is hidden at 5.
    show(openLv > mgr().getFuzhouLv(), cell.condLabel);
  }
}
