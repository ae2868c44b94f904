import { PanelRow } from '../../app/PanelRow';
import { setImageAndAnchor } from '../../boot/ui/images';
import { showClaim } from '../../common/claim/showClaim';
import { show } from '../../common/item/cellParts';
import type { RewardList } from '../../common/item/records';
import { rewardStrip } from '../../common/item/rewardStrip';
import { lettering } from '../../common/picture';
import { NetMsg_RECHARGE_MOLCardReward } from '../../ids/netMessages';
import type { Button, Group, Image, Parts, Scroller } from '../../platform/ui/controls';
import { RechargeMostoneMgr } from '../recharge/RechargeMostoneMgr';
import type { Card } from './cards';
import type { CardEntry } from './CardTabUI';
import { FuliMoonCardCfg } from './FuliMoonCardCfg';

/** Privileges, the gift of the activation, or one picture. */
const ROW_GIFT = 4;
const ROW_PICTURE = 5;
/** How far a row moves down that has fewer than three privileges. */
const SHORT_ROW = 20;
/** The gift while each recharge brings stones. */
const GIFT_WITH_STONES = 3;

type ByType = (type: number) => string;
/** How one kind of row looks. */
export interface RowLook {
  title: ByType;
  /** Two for each privilege, the amount over the name. */
  images: readonly ByType[];
  icon: ByType;
  detail(type: number): readonly string[];
  /** The one picture; without it the skin has its own. */
  image?: ByType;
}

/** A row of the month card or the card for life. */
export abstract class CardRow_IR extends PanelRow<CardEntry> {
  declare titleImg: Image;
  declare fuliGrp: Group;
  declare fuliGrpList: Parts<Group, 3>;
  declare fuliImgList: Parts<Image, 6>;
  declare iconImg: Image;
  declare fuliImg: Image;
  declare giftGrp: Group;
  declare rewardScroller: Scroller;
  declare drawBtn: Button;
  declare dotImg: Image;
  protected abstract readonly card: Card;
  protected abstract readonly look: RowLook;
  private privilegesY = 0;
  /** The rewards' places: where each name stands below its amount. */
  private places: readonly number[] = [];

  /** The row of the gift that comes next. */
  protected abstract get giftId(): number;

  protected override onUIComplete(): void {
    this.privilegesY = this.fuliGrp.y;
    this.places = this.fuliImgList.map(({ y }) => y);
    this.bindTap(this.drawBtn, () => this.draw());
  }

  override dataChanged(): void {
    const { type } = this.data;
    this.titleImg.source = lettering(this.look.title(type));
    show(type < ROW_GIFT, this.fuliGrp, this.iconImg);
    show(type === ROW_GIFT, this.giftGrp);
    show(type >= ROW_PICTURE, this.fuliImg);
    if (type < ROW_GIFT) this.showPrivileges(type);
    else if (type === ROW_GIFT) this.showGift();
    else if (this.look.image) this.fuliImg.source = lettering(this.look.image(type));
  }
  private showPrivileges(type: number): void {
    const count = this.look.detail(type).length;
    this.fuliGrpList.forEach((group, i) => show(i < count, group));
    this.fuliGrp.y = this.privilegesY + (count < 3 ? SHORT_ROW : 0);
    this.fuliImgList.forEach((image, i) => (image.source = lettering(this.look.images[i]?.(type) ?? '')));
    this.centreLoneNames();
    setImageAndAnchor(this.iconImg, this.look.icon(type), 0.5, 0.5);
  }
  /** A name without an amount stands in the middle of its group. */
  private centreLoneNames(): void {
    const images = this.fuliImgList;
    for (let i = 0; i < images.length; i += 2) {
      const [amount, name] = this.places.slice(i, i + 2);
      images[i + 1].y = images[i].source ? name : (amount + name) / 2;
    }
  }

  private get reward(): RewardList {
    const cfg = FuliMoonCardCfg.ins();
    return RechargeMostoneMgr.ins().isOpen() ? cfg.getMostoneRewardById(GIFT_WITH_STONES) : cfg.getRewardById(this.giftId);
  }
  private showGift(): void {
    rewardStrip(this.rewardScroller, this.reward, { irsn: 'reward_item11', gap: 8 });
    showClaim({ draw: this.drawBtn, dot: this.dotImg }, this.card.hasGift() ? 'ready' : 'locked');
  }
  private draw(): void {
    this.requestOnce(NetMsg_RECHARGE_MOLCardReward, { rechargeId: this.card.rechargeId });
  }
}
