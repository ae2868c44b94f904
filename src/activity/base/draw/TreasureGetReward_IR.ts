import { GainedItem_IR } from '../../../common/reward/GainedItem_IR';

/** A prize. */
export class TreasureGetReward_IR extends GainedItem_IR {}
