/*
 * Connects the album's network messages with TujianMgr. A request entry names the message, builds
 * its body from the caller's arguments and, where album state changes, writes the result into the
 * manager; the dot events listed with it concern the badges. The pushed info replaces the album's
 * stars, drawn rewards and active bonds as a whole.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Dot from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { TujianMgr } from './TujianMgr';

type Card = { cardId: number };

/** The album. While an activation is told, the manager names its card, so that a panel can show it. */
export class TujianMsgHdlr extends MsgHdlr {
  /**
   * Activation, reward and bond replies are applied from the request's own arguments, while an
   * upgrade takes card and star from the reply. Decomposing writes nothing here, since spare
   * copies and fragments are counted from the bag.
   */
  static override requests = {
    [Net.NetMsg_TUJIAN_TuJianActive]: request(
      'TuJianActiveReq',
      ({ cardId }: Card) => ({ cardId }),
      (_reply, { cardId }) => {
        // The card enters the album at FIRST_STAR before its id is published, so a panel that
        // reads the id finds the card already active.
        TujianMgr.ins().activeTujian(cardId);
        TujianMgr.ins().setTmpActiveCardId(cardId);
      },
      { after: () => TujianMgr.ins().setTmpActiveCardId(-1), dots: [[Dot.DotEvent_TuJianActive]] },
    ),
    [Net.NetMsg_TUJIAN_TuJianUpgrade]: request(
      'TuJianUpgradeReq',
      ({ cardId }: Card) => ({ cardId }),
      ({ cardId, star }) => TujianMgr.ins().setStar(cardId, star),
      [[Dot.DotEvent_TuJianUpgrade]],
    ),
    [Net.NetMsg_TUJIAN_TuJianDecompose]: request('TuJianDecomposeReq', ({ cardIds }: { cardIds: number[] }) => ({ cardIds })),
    [Net.NetMsg_TUJIAN_TuJianReward]: request(
      'TuJianRewardReq',
      ({ awardId }: { awardId: number }) => ({ awardId }),
      (_reply, { awardId }) => TujianMgr.ins().markAwardDraw(awardId),
      [[Dot.DotEvent_TuJianReward]],
    ),
    [Net.NetMsg_TUJIAN_TuJianJibanActive]: request(
      'TuJianJibanActiveReq',
      ({ id }: { id: number }) => ({ id }),
      (_reply, { id }) => TujianMgr.ins().markJibanActive(id),
      [[Dot.DotEvent_TuJianJibanActive]],
    ),
  };
  static override pushes = {
    // every badge of the album hears of activations
    [Net.NetMsg_TUJIAN_onTuJianInfoNty]: push('TuJianInfoNty', (info) => TujianMgr.ins().init(info), [[Dot.DotEvent_TuJianActive]]),
  };
}
