/*
 * Shows who got how much of one red packet, from the data that the panel is opened with. The
 * shares are turned into rows once, with the mark for the best one already decided, so the row
 * renderer compares nothing. The summary mixes two sources: the shares taken and their sum come
 * from the data, the number of shares and the total from the table.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fillMarkup } from '../../../common/fillMarkup';
import { show } from '../../../common/item/cellParts';
import { getAttrTypeImg } from '../../../common/item/uiPrice';
import { fillRole } from '../../../common/rank/person';
import { Activity_FestivalRedPacket } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { ArrayCollection, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { FestivalRedPacketCfg } from './FestivalRedPacketCfg';
import { isThanksgiving } from './looks';

type Packet = Messages['FestivalredpacketLookRes'];
interface Share {
  name: string;
  money: number;
  career: number;
  isBest: boolean;
  moneyIcon: string;
}

/** Who got how much of a red packet. */
export class FestivalRedPacketInfoTipUI extends PanelUILayer<Omit<Packet, 'activityId'> & { activityId?: number }> {
  readonly pskinName = 'festivalRedPacketRecievedInfoUISkin';
  /** The ground, a tap on which closes the tip. */
  declare bgImg: Image;
  declare ganenBgImg: Image;
  declare tianjiangBgImg: Image;
  declare receiverScroller: Scroller;
  declare tipLabel: Label;
  declare moneyLabel: Label;
  declare moneyIcon1: Image;
  declare moneyIcon2: Image;

  protected override initCommon(): void {
    // The data may come without an activity id, and 0 counts as none too; the festival's red
    // packet activity then decides which of the two grounds is shown.
    const thanks = isThanksgiving(this.data.activityId || Activity_FestivalRedPacket);
    this.closesOnTap(this.bgImg);
    show(thanks, this.ganenBgImg);
    show(!thanks, this.tianjiangBgImg);
    const dp = new ArrayCollection(sharesOf(this.data));
    const layout = new VerticalLayout({ gap: 4 });
    this.bindList(this.receiverScroller, { dp, ir: FestivalRedPacketReceivedItem, irsn: 'festival_redpacket_playerinfo_item', layout });
    this.refreshSummary();
  }
  private refreshSummary(): void {
    const { redPacketId, roleInfos } = this.data;
    const cfg = FestivalRedPacketCfg.ins();
    // Starts at 0, so a packet that nobody has opened gives a sum of 0 and not an error.
    const sum = roleInfos.reduce((all, { receivedMoney }) => all + receivedMoney, 0);
    // The order of the values matters to the text: shares taken, shares in all, money handed out
    // so far. Shares of 50 and 60 from a packet for two give 2, 2 and 110.
    this.tipLabel.htmlText = fillMarkup(SN.GS('festival_redpacket_tip_1'), [roleInfos.length, cfg.getNum(redPacketId), sum]);
    this.moneyLabel.text = String(cfg.getMoney(redPacketId));
    // These icons follow the currency in the packet's table row, while the rows of the list take
    // theirs from the type that came with each share.
    this.moneyIcon1.source = this.moneyIcon2.source = getAttrTypeImg(cfg.getAttrType(redPacketId));
  }
}

/** The largest share is marked when nothing more can come; of equal ones the first. */
function sharesOf({ redPacketId, roleInfos }: Pick<Packet, 'redPacketId' | 'roleInfos'>): Share[] {
  // As long as a share is left nobody is marked, since a later one could still be larger.
  const isUsedUp = roleInfos.length === FestivalRedPacketCfg.ins().getNum(redPacketId);
  // For an empty list this is -Infinity, but findIndex then has nothing to search and gives -1, so
  // no row is marked.
  const most = Math.max(...roleInfos.map(({ receivedMoney }) => receivedMoney));
  // Searching for the position, not comparing amounts row by row, keeps the mark to one row: for
  // 60 and 60 it is index 0. The -1 matches no row.
  const best = isUsedUp ? roleInfos.findIndex(({ receivedMoney }) => receivedMoney === most) : -1;
  return roleInfos.map(({ roleName, receivedMoney, roleCareer, type }, i) => ({
    name: roleName,
    money: receivedMoney,
    career: roleCareer,
    isBest: i === best,
    moneyIcon: getAttrTypeImg(type),
  }));
}

export class FestivalRedPacketReceivedItem extends ItemRenderer<Share> {
  declare headImg: Image;
  declare nameLabel: Label;
  declare moneyLabel: Label;
  declare moneyIcon: Image;
  declare bestLab: Label;

  override dataChanged(): void {
    const { name, money, career, isBest, moneyIcon } = this.data;
    fillRole(this, { name, career });
    this.moneyLabel.text = String(money);
    this.moneyIcon.source = moneyIcon;
    this.bestLab.visible = isBest;
    // Set in both cases, so that a row which showed the best share before gets its name back to
    // the middle. The constant stands below the class, which works because this runs only after
    // the module has loaded.
    this.nameLabel.verticalCenter = isBest ? ABOVE_MARK : 0;
  }
}
/** Pixels that the name gives way to the mark below it. */
const ABOVE_MARK = -14;
