import { MsgHdlr, request } from '../boot/MsgHdlr';
import { IntfcProxy } from '../engine/IntfcProxy';
import { NetMsg_GM_Cmd } from '../ids/netMessages';

/** What a tester types into the chat. */
export class GmMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_GM_Cmd]: request(
      'GMCommandReq',
      ({ cmd }: { cmd: string }) => ({ roleId: IntfcProxy.getGameData().player?.roleId as number, sequent: 1, content: `#${cmd}` }),
      (reply, { cmd }) => {
        if (cmd.includes('printAttr')) console.log('handle gm res:', reply.status, reply.content);
      },
    ),
  };
}
