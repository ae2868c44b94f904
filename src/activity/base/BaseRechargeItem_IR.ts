import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';

/** A target for recharging. */
export class BaseRechargeItem_IR extends ClaimRow_IR {}
