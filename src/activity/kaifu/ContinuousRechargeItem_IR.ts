import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';

/** A number of days in a row. */
export class ContinuousRechargeItem_IR extends ClaimRow_IR {}
