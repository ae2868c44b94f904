import { MsgHdlr, request } from '../boot/MsgHdlr';
import { NetMsg_PETCAPTURE_PetCapture } from '../ids/netMessages';

/** pending: all but the capture */
export class PetCaptureMsgHdlr extends MsgHdlr {
  static override requests = { [NetMsg_PETCAPTURE_PetCapture]: request('PetCaptureReq') };
}
