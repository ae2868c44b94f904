import { PetCaptureMgr } from '../battle/PetCaptureMgr';
import { MsgHdlr, push, request } from '../boot/MsgHdlr';
import { NetMsg_PETCAPTURE_onPetCaptureInfoNty, NetMsg_PETCAPTURE_PetCapture } from '../ids/netMessages';

/** pending: all but the capture */
export class PetCaptureMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_PETCAPTURE_PetCapture]: request('PetCaptureReq', undefined, ({ isSuc }) => PetCaptureMgr.ins().setIsSuc(isSuc)),
  };
  static override pushes = { [NetMsg_PETCAPTURE_onPetCaptureInfoNty]: push('PetCaptureInfoNty', (info) => PetCaptureMgr.ins().init(info)) };
}
