/*
 * Prepares the client for the panels of invitations, sharing and other marketing gifts. The
 * entries of `samples` share one preparation, which fills the bag and then pushes the state as the
 * server would.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';

/** A role with some friends and a bound phone. */
function playMarketing(): void {
  fillBag();
  server.push('InviteInfoNty', { num: 3, lv: 60 });
  // Gift 1 is already taken, while the three friends above may reach further ones.
  server.push('InviteGiftListNty', { numIds: [1] });
  server.push('H5ActivityNty', { infos: [{ type: 1, isFinish: true }] });
}
const untaken: Sample = { prepare: playMarketing };

export const samples: Record<number, Sample> = {
  [Panel.Panel_AttendGiftUI]: untaken,
  [Panel.Panel_BangPhoneRewardUI]: untaken,
  [Panel.Panel_ClickCollectionUI]: untaken,
  [Panel.Panel_DailyShareUI]: untaken,
  [Panel.Panel_FirstShareRewardUI]: untaken,
  [Panel.Panel_InviteGiftUI]: untaken,
  [Panel.Panel_WeiduanConfirmUI]: untaken,
  [Panel.Panel_WeiduanRewardUI]: untaken,
};
