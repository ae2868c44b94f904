import * as Aux from '../../../ids/auxTypes';
import * as Func from '../../../ids/functions';
import { Panel_FlyUI } from '../../../ids/panels';
import { comp, dot, gated, visitIn } from '../rows';

export const reg_roleUI_Comp = [
  comp(1, 'reg_roleUI'),
  gated(Func.Func_ChangeProfession, 1140, 'reg_changeProfessionUI'),
  gated(Func.Func_Fly, 1258, 'reg_flyUI'),
  gated(Func.Func_FmSystem, 1413, 'reg_roleUI_fmSystemUI'),
];
export const reg_roleUI = [
  comp(93, 'reg_roleUI_subEquipUI'),
  comp(94, 'reg_roleUI_subSkillUI'),
  comp(95, 'reg_subAuxUI', Aux.AuxType_mount),
  comp(96, 'reg_subAuxUI', Aux.AuxType_wing),
];
export const reg_equipUI = [
  dot('Dot_equipUI_upQianghuaBtn'),
  dot('Dot_equipUI_upJinglianBtn'),
  dot('Dot_equipUI_upDuanlianBtn'),
  dot('Dot_equipUI_upGemBtn'),
  dot('Dot_equipUI_upShengpinBtn'),
];

export const reg_roleUI_subEquipUI = [
  dot('Dot_roleUI_subEquipUI_equipAllBtn'),
  dot('Dot_roleUI_subEquipUI_upgradeBtn'),
  comp(100, [
    dot('Dot_roleUI_subEquipUI_skinBtn', 99, Aux.AuxType_title),
    dot('Dot_roleUI_subEquipUI_skinBtn', 101, Aux.AuxType_fashion),
    dot('Dot_roleUI_subEquipUI_skinBtn', 102, Aux.AuxType_footprint),
  ]),
  comp(103, 'reg_roleUI_subEquipUI_talismanUI'),
  comp(130, 'reg_roleUI_subEquipUI_godEquipUI'),
  comp(142, 'reg_roleUI_subEquipUI_shenqiUI'),
  comp(118, 'reg_roleUI_subEquipUI_lingjieUI'),
  comp(143, 'reg_magicUI'),
  comp(144, 'reg_destinyUI'),
  comp(1375, [comp(1376, 'reg_magicDeviceUI_subStarUI'), comp(1377, 'reg_magicDeviceUI_subSlotUI')]),
  comp(145, 'reg_roleUI_subEquipUI_tianmingUI'),
];
export const reg_roleUI_subEquipUI_talismanUI = [
  comp(104, [dot('Dot_roleUI_subEquipUI_talismanBtn_subTalismanUI_equip'), dot('Dot_roleUI_subEquipUI_talismanBtn_subUpgradeUI_upgradeBtn')]),
  comp(107, [
    comp(108, [dot('Dot_roleUI_subEquipUI_talismanBtn_subFenjieUI_fenjieBtn')]),
    dot('Dot_roleUI_subEquipUI_talismanBtn_subMakeUI_make', 110),
    dot('Dot_roleUI_subEquipUI_talismanBtn_subMakeUI_make', 111),
  ]),
  comp(114, [dot('Dot_roleUI_subEquipUI_talismanBtn_subXilianUI_xilianBtn')]),
  comp(116, [dot('Dot_roleUI_subEquipUI_talismanBtn_subTunshiUI_upgradeBtn')]),
];
export const reg_roleUI_subEquipUI_lingjieUI = [
  comp(119, 'reg_roleUI_subEquipUI_lingjieUI_baseBtn'),
  comp(120, [dot('Dot_roleUI_subEquipUI_subLingjieUI_upBtn')]),
  comp(121, [dot('Dot_roleUI_subEquipUI_subLingjieUI_cuilianBtn')]),
  comp(122, [dot('Dot_roleUI_subEquipUI_subLingjieUI_fumoBtn')]),
];
export const reg_roleUI_subEquipUI_lingjieUI_baseBtn = [
  dot('Dot_roleUI_subEquipUI_subLingjieUI_activeBtn'),
  dot('Dot_roleUI_subEquipUI_subLingjieUI_gongmingBtn'),
  dot('Dot_roleUI_subEquipUI_subLingjieUI_upgradeBtn'),
  dot('Dot_roleUI_subEquipUI_subLingjieUI_makeBtn'),
];
/** The reroll rule knows the ordinary reroll by its number 137. */
export const reg_roleUI_subEquipUI_godEquipUI = [
  comp(132, [
    dot('Dot_roleUI_subEquipUI_GodEquipBtn_subUpgradeUI_upgradeBtn', 135),
    dot('Dot_roleUI_subEquipUI_GodEquipBtn_subUpgradeUI_equipAllBtn', 136),
    dot('Dot_roleUI_subEquipUI_GodEquipBtn_subUpgradeUI_fenjieBtn', 138),
  ]),
  comp(133, [dot('Dot_roleUI_subEquipUI_GodEquipBtn_subXilianUI_xilianBtn', 137)]),
  comp(131, [dot('Dot_roleUI_subEquipUI_GodEquipBtn_subShengjieUI_shengjieBtn', 139)]),
  dot('Dot_roleUI_subEquipUI_godEquipUI_awakeBtn', 134),
];
export const reg_roleUI_subEquipUI_shenqiUI = [
  comp(1241, 'reg_shenqiUI_subShenqiUI'),
  comp(1068, [dot('Dot_FiveElementsUI_upgrade')]),
  gated(Func.Func_Shenqi344, 1370, 'reg_shenqiUI_subKun'),
  gated(Func.Func_WuxingTianshu, 1462, 'reg_shenqiUI_subWxts'),
];

export const reg_magicUI = [
  comp(1293, [dot('Dot_magicUI_subMagicUI_upgrade'), dot('Dot_magicUI_subMagicUI_skinBtn')]),
  comp(1294, 'reg_magicUI_subZhenfaUI'),
  comp(1295, 'reg_magicUI_subRingUI'),
  comp(1300, 'reg_magicUI_subPowerUI'),
];
export const reg_destinyUI = [comp(1364, 'reg_destinyUI_subPetDestinyUI')];
export const reg_roleUI_subEquipUI_tianmingUI = [
  comp(1242, [dot('Dot_tianmingUI_subTianmingUI_upgrade'), comp(1246, 'reg_tianmingZhenshenUI'), comp(1247, [dot('Dot_tianmingHuyouUI_upgrade')])]),
  comp(1243, 'reg_tianmingUI_subQishouUI'),
  comp(1244, 'reg_tianmingUI_subShengqiUI'),
];
export const reg_roleUI_subEquipUI_syzygyUI = [
  comp(1383, 'reg_roleUI_subEquipUI_syzygyUI_mainBtn'),
  comp(1384, 'reg_roleUI_subEquipUI_syzygyUI_hufuBtn'),
  comp(1385, 'reg_roleUI_subEquipUI_syzygyUI_fabaoBtn'),
];

export const reg_changeProfessionUI = [
  dot('Dot_changeProfessionUI_equipAllBtn'),
  dot('Dot_changeProfessionUI_exchange'),
  comp(1143, 'reg_changeProfessionUI_godEquipUI'),
  comp(1144, 'reg_changeProfessionUI_faxiangUI'),
  comp(1152, [dot('Dot_changeProfessionUI_FuyinUI_upAllSkillBtn')]),
  comp(1153, [dot('Dot_changeProfessionUI_XiulianUI_upgradeBtn')]),
];
export const reg_changeProfessionUI_godEquipUI = [
  dot('Dot_roleUI_subEquipUI_GodEquipBtn_subUpgradeUI_upgradeBtn', 1147),
  dot('Dot_roleUI_subEquipUI_GodEquipBtn_subUpgradeUI_equipAllBtn', 1150),
  dot('Dot_roleUI_subEquipUI_GodEquipBtn_subUpgradeUI_fenjieBtn', 1151),
  dot('Dot_roleUI_subEquipUI_GodEquipBtn_subXilianUI_xilianBtn', 1149),
  dot('Dot_roleUI_subEquipUI_GodEquipBtn_subShengjieUI_shengjieBtn', 1146),
  dot('Dot_roleUI_subEquipUI_godEquipUI_awakeBtn', 1145),
];
export const reg_changeProfessionUI_faxiangUI = [
  comp(1154, 'reg_changeProfessionUI_faxiangUI_upgrade'),
  comp(1155, 'reg_changeProfessionUI_faxiangUI_upstar'),
  comp(1156, 'reg_changeProfessionUI_faxiangUI_upstage'),
  comp(1157, 'reg_changeProfessionUI_faxiangUI_upskill'),
  dot('Dot_faxiang_battle', 1164),
];

export const reg_flyUI = [
  comp(1259, [dot('Dot_flyUI_subFlyEquipUI_upgradeBtn'), dot('Dot_flyUI_subFlyEquipUI_equipAllBtn')]),
  comp(1262, 'reg_flyUI_subFlyHuashenUI'),
  comp(1265, [
    dot('Dot_flyUI_subFlyUI_upgradeBtn'),
    comp(1266, [dot('Dot_flyUI_subFlyUI_exchangeItem'), visitIn(Panel_FlyUI, 1268, Func.Func_Fly)]),
    dot('Dot_flyTargetUI_draw'),
  ]),
  comp(1270, [dot('Dot_flyUI_subFlyHunliUI_up')]),
  comp(1272, [dot('Dot_flyUI_subFlyTalentUI_upTalent')]),
];
export const reg_roleUI_fmSystemUI = [
  comp(1414, [dot('Dot_fmSystemUI_zhulingUI_draw')]),
  comp(1416, 'reg_roleUI_fmSystemUI_subLingqiaoUI'),
  comp(1418, 'reg_roleUI_fmSystemUI_subJuexueUI'),
  comp(1420, 'reg_roleUI_fmSystemUI_subHunyuUI'),
];

export const reg_petUI = [
  comp(293, 'reg_petUI_up'),
  comp(294, [dot('Dot_petUI_xilianBtn')]),
  comp(295, 'reg_subAuxUI', Aux.AuxType_tongling),
  comp(296, 'reg_subAuxUI', Aux.AuxType_shouhun),
  comp(183, 'reg_jibanUI_petJibanUI'),
];
export const reg_partnerUI_Comp = [
  comp(4, 'reg_partnerUI'),
  comp(15, 'reg_mainTownUI_tiannvUI'),
  gated(Func.Func_Xiantong, 9, 'reg_xiantongUI'),
  comp(11, 'reg_xingjunUI'),
  comp(12, 'reg_tianxianUI'),
  comp(146, 'reg_roleUI_subEquipUI_syzygyUI'),
  comp(13, 'reg_yijieshenmoUI'),
];
export const reg_partnerUI = [
  comp(300, 'reg_partnerUI_up'),
  comp(301, 'reg_partnerUI_upstar'),
  comp(302, 'reg_subAuxUI', Aux.AuxType_fazhen),
  comp(303, 'reg_subAuxUI', Aux.AuxType_xianwei),
  comp(777, [dot('Dot_PartnerUI_IntimacyUI_upgradeBtn')]),
  comp(184, 'reg_jibanUI_partnerJibanUI'),
];
export const reg_mainTownUI_tiannvUI = [
  comp(309, 'reg_subAuxUI', Aux.AuxType_tiannv),
  comp(310, 'reg_subAuxUI', Aux.AuxType_xianqi),
  comp(311, 'reg_subAuxUI', Aux.AuxType_huanian),
  comp(312, 'reg_subAuxUI', Aux.AuxType_lingqi),
  dot('Dot_tiannvUI_xingliTabBtn'),
];
export const reg_xiantongUI = [
  comp(650, 'reg_xiantongUI_up'),
  comp(651, 'reg_xiantongUI_upstar'),
  comp(652, 'reg_xiantongUI_yuhun'),
  comp(653, 'reg_xiantongUI_miji'),
];
export const reg_tianxianUI = [
  comp(1228, 'reg_tianxianUI_tianxianBtn'),
  comp(1229, 'reg_tianxianUI_xianweiBtn'),
  comp(1230, 'reg_tianxianUI_tianziBtn'),
  comp(1231, 'reg_tianxianUI_huahunBtn'),
];
