/** Answers to requests that the client treats in their own ways, see `statusAnswers.ts`. */
export const Status_Success = 0;
export const Status_Code9 = 9;
export const Status_ProtoNotMatch_22 = 22;
export const Status_ProtoNotMatch_36 = 36;
export const Status_EquipBagCheck_603 = 603;
export const Status_NoTip_604 = 604;
export const Status_NoTip_703 = 703;
export const Status_NoTip_705 = 705;
export const Status_NoTip_900 = 900;
export const Status_Code10652 = 10652;
export const Status_Code11502 = 11502;
export const Status_FlyTrailMember1_11859 = 11859;
export const Status_FlyTrailMember2_11860 = 11860;
export const Status_FlyTrailBoth_11861 = 11861;
