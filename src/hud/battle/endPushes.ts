import { SN } from '../../boot/SN';
import { askInTurn } from '../../common/tip/confirm';
import { GuildBossMgr } from '../../guild/boss/GuildBossMgr';
import { GuildEliteMgr } from '../../guild/elite/GuildEliteMgr';
import { GuildWarMgr } from '../../guild/war/GuildWarMgr';
import * as Panel from '../../ids/panels';
import { KuafuBossMgr } from '../../pve/mapBoss/KuafuBossMgr';
import { KuafuFisheryMgr } from '../../pve/fishery/KuafuFisheryMgr';
import { KuafuFightMgr } from '../../pvp/arena/hegemony/KuafuFightMgr';
import { BLCXMgr } from '../../pvp/crossserver/blcx/BLCXMgr';
import { CQZDMgr } from '../../pvp/crossserver/cqzd/CQZDMgr';
import { HJXBMgr } from '../../pvp/crossserver/hjxb/HJXBMgr';
import { TTBZMgr } from '../../pvp/crossserver/ttbz/TTBZMgr';
import { XLSLMgr } from '../../pvp/crossserver/xlsl/XLSLMgr';
import { openInTurn } from '../../app/popups';

/** Shows the end push that a manager holds, and only once. */
const held =
  <Mgr, Nty>(Manager: { ins(): Mgr }, get: (mgr: Mgr) => Nty | null, clear: (mgr: Mgr) => void, show: (nty: Nty) => void) =>
  (): void => {
    const nty = get(Manager.ins());
    if (!nty) return;
    clear(Manager.ins());
    show(nty);
  };
const inPanel =
  (panel: number, key: string) =>
  (nty: unknown): void =>
    openInTurn(panel, { [key]: nty });
/** Seconds until the notice closes by itself. */
const FISHERY_TICK = 5;

/** Of events that ended while the player was away from the world map. */
export function showMissedEnds(): void {
  // oxfmt-ignore
  const ends = [
    held(CQZDMgr, (mgr) => mgr.getCqzdEndNty(), (mgr) => mgr.clearCqzdEndNty(), inPanel(Panel.Panel_CQZDRewardUI, 'cqzd_end_nty')),
    held(KuafuBossMgr, (mgr) => mgr.getKFBossEndNty(), (mgr) => mgr.clearKFBossEndNty(), inPanel(Panel.Panel_KuafuBossRewardUI, 'kfboss_end_nty')),
    held(GuildBossMgr, (mgr) => mgr.getGuildBossEndNty(), (mgr) => mgr.clearGuildBossEndNty(), inPanel(Panel.Panel_GuildBossRewardUI, 'guildboss_end_nty')),
    held(GuildWarMgr, (mgr) => mgr.getGuildWarEndNty(), (mgr) => mgr.clearGuildWarEndNty(), inPanel(Panel.Panel_GuildWarRewardUI, 'guildwar_end_nty')),
    held(KuafuFightMgr, (mgr) => mgr.getKuafuFightEndNty(), (mgr) => mgr.clearKuafuFightEndNty(), inPanel(Panel.Panel_KuafuFightRewardUI, 'kuafufight_end_nty')),
    held(XLSLMgr, (mgr) => mgr.getXLSLEndNty(), (mgr) => mgr.clearXLSLEndNty(), inPanel(Panel.Panel_XLSLRewardUI, 'xiuluo_end_nty')),
    held(KuafuFisheryMgr, (mgr) => mgr.getKuafuFisheryEndNty(), (mgr) => mgr.clearKuafuFisheryEndNty(), showFisheryEnd),
    held(HJXBMgr, (mgr) => mgr.getHJXBEndNty(), (mgr) => mgr.clearHJXBEndNty(), inPanel(Panel.Panel_HJXBRewardUI, 'huanjing_end_nty')),
    held(TTBZMgr, (mgr) => mgr.getTTBZEndNty(), (mgr) => mgr.clearTTBZEndNty(), showTTBZEnd),
    held(GuildEliteMgr, (mgr) => mgr.getEndNty(), (mgr) => mgr.clearEndNty(), inPanel(Panel.Panel_GuildEliteRewardUI, 'act_end_nty')),
    held(BLCXMgr, (mgr) => mgr.getEndNty(), (mgr) => mgr.clearEndNty(), inPanel(Panel.Panel_BLCXRewardUI, 'act_end_nty')),
  ];
  for (const show of ends) show();
}

function showFisheryEnd(): void {
  askInTurn('fisheryEnd', () => ({ msg: SN.GS('kuafu_fishery_close_tip'), confirmOnly: true, tick: FISHERY_TICK }));
}
function showTTBZEnd(nty: { isFinals: boolean }): void {
  inPanel(nty.isFinals ? Panel.Panel_TTBZRewardFinalUI : Panel.Panel_TTBZRewardUI, 'tianting_end_nty')(nty);
}
