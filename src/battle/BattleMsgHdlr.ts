import { MsgHdlr, push, request } from '../boot/MsgHdlr';
import { SN } from '../boot/SN';
import * as Net from '../ids/netMessages';
import { BattleAssembler } from './BattleAssembler';

/** A battle arrives as its start, its start skills, each round with its actions, and its end. */
export class BattleMsgHdlr extends MsgHdlr {
  static override requests = {
    /** Says something over a watched fight. */
    [Net.NetMsg_BATTLE_ChatSend]: request('BattleChatSendReq', (p: { msg: string }) => p),
  };
  static override pushes = {
    [Net.NetMsg_BATTLE_onBattleStartNty]: push('BattleStartNty', (msg) => BattleAssembler.ins().onBattleStart(msg)),
    [Net.NetMsg_BATTLE_onBattleStartSkillNty]: push('BattleStartSkillNty', (msg) => BattleAssembler.ins().onBattleStartSkill(msg)),
    [Net.NetMsg_BATTLE_onBattleNewRoundNty]: push('BattleNewRoundNty', (msg) => BattleAssembler.ins().onNewRound(msg)),
    [Net.NetMsg_BATTLE_onBattleRoundStartSkillNty]: push('BattleRoundStartSkillNty', (msg) => BattleAssembler.ins().onRoundStartSkill(msg)),
    [Net.NetMsg_BATTLE_onBattleActionNty]: push('BattleActionNty', (msg) => BattleAssembler.ins().onAction(msg)),
    [Net.NetMsg_BATTLE_onBattleEndRoundNty]: push('BattleEndRoundNty', (msg) => BattleAssembler.ins().onEndRound(msg)),
    [Net.NetMsg_BATTLE_onBattleEndNty]: push('BattleEndNty', (msg) => BattleAssembler.ins().onBattleEnd(msg)),
  };
  static override notifies = {
    /** The client is through with a battle whose result it will not show. */
    [Net.NetMsg_BATTLE_BattleEndNtf]: (): void => SN.SPO('BattleEndNtf', SN.PBMSG('BattleEndNtf')),
  };
}
