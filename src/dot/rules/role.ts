/*
 * Decides the badges of the role windows: slot upgrades, wearing equipment, level-up, skins,
 * change of profession and the two equipment shops. Each rule names what should make it look
 * again, by events, items or the source of a piece, and a test that reads the managers at that
 * moment. Most rules have a fixed badge; the skin rule takes the skin type from its row instead. A
 * new condition in a test also needs its event or item in the same rule, or the badge keeps its
 * old state.
 */
import { rule } from '../../app/dot/rule';
import { GlobalUtil } from '../../common/GlobalUtil';
import { AuxUtil } from '../../growth/aux1/AuxUtil';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';
import * as Func from '../../ids/functions';
import { Shop_AwakeEquip } from '../../ids/shops';
import { EquipMgr, type GrowthKind } from '../../role/equip/EquipMgr';
import { EquipUtil } from '../../role/equip/EquipUtil';
import { isEquipDotActive, upstageBreakItemId, upstarItemId } from '../../role/equip/rankUp';
import { EquipmentTypeList, EquipSrc_Awake, EquipSrc_Role } from '../../role/equip/slots';
import { affordableRun, costItemOf, upgradeLimit } from '../../role/equip/slotUpgrade';
import { AwakeGoldEquipMgr } from '../../role/profession/AwakeGoldEquipMgr';
import { AwakeGoldEquipUtil } from '../../role/profession/AwakeGoldEquipUtil';
import { FuyinMgr } from '../../role/profession/FuyinMgr';
import { XiulianCfg } from '../../role/profession/XiulianCfg';
import { XiulianMgr } from '../../role/profession/XiulianMgr';
import { RoleMgr } from '../../role/RoleMgr';
import { skinLine } from '../../role/skin/SkinLine';
import { ShopMgr } from '../../shop/base/ShopMgr';

/** Every kind looks at the slot that strengthening would raise first. */
function canRaiseSlots(kind: GrowthKind): boolean {
  // A slot at its limit gives no badge, whatever is held. Otherwise the run of steps that can be
  // paid must hold at least one; an empty run means that even the first step costs too much.
  const slot = EquipMgr.ins().getMinLvQianghuaType();
  return !upgradeLimit(kind, slot) && affordableRun(kind, slot).length > 0;
}
/**
 * Shared by the kinds that are paid with an item. Its id comes from costItemOf, so a change of
 * that item wakes the badge.
 */
const raisedWithItems = (kind: GrowthKind, dotType: number): ReturnType<typeof rule<[]>> =>
  rule(
    () => ({
      events: [Event.DotEvent_PlayerUpgrade, Event.DotEvent_EquipUpgradeChange],
      items: [costItemOf(kind)],
      test: () => canRaiseSlots(kind),
    }),
    dotType,
  );

/**
 * Strengthening has its own rule because it listens to coins instead of an item and can be hidden
 * by the player. The setting has its own event, so switching it takes effect without waiting for
 * another change.
 */
export const Dot_equipUI_upQianghuaBtn = rule(
  () => ({
    events: [Event.DotEvent_PlayerUpgrade, Event.DotEvent_CoinChange, Event.DotEvent_EquipUpgradeChange, Event.DotEvent_HideDotSettingChange],
    test: () => !EquipMgr.ins().getHideDotFlag() && canRaiseSlots('qianghua'),
  }),
  Badge.EquipUpQianghua,
);
export const Dot_equipUI_upJinglianBtn = raisedWithItems('jinglian', Badge.EquipUpJinglian);
export const Dot_equipUI_upDuanlianBtn = raisedWithItems('duanlian', Badge.EquipUpDuanlian);
export const Dot_equipUI_upGemBtn = raisedWithItems('gem', Badge.EquipUpGem);
/**
 * A slot needs the star item or the break item depending on its rank, so the rule watches both.
 * One ready slot among all types is enough.
 */
export const Dot_equipUI_upShengpinBtn = rule(
  () => ({
    func: Func.Func_EquipShengpin,
    events: [Event.DotEvent_PlayerUpgrade, Event.DotEvent_RoleEquipChange],
    items: [upstarItemId(), upstageBreakItemId()],
    test: () => EquipmentTypeList.some(isEquipDotActive),
  }),
  Badge.EquipUpShengpin,
);

/**
 * The level counts as well as the bag: a piece already in the bag may become wearable when the
 * role rises. With own, changes to pieces of other sources do not wake this badge.
 */
export const Dot_roleUI_subEquipUI_equipAllBtn = rule(
  () => ({
    events: [Event.DotEvent_EquipBagChange, Event.DotEvent_RoleEquipChange, Event.DotEvent_PlayerUpgrade, Event.DotEvent_RoleTransfer],
    own: [EquipSrc_Role],
    test: () => EquipmentTypeList.some((slot) => EquipMgr.ins().canEquipable(slot)),
  }),
  Badge.EquipAll,
);
/** The badge needs more experience than the level takes; exactly enough does not light it. */
function canLevelUp(): boolean {
  const role = RoleMgr.ins();
  const limits = GlobalUtil.ins();
  // The upper limit is excluded and the lower one included: with limits of 40 and 60, levels 40 to
  // 59 can light the badge.
  return role.getLv() < limits.getMaxLv() && role.getLv() >= limits.getAutoUpLv() && role.getExp() > role.getExpUp();
}
export const Dot_roleUI_subEquipUI_upgradeBtn = rule(
  () => ({ events: [Event.DotEvent_PlayerUpgrade, Event.DotEvent_ExpChange], test: canLevelUp }),
  Badge.EquipLevelUp,
);
/** A skin of the type can be activated or raised. */
export const Dot_roleUI_subEquipUI_skinBtn = rule((firstType: number) => {
  // The line and its skin ids are read once for the type and serve both the item list and the
  // test.
  const line = skinLine(firstType);
  const skinIds = line.cfg.getAllSkinCnfIds();
  return {
    func: AuxUtil.auxType2FuncId(firstType),
    events: [Event.DotEvent_PlayerUpgrade],
    items: skinIds.map((skinId) => line.cfg.getSkinItemId(skinId)),
    // An owned skin can still light the badge through canRaise, and one skin is enough.
    test: () => skinIds.some((skinId) => line.canActivate(skinId) || line.canRaise(skinId)),
  };
});

/**
 * This badge owns awakened pieces only, so ordinary role equipment does not wake it.
 */
export const Dot_changeProfessionUI_equipAllBtn = rule(
  () => ({
    func: Func.Func_ChangeProfession,
    events: [Event.DotEvent_EquipBagChange, Event.DotEvent_ChangeProfessionEquip],
    own: [EquipSrc_Awake],
    test: () => AwakeGoldEquipUtil.canEquipAny(),
  }),
  Badge.ChangeProfessionEquipAll,
);
export const Dot_changeProfessionUI_exchange = rule(
  () => ({
    func: Func.Func_ChangeProfession,
    events: [Event.DotEvent_ChangeProfessionEquip, Event.DotEvent_PlayerUpgrade],
    items: [ShopMgr.getMgr(Shop_AwakeEquip).getAwakeGoldEquipItemId()],
    // The profession is checked before the slots, so a role that has not changed it gets no badge
    // even when it holds the item.
    test: () => RoleMgr.ins().hasChangeProfession() && EquipmentTypeList.some((slot) => EquipUtil.checkAwakeGoldEquipDotImg(slot)),
  }),
  Badge.ChangeProfessionExchange,
);
export const Dot_changeProfessionUI_FuyinUI_upAllSkillBtn = rule(
  () => ({
    func: Func.Func_Fuyin,
    events: [Event.DotEvent_FuyinUpgrade, Event.DotEvent_PlayerUpgrade, Event.DotEvent_BagItemChange],
    // With every skill at its highest level the upgrade list is not built; an empty list means
    // that nothing can be raised now.
    test: () => !FuyinMgr.ins().isAllSkillMaxLv() && FuyinMgr.ins().getUpAllSkillData().length > 0,
  }),
  Badge.FuyinUpAllSkill,
);
export const Dot_changeProfessionUI_XiulianUI_upgradeBtn = rule(
  () => ({
    func: Func.Func_Xiulian,
    events: [Event.DotEvent_XiulianUpgrade, Event.DotEvent_BagItemChange],
    // One entry that can go up is enough.
    test: () =>
      XiulianCfg.ins()
        .getAllIds()
        .some((id) => XiulianMgr.ins().canUp(id)),
  }),
  Badge.XiulianUpgrade,
);

/** Gold pieces that nobody wears can be traded in. */
export const Dot_equipShopUI_subEquipShopUI_getSourceBtn = rule(
  () => ({
    func: Func.Func_EquipShop,
    events: [Event.DotEvent_EquipBagChange, Event.DotEvent_RoleEquipChange],
    own: [EquipSrc_Role],
    // A piece counts only while it is owned and not worn, which is why both the bag and the worn
    // equipment are listened to.
    test: () =>
      EquipMgr.ins()
        .getAllGoldEquip()
        .some(({ id }) => !EquipMgr.ins().isEquipedById(id)),
  }),
  Badge.EquipShopSource,
);
/**
 * The same check for awakened pieces, which have their own source, their own event and their own
 * record of what is worn.
 */
export const Dot_equipShopUI_subAwakeEquipShopUI_getSourceBtn = rule(
  () => ({
    func: Func.Func_AwakeEquipShop,
    events: [Event.DotEvent_EquipBagChange, Event.DotEvent_ChangeProfessionEquip],
    own: [EquipSrc_Awake],
    test: () =>
      EquipMgr.ins()
        .getAllAwakeEquip()
        .some(({ id }) => !AwakeGoldEquipMgr.ins().isAwakeGoldEquipedById(id)),
  }),
  Badge.AwakeEquipShopSource,
);
