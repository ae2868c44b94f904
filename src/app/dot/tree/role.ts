/*
 * Declares the badge trees behind the role, equipment, pet and partner buttons as plain arrays
 * built once on import. Each list is one page or group of tabs, and its rows either hold rules
 * directly or give the name of the list one level down, so a path such as reg_roleUI_Comp,
 * reg_roleUI, reg_roleUI_subEquipUI is followed by name. Because the links are strings, the order
 * of the exports doesn't matter, but a renamed export needs its string changed as well. Rules and
 * lists used in several places are told apart by the arguments beside them.
 */
import * as Aux from '../../../ids/auxTypes';
import { Badge } from '../../../ids/badges';
import * as Func from '../../../ids/functions';
import { Panel_FlyUI } from '../../../ids/panels';
import { comp, dot, gated, visitIn } from '../rows';

/**
 * gated() takes the function id before the badge, whereas comp() starts with the badge. The role
 * page itself has no function id, so only the other three tabs are tied to one.
 */
export const reg_roleUI_Comp = [
  comp(Badge.Role, 'reg_roleUI'),
  gated(Func.Func_ChangeProfession, Badge.ChangeProfession, 'reg_changeProfessionUI'),
  gated(Func.Func_Fly, Badge.Fly, 'reg_flyUI'),
  gated(Func.Func_FmSystem, Badge.FmSystem, 'reg_roleUI_fmSystemUI'),
];
/**
 * Mount and wing share the list reg_subAuxUI, and the third argument says which kind it is for.
 * The pet, partner and tiannv lists below reuse it in the same way, so a change to that list
 * reaches all of them.
 */
export const reg_roleUI = [
  comp(Badge.EquipPage, 'reg_roleUI_subEquipUI'),
  comp(Badge.SkillPage, 'reg_roleUI_subSkillUI'),
  comp(Badge.Mount, 'reg_subAuxUI', Aux.AuxType_mount),
  comp(Badge.Wing, 'reg_subAuxUI', Aux.AuxType_wing),
];
export const reg_equipUI = [
  dot('Dot_equipUI_upQianghuaBtn'),
  dot('Dot_equipUI_upJinglianBtn'),
  dot('Dot_equipUI_upDuanlianBtn'),
  dot('Dot_equipUI_upGemBtn'),
  dot('Dot_equipUI_upShengpinBtn'),
];

/**
 * One skinBtn rule serves three rows, each with its own badge and aux type, and the two must be
 * kept in step: a footprint badge beside AuxType_title would report on titles. MagicDevice groups
 * its two pages inline instead of naming a list.
 */
export const reg_roleUI_subEquipUI = [
  dot('Dot_roleUI_subEquipUI_equipAllBtn'),
  dot('Dot_roleUI_subEquipUI_upgradeBtn'),
  comp(Badge.Looks, [
    dot('Dot_roleUI_subEquipUI_skinBtn', Badge.Title, Aux.AuxType_title),
    dot('Dot_roleUI_subEquipUI_skinBtn', Badge.Fashion, Aux.AuxType_fashion),
    dot('Dot_roleUI_subEquipUI_skinBtn', Badge.Footprint, Aux.AuxType_footprint),
  ]),
  comp(Badge.Talisman, 'reg_roleUI_subEquipUI_talismanUI'),
  comp(Badge.GodEquip, 'reg_roleUI_subEquipUI_godEquipUI'),
  comp(Badge.ShenqiHub, 'reg_roleUI_subEquipUI_shenqiUI'),
  comp(Badge.Lingjie, 'reg_roleUI_subEquipUI_lingjieUI'),
  comp(Badge.Magic, 'reg_magicUI'),
  comp(Badge.Destiny, 'reg_destinyUI'),
  comp(Badge.MagicDevice, [comp(Badge.MagicDeviceStar, 'reg_magicDeviceUI_subStarUI'), comp(Badge.MagicDeviceSlot, 'reg_magicDeviceUI_subSlotUI')]),
  comp(Badge.Tianming, 'reg_roleUI_subEquipUI_tianmingUI'),
];
/**
 * The make rule appears twice, so each row needs an explicit badge to keep the ordinary and better
 * results apart. The other rules occur once and pass none.
 */
export const reg_roleUI_subEquipUI_talismanUI = [
  comp(Badge.TalismanPage, [
    dot('Dot_roleUI_subEquipUI_talismanBtn_subTalismanUI_equip'),
    dot('Dot_roleUI_subEquipUI_talismanBtn_subUpgradeUI_upgradeBtn'),
  ]),
  comp(Badge.TalismanForge, [
    comp(Badge.TalismanTakeApart, [dot('Dot_roleUI_subEquipUI_talismanBtn_subFenjieUI_fenjieBtn')]),
    dot('Dot_roleUI_subEquipUI_talismanBtn_subMakeUI_make', Badge.TalismanMakeOrdinary),
    dot('Dot_roleUI_subEquipUI_talismanBtn_subMakeUI_make', Badge.TalismanMakeBetter),
  ]),
  comp(Badge.TalismanXilian, [dot('Dot_roleUI_subEquipUI_talismanBtn_subXilianUI_xilianBtn')]),
  comp(Badge.TalismanTunshi, [dot('Dot_roleUI_subEquipUI_talismanBtn_subTunshiUI_upgradeBtn')]),
];
export const reg_roleUI_subEquipUI_lingjieUI = [
  comp(Badge.LingjieBase, 'reg_roleUI_subEquipUI_lingjieUI_baseBtn'),
  comp(Badge.LingjieUp, [dot('Dot_roleUI_subEquipUI_subLingjieUI_upBtn')]),
  comp(Badge.LingjieCuilian, [dot('Dot_roleUI_subEquipUI_subLingjieUI_cuilianBtn')]),
  comp(Badge.LingjieFumo, [dot('Dot_roleUI_subEquipUI_subLingjieUI_fumoBtn')]),
];
export const reg_roleUI_subEquipUI_lingjieUI_baseBtn = [
  dot('Dot_roleUI_subEquipUI_subLingjieUI_activeBtn'),
  dot('Dot_roleUI_subEquipUI_subLingjieUI_gongmingBtn'),
  dot('Dot_roleUI_subEquipUI_subLingjieUI_upgradeBtn'),
  dot('Dot_roleUI_subEquipUI_subLingjieUI_makeBtn'),
];
/**
 * Every rule here is used again in reg_changeProfessionUI_godEquipUI, which is why each row names
 * its badge: without it the two pages could not be told apart.
 */
export const reg_roleUI_subEquipUI_godEquipUI = [
  comp(Badge.GodEquipUpgrade, [
    dot('Dot_roleUI_subEquipUI_GodEquipBtn_subUpgradeUI_upgradeBtn', Badge.GodEquipUpgradeBtn),
    dot('Dot_roleUI_subEquipUI_GodEquipBtn_subUpgradeUI_equipAllBtn', Badge.GodEquipEquipAll),
    dot('Dot_roleUI_subEquipUI_GodEquipBtn_subUpgradeUI_fenjieBtn', Badge.GodEquipTakeApart),
  ]),
  comp(Badge.GodEquipXilian, [dot('Dot_roleUI_subEquipUI_GodEquipBtn_subXilianUI_xilianBtn', Badge.GodEquipXilianBtn)]),
  comp(Badge.GodEquipShengjie, [dot('Dot_roleUI_subEquipUI_GodEquipBtn_subShengjieUI_shengjieBtn', Badge.GodEquipShengjieBtn)]),
  dot('Dot_roleUI_subEquipUI_godEquipUI_awakeBtn', Badge.GodEquipAwake),
];
export const reg_roleUI_subEquipUI_shenqiUI = [
  comp(Badge.Shenqi, 'reg_shenqiUI_subShenqiUI'),
  comp(Badge.FiveElements, [dot('Dot_FiveElementsUI_upgrade')]),
  gated(Func.Func_Shenqi344, Badge.ShenqiKun, 'reg_shenqiUI_subKun'),
  gated(Func.Func_WuxingTianshu, Badge.FiveLineBook, 'reg_shenqiUI_subWxts'),
];

export const reg_magicUI = [
  comp(Badge.MagicPage, [dot('Dot_magicUI_subMagicUI_upgrade'), dot('Dot_magicUI_subMagicUI_skinBtn')]),
  comp(Badge.MagicZhenfa, 'reg_magicUI_subZhenfaUI'),
  comp(Badge.MagicRing, 'reg_magicUI_subRingUI'),
  comp(Badge.MagicPower, 'reg_magicUI_subPowerUI'),
];
export const reg_destinyUI = [comp(Badge.PetDestiny, 'reg_destinyUI_subPetDestinyUI')];
export const reg_roleUI_subEquipUI_tianmingUI = [
  comp(Badge.TianmingPage, [
    dot('Dot_tianmingUI_subTianmingUI_upgrade'),
    comp(Badge.TianmingZhenshen, 'reg_tianmingZhenshenUI'),
    comp(Badge.TianmingHuyou, [dot('Dot_tianmingHuyouUI_upgrade')]),
  ]),
  comp(Badge.Qishou, 'reg_tianmingUI_subQishouUI'),
  comp(Badge.Shengqi, 'reg_tianmingUI_subShengqiUI'),
];
/**
 * Despite the prefix of its name, this list hangs under Badge.Syzygy in reg_partnerUI_Comp, and
 * reg_roleUI_subEquipUI has no row for it.
 */
export const reg_roleUI_subEquipUI_syzygyUI = [
  comp(Badge.SyzygyMain, 'reg_roleUI_subEquipUI_syzygyUI_mainBtn'),
  comp(Badge.SyzygyHufu, 'reg_roleUI_subEquipUI_syzygyUI_hufuBtn'),
  comp(Badge.SyzygyFabao, 'reg_roleUI_subEquipUI_syzygyUI_fabaoBtn'),
];

export const reg_changeProfessionUI = [
  dot('Dot_changeProfessionUI_equipAllBtn'),
  dot('Dot_changeProfessionUI_exchange'),
  comp(Badge.ProfessionGodEquip, 'reg_changeProfessionUI_godEquipUI'),
  comp(Badge.Faxiang, 'reg_changeProfessionUI_faxiangUI'),
  comp(Badge.Fuyin, [dot('Dot_changeProfessionUI_FuyinUI_upAllSkillBtn')]),
  comp(Badge.Xiulian, [dot('Dot_changeProfessionUI_XiulianUI_upgradeBtn')]),
];
/**
 * Same six rules as the role page's god equipment, but laid out flat with profession badges and no
 * composites between. A rule added to one list is not picked up by the other.
 */
export const reg_changeProfessionUI_godEquipUI = [
  dot('Dot_roleUI_subEquipUI_GodEquipBtn_subUpgradeUI_upgradeBtn', Badge.ProfessionEquipUpgrade),
  dot('Dot_roleUI_subEquipUI_GodEquipBtn_subUpgradeUI_equipAllBtn', Badge.ProfessionEquipEquipAll),
  dot('Dot_roleUI_subEquipUI_GodEquipBtn_subUpgradeUI_fenjieBtn', Badge.ProfessionEquipTakeApart),
  dot('Dot_roleUI_subEquipUI_GodEquipBtn_subXilianUI_xilianBtn', Badge.ProfessionEquipXilian),
  dot('Dot_roleUI_subEquipUI_GodEquipBtn_subShengjieUI_shengjieBtn', Badge.ProfessionEquipShengjie),
  dot('Dot_roleUI_subEquipUI_godEquipUI_awakeBtn', Badge.ProfessionEquipAwake),
];
export const reg_changeProfessionUI_faxiangUI = [
  comp(Badge.FaxiangUpgrade, 'reg_changeProfessionUI_faxiangUI_upgrade'),
  comp(Badge.FaxiangUpstar, 'reg_changeProfessionUI_faxiangUI_upstar'),
  comp(Badge.FaxiangUpstage, 'reg_changeProfessionUI_faxiangUI_upstage'),
  comp(Badge.FaxiangUpskill, 'reg_changeProfessionUI_faxiangUI_upskill'),
  dot('Dot_faxiang_battle', Badge.FaxiangBattle),
];

/**
 * The exchange group nests a rule and a visit inside FlyPage. Its visit uses visitIn(), which
 * takes the panel id first, then the badge and the function id, and that id is the same Func_Fly
 * that gates the whole tree in reg_roleUI_Comp.
 */
export const reg_flyUI = [
  comp(Badge.FlyEquip, [dot('Dot_flyUI_subFlyEquipUI_upgradeBtn'), dot('Dot_flyUI_subFlyEquipUI_equipAllBtn')]),
  comp(Badge.FlyHuashen, 'reg_flyUI_subFlyHuashenUI'),
  comp(Badge.FlyPage, [
    dot('Dot_flyUI_subFlyUI_upgradeBtn'),
    comp(Badge.FlyExchange, [dot('Dot_flyUI_subFlyUI_exchangeItem'), visitIn(Panel_FlyUI, Badge.FlyExchangeVisit, Func.Func_Fly)]),
    dot('Dot_flyTargetUI_draw'),
  ]),
  comp(Badge.FlyHunli, [dot('Dot_flyUI_subFlyHunliUI_up')]),
  comp(Badge.FlyTalent, [dot('Dot_flyUI_subFlyTalentUI_upTalent')]),
];
export const reg_roleUI_fmSystemUI = [
  comp(Badge.FmSystemZhuling, [dot('Dot_fmSystemUI_zhulingUI_draw')]),
  comp(Badge.FmSystemLingqiao, 'reg_roleUI_fmSystemUI_subLingqiaoUI'),
  comp(Badge.FmSystemJuexue, 'reg_roleUI_fmSystemUI_subJuexueUI'),
  comp(Badge.FmSystemHunyu, 'reg_roleUI_fmSystemUI_subHunyuUI'),
];

/**
 * Pet destiny is not among these tabs: its badge sits in reg_destinyUI, which is reached through
 * the equipment page of the role.
 */
export const reg_petUI = [
  comp(Badge.PetUp, 'reg_petUI_up'),
  comp(Badge.PetSkill, [dot('Dot_petUI_xilianBtn')]),
  comp(Badge.Tongling, 'reg_subAuxUI', Aux.AuxType_tongling),
  comp(Badge.Shouhun, 'reg_subAuxUI', Aux.AuxType_shouhun),
  comp(Badge.PetJiban, 'reg_jibanUI_petJibanUI'),
];
/**
 * Only Xiantong is tied to a function id here. The tiannv list belongs to this hub although its
 * name begins with reg_mainTownUI.
 */
export const reg_partnerUI_Comp = [
  comp(Badge.Partner, 'reg_partnerUI'),
  comp(Badge.TiannvFamily, 'reg_mainTownUI_tiannvUI'),
  gated(Func.Func_Xiantong, Badge.Xiantong, 'reg_xiantongUI'),
  comp(Badge.Xingjun, 'reg_xingjunUI'),
  comp(Badge.Tianxian, 'reg_tianxianUI'),
  comp(Badge.Syzygy, 'reg_roleUI_subEquipUI_syzygyUI'),
  comp(Badge.Yijieshenmo, 'reg_yijieshenmoUI'),
];
export const reg_partnerUI = [
  comp(Badge.PartnerUp, 'reg_partnerUI_up'),
  comp(Badge.PartnerUpstar, 'reg_partnerUI_upstar'),
  comp(Badge.Fazhen, 'reg_subAuxUI', Aux.AuxType_fazhen),
  comp(Badge.Xianwei, 'reg_subAuxUI', Aux.AuxType_xianwei),
  comp(Badge.PartnerIntimacy, [dot('Dot_PartnerUI_IntimacyUI_upgradeBtn')]),
  comp(Badge.PartnerJiban, 'reg_jibanUI_partnerJibanUI'),
];
/**
 * Four tabs use the shared aux list, each with its own type, while the last row is a rule placed
 * directly on the group.
 */
export const reg_mainTownUI_tiannvUI = [
  comp(Badge.Tiannv, 'reg_subAuxUI', Aux.AuxType_tiannv),
  comp(Badge.Xianqi, 'reg_subAuxUI', Aux.AuxType_xianqi),
  comp(Badge.Huanian, 'reg_subAuxUI', Aux.AuxType_huanian),
  comp(Badge.Lingqi, 'reg_subAuxUI', Aux.AuxType_lingqi),
  dot('Dot_tiannvUI_xingliTabBtn'),
];
export const reg_xiantongUI = [
  comp(Badge.XiantongUp, 'reg_xiantongUI_up'),
  comp(Badge.XiantongUpstar, 'reg_xiantongUI_upstar'),
  comp(Badge.XiantongYuhun, 'reg_xiantongUI_yuhun'),
  comp(Badge.XiantongMiji, 'reg_xiantongUI_miji'),
];
/**
 * TianxianXianwei is a separate badge from the Xianwei in reg_partnerUI: this one leads to a list
 * of its own, that one to reg_subAuxUI.
 */
export const reg_tianxianUI = [
  comp(Badge.TianxianPage, 'reg_tianxianUI_tianxianBtn'),
  comp(Badge.TianxianXianwei, 'reg_tianxianUI_xianweiBtn'),
  comp(Badge.TianxianTianzi, 'reg_tianxianUI_tianziBtn'),
  comp(Badge.TianxianHuahun, 'reg_tianxianUI_huahunBtn'),
];
