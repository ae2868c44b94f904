import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { Badge } from '../../ids/badges';
import type { Button } from '../../platform/ui/controls';
import * as Friend from './FriendMgr';
import { SubFriendUI } from './SubFriendUI';

export const Tab_Attention = 115;
export const Tab_Fans = 116;
export const Tab_Black = 117;
export const Tab_Recommend = 118;

export class FriendUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'friendUISkin';
  declare attentionBtn: Button;
  declare fansBtn: Button;
  declare blackBtn: Button;
  declare recommendBtn: Button;
  protected override readonly tabSound = false;

  protected override createTabs(): Tab[] {
    const tab = (id: number, button: Button, friendType: number): Tab => ({ id, button, page: () => new SubFriendUI({ friendType }) });
    return [
      tab(Tab_Attention, this.attentionBtn, Friend.Friend_Attention),
      tab(Tab_Fans, this.fansBtn, Friend.Friend_Fans),
      tab(Tab_Black, this.blackBtn, Friend.Friend_Black),
      tab(Tab_Recommend, this.recommendBtn, Friend.Friend_Recommend),
    ];
  }
  protected override get firstTab(): number {
    const wanted = this.data?.tabType ?? 0;
    return this.tabTypes.includes(wanted) ? wanted : Tab_Attention;
  }
  protected override regDots(): void {
    super.regDots();
    this.regDot(Badge.FriendGift, this.fansBtn);
  }
}
