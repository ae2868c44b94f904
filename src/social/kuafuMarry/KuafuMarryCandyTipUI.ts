import { RedPacketBaseTipUI } from '../../activity/base/RedPacketBaseTipUI';
import { RedPacket_WeddingCandy, RedPacketUtil } from '../../activity/misc/redPacket/RedPacketUtil';

/** The wedding candies that were in what the player caught. */
export class KuafuMarryCandyTipUI extends RedPacketBaseTipUI {
  protected override initCommon(): void {
    super.initCommon();
    this.moneyIcon.source = RedPacketUtil.getPacketImgStr(RedPacket_WeddingCandy);
  }
}
