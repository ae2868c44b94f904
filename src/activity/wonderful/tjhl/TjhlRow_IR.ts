import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';

/** Rewards of these activities have a cell skin of their own. */
export class TjhlRow_IR extends ClaimRow_IR {
  protected override readonly strip = { irsn: 'resource/custom_skins/item/reward_item24.exml', gap: 8 };
}
