import { VerNoCfg } from '../login/VerNoCfg';
import { pageFlags, serverCnf } from './page';

/** Seconds. */
export const getLoadingSceneTimeout = (): number => Number(pageFlags().LOADING_SCENE_TIMEOUT) || 60;
export const getCreateRoleTick = (): number => Number(pageFlags().CREATE_ROLE_TICK) || 60;
/** Negative: nothing is loaded behind the create-role screen. */
export const getCRLoadResTick = (): number => Number(pageFlags().CR_LOAD_RES_TICK ?? -1);

/** 1 off, 2 on. */
export const getEuiLazySourceMode = (): number => Number(pageFlags().EUI_LAZY_SOURCE_MODE ?? 0);
/** 0 for where the skin has them. */
export const getNoticeBtnPosX = (): number => Number(pageFlags().NOTICE_BTN_POS_X ?? 0);
export const getCreateRoleGiftBgImg = (): string => pageFlags().CREATE_ROLE_GIFT_BG_IMG ?? '';
export const getVerTipColor = (): number => VerNoCfg.ins().getVerTipColor();
/** Yuan; 0 for the table's prices. */
export const getTestRechargePrice = (): number => Number(pageFlags().TEST_RECHARGE_PRICE ?? 0);
export const getRechargeProductIdKey = (): string => serverCnf().PRODUCT_ID_KEY ?? 'product_id';
export const getWXPayOpenLv = (): number => Number(pageFlags().WX_PAY_OPEN_LV ?? 0);
/** Minutes since the role was made. */
export const getWXPayRegMin = (): number => Number(pageFlags().WX_PAY_REG_MIN ?? 0);
export const getWXKDPAY_IOSMODE = (): number => Number(pageFlags().WXKDPAY_IOSMODE ?? 0);
export const getQRCode = (): string => serverCnf().QR_CODE ?? '';

/** The map that is really loaded. */
export const mapIdTransform = (mapId: number): number => pageFlags().MAPID_TRANSFORM?.[mapId] ?? mapId;
