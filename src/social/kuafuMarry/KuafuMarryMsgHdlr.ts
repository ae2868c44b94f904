/*
 * Carries the traffic of the wedding between server and client. The requests name what a player
 * can ask for, and only two of them, the submission of score and the purchase of a blessing, take
 * a payload. The pushes run the other way: each hands its message to KuafuMarryMgr, where the
 * panels read it later, so no state is kept here.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_CrossMarryUserInfo } from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { KuafuMarryMgr } from './KuafuMarryMgr';

/** Ways to submit score: bought with gold, or all that was gathered. */
export const Submit_Gold = 1;
export const Submit_All = 2;

export class KuafuMarryMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_KUAFUMARRY_CommitScore]: request('CommitScoreReq', (p: { type: typeof Submit_Gold | typeof Submit_All }) => p),
    [Net.NetMsg_KUAFUMARRY_UpSceneScore]: request('UpSceneScoreReq'),
    [Net.NetMsg_KUAFUMARRY_BuyBlessingItem]: request('BuyBlessingItemReq', (p: { itemId: number }) => p),
    [Net.NetMsg_KUAFUMARRY_VieBuyBlessingLog]: request('VieBuyBlessingLogReq'),
    [Net.NetMsg_KUAFUMARRY_VieMarryRank]: request('VieMarryRankReq'),
    [Net.NetMsg_KUAFUMARRY_CrossMarryEnroll]: request('CrossMarryEnrollReq'),
  };
  /**
   * Every push replaces its part of the manager's state instead of adding to it. The ranking is
   * not among them: it comes as the reply to a request, and the panel that asked uses it.
   */
  static override pushes = {
    [Net.NetMsg_KUAFUMARRY_onCrossMarryActInfoNty]: push('CrossMarryActInfoNty', (event) => KuafuMarryMgr.ins().initActInfo(event), [
      [DotEvent_CrossMarryUserInfo], // rewards wait only while the event runs
    ]),
    [Net.NetMsg_KUAFUMARRY_onCrossMarryUserInfoNty]: push('CrossMarryUserInfoNty', (info) => KuafuMarryMgr.ins().initUserInfo(info), {
      dotsFirst: [[DotEvent_CrossMarryUserInfo]],
    }),
    [Net.NetMsg_KUAFUMARRY_onMarrySceneInfoNty]: push('MarrySceneInfoNty', (scene) => KuafuMarryMgr.ins().initSceneInfo(scene)),
    [Net.NetMsg_KUAFUMARRY_onMarryRoleInfoNty]: push('MarryRoleInfoNty', (info) => KuafuMarryMgr.ins().setMarryRoleInfo(info)),
    [Net.NetMsg_KUAFUMARRY_onCrossMarryCDNty]: push('CrossMarryCDNty', ({ cd }) => KuafuMarryMgr.ins().setChallengeTime(cd)),
  };
}
