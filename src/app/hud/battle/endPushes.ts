/*
 * Tells the player about events that ended while the result could not be shown. Each row of
 * `endPushes` joins three steps for one event: read the held notice, clear it, show it.
 * `showMissedEnds` walks the rows in order, so several results may be opened in one call. Most
 * results go to a reward panel through `inPanel`; a new event needs just another row.
 */
import { SN } from '../../../boot/SN';
import { ConfirmUI } from '../../../common/tip/ConfirmUI';
import { GuildBossMgr } from '../../../guild/GuildBossMgr';
import { GuildEliteMgr } from '../../../guild/GuildEliteMgr';
import { GuildWarMgr } from '../../../guild/GuildWarMgr';
import * as Panel from '../../../ids/panels';
import { KuafuBossMgr } from '../../../pve/KuafuBossMgr';
import { KuafuFisheryMgr } from '../../../pve/KuafuFisheryMgr';
import { KuafuFightMgr } from '../../../pvp/arena/KuafuFightMgr';
import { BLCXMgr } from '../../../pvp/crossserver/BLCXMgr';
import { CQZDMgr } from '../../../pvp/crossserver/CQZDMgr';
import { HJXBMgr } from '../../../pvp/crossserver/HJXBMgr';
import { TTBZMgr } from '../../../pvp/crossserver/TTBZMgr';
import { XLSLMgr } from '../../../pvp/crossserver/XLSLMgr';
import { UILayerMgr } from '../../UILayerMgr';

/** An event that ended while the player was elsewhere: what its manager holds of it, and how it is told. */
interface EndPush {
  /**
   * Null means that nothing is waiting; the row is then skipped.
   */
  get: () => object | null;
  clear: () => void;
  /**
   * `any`, because each row's notice has a shape of its own; the compiler does not check that
   * `get` and `show` of a row fit together.
   */
  show: (nty: any) => void;
}
/**
 * Builds a `show` for one panel. The panel finds the notice under `key`: with 'cqzd_end_nty' it is
 * opened with { cqzd_end_nty: nty }, so the key must be the one that the panel reads. As a const
 * it has to stand above the table, which calls it while being built.
 */
const inPanel =
  (panel: number, key: string) =>
  (nty: object): void =>
    UILayerMgr.ins().loadUILayer(panel, { [key]: nty });
const FISHERY_TICK = 5;

// oxfmt-ignore
const endPushes: readonly EndPush[] = [
  { get: () => CQZDMgr.ins().getCqzdEndNty(), clear: () => CQZDMgr.ins().clearCqzdEndNty(), show: inPanel(Panel.Panel_CQZDRewardUI, 'cqzd_end_nty') },
  { get: () => KuafuBossMgr.ins().getKFBossEndNty(), clear: () => KuafuBossMgr.ins().clearKFBossEndNty(), show: inPanel(Panel.Panel_KuafuBossRewardUI, 'kfboss_end_nty') },
  { get: () => GuildBossMgr.ins().getGuildBossEndNty(), clear: () => GuildBossMgr.ins().clearGuildBossEndNty(), show: inPanel(Panel.Panel_GuildBossRewardUI, 'guildboss_end_nty') },
  { get: () => GuildWarMgr.ins().getGuildWarEndNty(), clear: () => GuildWarMgr.ins().clearGuildWarEndNty(), show: inPanel(Panel.Panel_GuildWarRewardUI, 'guildwar_end_nty') },
  { get: () => KuafuFightMgr.ins().getKuafuFightEndNty(), clear: () => KuafuFightMgr.ins().clearKuafuFightEndNty(), show: inPanel(Panel.Panel_KuafuFightRewardUI, 'kuafufight_end_nty') },
  { get: () => XLSLMgr.ins().getXLSLEndNty(), clear: () => XLSLMgr.ins().clearXLSLEndNty(), show: inPanel(Panel.Panel_XLSLRewardUI, 'xiuluo_end_nty') },
  { get: () => KuafuFisheryMgr.ins().getKuafuFisheryEndNty(), clear: () => KuafuFisheryMgr.ins().clearKuafuFisheryEndNty(), show: showFisheryEnd },
  { get: () => HJXBMgr.ins().getHJXBEndNty(), clear: () => HJXBMgr.ins().clearHJXBEndNty(), show: inPanel(Panel.Panel_HJXBRewardUI, 'huanjing_end_nty') },
  { get: () => TTBZMgr.ins().getTTBZEndNty(), clear: () => TTBZMgr.ins().clearTTBZEndNty(), show: showTTBZEnd },
  { get: () => GuildEliteMgr.ins().getEndNty(), clear: () => GuildEliteMgr.ins().clearEndNty(), show: inPanel(Panel.Panel_GuildEliteRewardUI, 'act_end_nty') },
  { get: () => BLCXMgr.ins().getEndNty(), clear: () => BLCXMgr.ins().clearEndNty(), show: inPanel(Panel.Panel_BLCXRewardUI, 'act_end_nty') },
];

/**
 * Asks through the common confirm panel and uses nothing of the notice. A function declaration is
 * hoisted, so the table above can name it.
 */
function showFisheryEnd(): void {
  const question = ConfirmUI.toConfirmData(
    SN.GS('kuafu_fishery_close_tip'),
    null,
    null,
    null,
    null,
    undefined,
    true,
    undefined,
    undefined,
    FISHERY_TICK,
  );
  UILayerMgr.ins().loadUILayer(Panel.Panel_ConfirmUI, question);
}
/**
 * The notice itself picks the panel, so `inPanel` is called only now; both panels read the same
 * key.
 */
function showTTBZEnd(nty: { isFinals: boolean }): void {
  inPanel(nty.isFinals ? Panel.Panel_TTBZRewardFinalUI : Panel.Panel_TTBZRewardUI, 'tianting_end_nty')(nty);
}

/** Each is shown once. */
export function showMissedEnds(): void {
  for (const { get, clear, show } of endPushes) {
    const nty = get();
    if (!nty) continue;
    // Cleared before it is shown, so a second call, even one made while the panel opens, no longer
    // finds it.
    clear();
    show(nty);
  }
}
