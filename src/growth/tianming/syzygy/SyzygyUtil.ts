/*
 * Answers what a supporting companion is worth: its score, its attributes and the score of its
 * passive skills. The kind of companion picks an entry in `supporters`, and that entry knows which
 * manager to ask and what comes on top of the levels. For attributes, a new map with life, attack
 * and defence goes to the entry's `more`, which adds to that same map through `addAll` and hands
 * it back. A kind without an entry has an empty name and a score of 0. The remaining methods set
 * up unit slots and choose pictures of amulets.
 */
import { SN } from '../../../boot/SN';
import { gameObjectType2AuxType } from '../../../common/gameObjects';
import type { AttrPairs } from '../../../common/growth/fcSums';
import { show } from '../../../common/item/cellParts';
import { picture } from '../../../common/picture';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../../ids/attrTypes';
import { AuxType_partner, AuxType_pet, AuxType_tianxian, AuxType_xiantong, AuxType_xingjun } from '../../../ids/auxTypes';
import { PetNeidanCfg } from '../../../pet/neidan/PetNeidanCfg';
import { PetNeidanMgr } from '../../../pet/neidan/PetNeidanMgr';
import { PartnerIntimacyUtil } from '../../../pet/partner/PartnerIntimacyUtil';
import { single } from '../../../platform/single';
import type { UnitSlot } from '../../../pve/adventure/lineup/unitSlots';
import { TSLXUtil } from '../../../pve/adventure/tslx/TSLXUtil';
import { toAttrPairs } from '../../aux2/attrVals';
import { Aux2Mgr } from '../../aux2/Aux2Mgr';
import { XjSbFulingCfg } from '../../aux2/fuling/XjSbFulingCfg';
import { XjSbFulingMgr } from '../../aux2/fuling/XjSbFulingMgr';
import { XingjunUtil } from '../../aux2/xingjun/XingjunUtil';
import { SyzygyCfg } from './SyzygyCfg';

/** Kinds of supporters, as `GameObjectTypeList` numbers them. */
export const Supporter_Pet = 2;
const Supporter_Tianxian = 4;
const Supporter_Xingjun = 9;
const Supporter_Partner = 11;
const Supporter_Xiantong = 15;

type Attrs = Map<number, number>;
interface Supporter {
  name: string;
  fc: (typeId: number) => number;
  /** What it has beside its levels. */
  more?: (attrs: Attrs, typeId: number) => Attrs;
}
/**
 * The entries hold functions, so managers are looked up at each call and `SyzygyUtil`, declared
 * further down, is not touched while the module loads. A partner's score has its intimacy added
 * here. Kinds without `more` give their three basic attributes unchanged.
 */
const supporters: Readonly<Record<number, Supporter>> = {
  [Supporter_Pet]: {
    name: '宠物',
    fc: (id) => Aux2Mgr.ins().getMgr(AuxType_pet).getFc(id),
    more: (attrs, id) => SyzygyUtil.getPetNeidanAttr(attrs, id),
  },
  [Supporter_Tianxian]: {
    name: '天仙',
    fc: (id) => Aux2Mgr.ins().getMgr(AuxType_tianxian).getTianxianFc(id),
    more: (attrs, id) => SyzygyUtil.geTianxianHuahunAttr(attrs, id),
  },
  [Supporter_Xingjun]: {
    name: '星君',
    fc: (id) => Aux2Mgr.ins().getMgr(AuxType_xingjun).getXingjunFc(id),
    more: (attrs, id) => SyzygyUtil.getXingjunShenbingAttr(attrs, id),
  },
  [Supporter_Partner]: { name: '伙伴', fc: (id) => Aux2Mgr.ins().getMgr(AuxType_partner).getFc(id) + PartnerIntimacyUtil.calOneFc(id) },
  [Supporter_Xiantong]: { name: '仙童', fc: (id) => Aux2Mgr.ins().getMgr(AuxType_xiantong).getXiantongFc(id) },
};

/**
 * The empty string at index 0 lets a quality from 1 to 5 serve as the index: quality 3 gives
 * `skill_hufu_quality3`.
 */
const skillHufuIconList = ['', ...[1, 2, 3, 4, 5].map((quality) => `skill_hufu_quality${quality}`)];
const attrHufuIconList = ['', ...[1, 2, 3, 4, 5].map((quality) => `attr_hufu_quality${quality}`)];

/** The companions that support a fusion beast, and the pictures of amulets. */
export class SyzygyUtil {
  static ins = single(() => new SyzygyUtil());

  static getObjectTypeName(type: number): string {
    return SN.GS(supporters[type]?.name ?? '');
  }
  static loadTeamAuxComp(comp: UnitSlot, type: number, typeId: number): void {
    TSLXUtil.initTeamAuxComp(comp, type, typeId, false);
  }
  static initTeamAuxComp(comp: UnitSlot, flag: boolean): void {
    TSLXUtil.initTeamAuxComp1(comp, flag);
    // Hidden after the shared set-up, so these parts end up invisible whatever that set-up did
    // with them.
    show(false, comp.selectImg, comp.dotImg, comp.nameLabel, comp.lvLabel, comp.lockImg);
  }

  static getAttrsByGameObjectType(_hetiId: number, type: number, typeId: number): Attrs {
    const mgr = Aux2Mgr.ins().getMgr(gameObjectType2AuxType(type));
    // The map is new at each call, so the `more` functions may change it in place without touching
    // a manager's data.
    const attrs: Attrs = new Map([
      [AttrType_Hp, mgr.getUpHp(typeId)],
      [AttrType_Atk, mgr.getUpAtk(typeId)],
      [AttrType_Defense, mgr.getUpDef(typeId)],
    ]);
    return supporters[type]?.more?.(attrs, typeId) ?? attrs;
  }
  static getPetNeidanAttr(attrs: Attrs, petId: number): Attrs {
    const cfg = PetNeidanCfg.ins();
    const mgr = PetNeidanMgr.ins();
    for (const slot of cfg.getNeidanIds()) {
      // A slot with nothing equipped gives false before any id is read, and the next line skips
      // it.
      const neidan = mgr.hasEquipedNeidan(petId, slot) && mgr.getPetNeidanById(mgr.getNeidanEquipedId(petId, slot));
      if (neidan) addAll(attrs, cfg.attrsOf(neidan));
    }
    return attrs;
  }
  static getXingjunShenbingAttr(attrs: Attrs, xingjunId: number): Attrs {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_xingjun);
    const mgr = Aux2Mgr.ins().getMgr(AuxType_xingjun);
    const made = mgr.getZiZhiPromoteCnt(xingjunId);
    // Places count from 1 up to and including `SHENBING_ATTR_NUM`, and the same promotion count
    // applies to each of them.
    for (let place = 1; place <= XingjunUtil.SHENBING_ATTR_NUM; place++) addAll(attrs, [cfg.getShenbingAttr(xingjunId, made, place)]);
    const types = XjSbFulingCfg.ins()
      .getSkillIds()
      .map((skillId) => XjSbFulingCfg.ins().getSkillTypeById(skillId));
    // The type of a skill serves as the attribute type of its sum. Should two skills share a type,
    // the sum for that type is added twice.
    return addAll(
      attrs,
      types.map((type) => [type, XjSbFulingMgr.ins().getAttrValueSumByParams(xingjunId, type)]),
    );
  }
  static geTianxianHuahunAttr(attrs: Attrs, tianxianId: number): Attrs {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_tianxian);
    const mgr = Aux2Mgr.ins().getMgr(AuxType_tianxian);
    // Two sources are added one after the other: the upgrades made so far and the attributes of
    // the present stage. An attribute found in both is summed.
    addAll(attrs, toAttrPairs(mgr.getHuahunUpgradeAttrs(tianxianId)));
    return addAll(attrs, cfg.getHuahunUpstageAttrs(tianxianId, mgr.getHuahunStage(tianxianId)));
  }

  /** The passive skills of these kinds count for the score. */
  isJisuanBeidongSkillFc(type: number): boolean {
    return type === Supporter_Pet || type === Supporter_Xiantong;
  }
  static getFcByParams(_any: unknown, type: number, typeId: number): number {
    return supporters[type]?.fc(typeId) ?? 0;
  }
  static getGameObjectBeiDongSKillPing(type: number, typeId: number): number {
    // Other kinds leave with 0 here, before their managers are asked for passive skills.
    if (!SyzygyUtil.ins().isJisuanBeidongSkillFc(type)) return 0;
    const auxType = gameObjectType2AuxType(type);
    const cfg = Aux2Mgr.ins().getCfg(auxType);
    const skills = Aux2Mgr.ins().getMgr(auxType).getPassiveSkillIds(typeId);
    // Each skill is scored by its level alone, and a companion without passive skills comes to 0.
    return skills.reduce((sum, skillId) => sum + SyzygyCfg.ins().getZhuzhanBDSkillScore(cfg.getPassiveSkillLv(skillId)), 0);
  }

  static getHufuIconUrl(quality: number, isPercent = false): string {
    // A quality outside 1 to 5 leaves the picture name empty instead of undefined.
    return picture('heti', (isPercent ? skillHufuIconList : attrHufuIconList)[quality] ?? '');
  }
}

/** Pairs without a type are places that hold nothing. */
function addAll(attrs: Attrs, pairs: AttrPairs): Attrs {
  // Adds to the given map instead of replacing: with 500 under type 1, the pairs [1, 100] and [1,
  // 50] leave 650, and [0, 70] is passed over. An attribute not yet in the map starts from 0.
  for (const [type, value] of pairs) if (type > 0) attrs.set(type, (attrs.get(type) ?? 0) + value);
  return attrs;
}
