/*
 * Feeds a goal list with the rewards of the layer table. Each callback gets a row id and looks up
 * that row together with the progress in HJTXMgr, so state and text follow the same count.
 */
import { SN } from '../../../boot/SN';
import { claimBy, goal, type GoalLine } from '../../../common/claim/GoalLine';
import { fillMarkup } from '../../../common/fillMarkup';
import { NetMsg_HJTX_GetLayerAward } from '../../../ids/netMessages';
import { HJTXCfg } from './HJTXCfg';
import { HJTXMgr } from './HJTXMgr';

const REACHED = '#0B9C00';
const MISSING = '#F40002';

/** Rewards for the layers of the illusion that were passed. */
export const layerRewards: GoalLine = {
  ids: () =>
    HJTXCfg.ins()
      .getLayerCfgs()
      .map(({ id }) => id),
  state: (id) => goal(HJTXMgr.ins().getLayerNum(), HJTXCfg.ins().getLayerCfg(id)?.layer_cnt, HJTXMgr.ins().isReceivedAward(id)),
  reward: (id) => HJTXCfg.ins().getLayerCfg(id)?.reward ?? [],
  text(id) {
    const passed = HJTXMgr.ins().getLayerNum();
    // A missing row needs 0 and so counts as reached. With 3 of 5 layers passed the text ends in
    // (3/5) in the MISSING colour, with 5 in the REACHED one.
    const need = HJTXCfg.ins().getLayerCfg(id)?.layer_cnt ?? 0;
    return `${fillMarkup(SN.GS('hjtx_layeraward_title'), [need])} <font color="${passed >= need ? REACHED : MISSING}">(${passed}/${need})</font>`;
  },
  claim: (cfgId) => claimBy(NetMsg_HJTX_GetLayerAward, { cfgId }),
};
