import { PetCaptureMgr } from '../battle/PetCaptureMgr';
import { MsgHdlr, push, request } from '../boot/MsgHdlr';
import { DotEvent_ActivityPetJiban } from '../ids/dotEvents';
import * as Net from '../ids/netMessages';
import { PetJibanMgr } from './jiban/PetJibanMgr';

/** Wild pets that can be captured, and the bonds between pets. */
export class PetCaptureMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_PETCAPTURE_PetCapture]: request('PetCaptureReq', undefined, ({ isSuc }) => PetCaptureMgr.ins().setIsSuc(isSuc)),
    [Net.NetMsg_PETJIBAN_ActivityPetJiban]: request('activityPetJibanReq', (p: { jibanId: number }) => p, undefined, [[DotEvent_ActivityPetJiban]]),
  };
  static override pushes = {
    [Net.NetMsg_PETCAPTURE_onPetCaptureInfoNty]: push('PetCaptureInfoNty', (info) => PetCaptureMgr.ins().init(info)),
    [Net.NetMsg_PETJIBAN_onPetJibanNty]: push('petJibanNty', ({ jibanIds }) => PetJibanMgr.ins().initActiveIds(jibanIds), [
      [DotEvent_ActivityPetJiban],
    ]),
  };
}
