/*
 * Draws the model or picture that goes with one entry of the activity show. show() first clears
 * what the previous entry left, then reads the entry's model type from ActivityShowCfg. A type
 * listed in the models table is drawn by its function there, type 6 stands for no model, and any
 * other type is settled by the entry's id in showSpecial. Everything is drawn into the ModelParts
 * given to the constructor, so those parts are the only state that passes from one call to the
 * next.
 */
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { show } from '../../../common/item/cellParts';
import { BagCfg } from '../../../common/item/BagCfg';
import { initTujianCardItem1, type TujianCard } from '../../../common/item/uiTujianCell';
import { showcase } from '../../../common/model/showcase';
import { showItem } from '../../../common/model/showItem';
import { standing } from '../../../common/model/standing';
import { wearing } from '../../../common/model/wearing';
import { addMcToGrp, addParticleToGrp } from '../../../common/uiEffect';
import { setImageAndAnchor } from '../../../common/uiLayout';
import { ShenyinUtil } from '../../../growth/god/shenyin/ShenyinUtil';
import { AuxType_title } from '../../../ids/auxTypes';
import type { SceneNode } from '../../../platform/SceneNode';
import { type Group, Image } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import { RoleMgr } from '../../../role/RoleMgr';
import { SkinMgr } from '../../../role/skin/SkinMgr';
import { KaifuActivityMgr } from '../KaifuActivityMgr';
import { ActivityShowCfg } from './ActivityShowCfg';
import { ActivityShowUtil } from './ActivityShowUtil';
import { Show_FirstRecharge, Show_RechargeDirectly } from './entryIds';

export interface ModelParts {
  /**
   * Emptied at the start of every show(), so nothing lasting may be kept in this group.
   */
  mcGrp: Group;
  tujianItem: SceneNode & TujianCard & { activateBtn: SceneNode };
  shenyinImg: Image;
}

const FRAME_RATE = 12;
const ICON = 80;
/** The weapons of the first recharge, by profession. */
const weapons = ['shenbing_7213l', 'shenbing_7310l', 'shenbing_7410l', 'shenbing_7505l'];
/** Tiers of the first recharge that bring a look which is shown large. */
const LARGE_TIERS = [2, 8] as const;
/** Each of the first days has a title, and the titles' skins follow each other. */
const TITLE_DAYS = 7;
/**
 * Day 1 gives title 5106 + 1 = 5107, and day 7 gives 5113.
 */
const BEFORE_FIRST_TITLE = 5106;
/** Pixels from the middle of a title to its left edge. */
const TITLE_LEFT = 90;

/** What an entry of the activity show has on show beside its rewards. */
export class EntryModel {
  constructor(private readonly parts: ModelParts) {}

  /** Shows what the entry is about; false when it has nothing to show. */
  show(id: number): boolean {
    const { mcGrp, tujianItem, shenyinImg } = this.parts;
    // Walks a copy, because taking children out of a list that shrinks during the loop would skip
    // every second one.
    for (const child of mcGrp.children.slice()) child.removeSelf();
    // Only types 3 and 4 turn one of these on again, so both must be off before any other type is
    // drawn.
    show(false, tujianItem, shenyinImg);
    const type = ActivityShowCfg.ins().getModelType(id);
    if (type === NO_MODEL) return false;
    const draw = models[type];
    if (draw) draw(this.parts, id);
    else this.showSpecial(id);
    return true;
  }
  private showSpecial(id: number): void {
    if (id === Show_RechargeDirectly) showItem(this.parts.mcGrp, ActivityShowUtil.getNYuanReward()[0]?.[0] ?? 0);
    else if (id === Show_FirstRecharge) this.showFirstRecharge();
    else this.showTitle();
  }
  private showFirstRecharge(): void {
    const { mcGrp } = this.parts;
    const tier = ActivityShowUtil.getFirstRechargeId();
    const itemId = ActivityShowUtil.getFirstRechargeReward()[0]?.[0] ?? 0;
    // Professions count from 1 and the array from 0. A number outside the list yields undefined,
    // which the next line checks.
    const weapon = weapons[RoleMgr.ins().getOldProfession() - 1];
    // Tier 1 shows the weapon of the profession. Other tiers, or a missing weapon, show the player
    // wearing the first reward, if the bag table knows it as such an item; tiers 2 to 8 show it
    // large, tier 9 does not.
    if (tier === 1 && weapon) addClip(mcGrp, weapon, mcGrp.width / 2, mcGrp.height / 2);
    else if (BagCfg.ins().isAuxActItem(itemId))
      showcase(mcGrp, { figure: wearing(itemId, { large: LARGE_TIERS[0] <= tier && tier <= LARGE_TIERS[1] }) });
  }
  private showTitle(): void {
    const { mcGrp } = this.parts;
    const day = KaifuActivityMgr.ins().getOpenServerDays();
    // Outside days 1 to 7 the sum below would run past the titles of the first days.
    if (day < 1 || day > TITLE_DAYS) return;
    const title = new Image();
    setImageAndAnchor(
      title,
      SkinMgr.ins()
        .getCfg(AuxType_title)
        .getTitleResUrl(BEFORE_FIRST_TITLE + day),
      0,
      0.5,
    );
    // The title hangs by its left edge, so in a group 400 wide it starts at 200 - 90 = 110.
    mcGrp.addChild(withProps(title, { x: mcGrp.width / 2 - TITLE_LEFT, y: mcGrp.height / 2 }));
  }
}

/**
 * This and the models table stand below the class but are read only when show() runs, after the
 * whole module has been evaluated.
 */
const NO_MODEL = 6;
/**
 * The column holds a resource key for types 1, 2 and 5, and an id for types 3, 4 and 7, which turn
 * the text back into a number.
 */
const modelOf = (id: number): string => String(ActivityShowCfg.ins().getModel(id));
function addClip(group: Group, key: string, x: number, y: number, scale = 1): void {
  group.addChild(withProps(standing(key, 'standfront'), { x, y, scaleX: scale, scaleY: scale, frameRate: FRAME_RATE }));
}

/** How each type of model is drawn. */
const models: Readonly<Record<number, (parts: ModelParts, id: number) => void>> = {
  1: ({ mcGrp }, id) => {
    const offset = ActivityShowCfg.ins().getOffsetY(id);
    addClip(mcGrp, modelOf(id), mcGrp.width / 2 - offset, mcGrp.height - offset, ActivityShowCfg.ins().getScale(id));
  },
  // The offset lifts the particles from the middle: height 400 and offset 50 give y = 150.
  2: ({ mcGrp }, id) => void addParticleToGrp(mcGrp, modelOf(id), 0, mcGrp.height / 2 - ActivityShowCfg.ins().getOffsetY(id)),
  3: ({ tujianItem }, id) => {
    initTujianCardItem1(Number(modelOf(id)), tujianItem);
    show(true, tujianItem);
    // The card is shown for its picture alone, so its button and stars are hidden after it has
    // been filled.
    show(false, tujianItem.activateBtn, tujianItem.starLabel, tujianItem.starImg);
  },
  4: ({ shenyinImg }, id) => {
    const picture = ShenyinUtil.getShenyinBaseImg(Number(modelOf(id)));
    // Anchored at the middle of its bottom edge, so pictures of different heights stand on the
    // same line.
    setImageAndAnchor(shenyinImg, IntfcProxy.getRESHash().getResPath(`resource/image/shenyinbase/${picture}.png`), 0.5, 1);
    show(true, shenyinImg);
  },
  5: ({ mcGrp }, id) => void addMcToGrp(mcGrp, modelOf(id)),
  7: ({ mcGrp }, id) => {
    const scale = ActivityShowCfg.ins().getScale(id);
    const icon = withProps(new Image(), { source: BagCfg.ins().getItemIconUrl(Number(modelOf(id))), width: ICON, height: ICON });
    // The anchor is the middle of the icon, 40 by 40, so scaling keeps it centred: at scale 1.5 it
    // spans 120 pixels around the same point.
    const anchor = { anchorOffsetX: ICON / 2, anchorOffsetY: ICON / 2, scaleX: scale, scaleY: scale };
    mcGrp.addChild(withProps(icon, { x: mcGrp.width / 2, y: mcGrp.height / 2, ...anchor }));
  },
};
