import { SN } from '../boot/SN';
import { BagCfg } from '../common/item/BagCfg';
import { askInTurn } from '../common/tip/confirm';
import { FcTipMgr } from '../common/tip/FcTipMgr';
import { getQualityTipColorStr } from '../common/uiQuality';
import { fontTag } from '../common/uiRichText';
import { LocalMsg_CQZD_Top1RoleId, LocalMsg_Player_ChangeFC } from '../ids/localMessages';
import type { Messages } from '../ids/messages';
import { KuafuFightMgr } from '../pvp/arena/hegemony/KuafuFightMgr';
import { CQZDMgr } from '../pvp/crossserver/cqzd/CQZDMgr';
import { RoleMgr } from './RoleMgr';

const BUFF_NOTICE_SECONDS = 5;

/** Keys of the values that have no push of their own. */
const Info_CQZDTop1 = 1;
const Info_Logged = 2;
const Info_Chariot = 5;
const Info_FishCaught = 6;
const Info_FisheryBuff = 7;
const Info_FinalFc = 8;

const infos: Readonly<Record<number, (value: number) => void>> = {
  [Info_CQZDTop1]: (roleId) => {
    CQZDMgr.ins().setTop1RoleId(roleId);
    SN.DLM(LocalMsg_CQZD_Top1RoleId);
  },
  [Info_Chariot]: (state) => KuafuFightMgr.ins().setHasBecameCar(state !== 0),
  [Info_FishCaught]: showCatch,
  [Info_FisheryBuff]: showFisheryBuff,
  [Info_FinalFc]: (fc) => {
    const before = RoleMgr.ins().getFinalFC();
    RoleMgr.ins().setFinalFc(fc);
    if (before) FcTipMgr.ins().showTip(fc, fc - before);
    SN.DLM(LocalMsg_Player_ChangeFC);
  },
};

export function onCommonInfoNty({ kvs1, kvs2 }: Messages['CommonInfoNty']): void {
  for (const { ck, cv } of kvs1) infos[ck]?.(cv);
  for (const { ck, cv } of kvs2) if (ck === Info_Logged) console.log('onCommonInfoNty', cv);
}

function showCatch(itemId: number): void {
  const colour = getQualityTipColorStr(BagCfg.ins().getItemQuality(itemId));
  const fish = fontTag(colour, BagCfg.ins().getItemName(itemId));
  SN.AMT(SN.GS('kuafu_fishery_fishing_tip').replace('FISH', () => fish));
}

function showFisheryBuff(): void {
  askInTurn('fisheryBuff', () => ({ msg: SN.GS('kuafu_fishery_buff_tip'), confirmOnly: true, tick: BUFF_NOTICE_SECONDS }));
}
