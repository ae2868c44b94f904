import { MathUtil } from '../../../engine/MathUtil';
import { single } from '../../../platform/single';
import { withProps } from '../../../platform/withProps';
import { BaseParam } from '../../BaseParam';
import { BCUtil } from '../../BCUtil';
import { masked } from '../../../engine/mask';
import { Op_CreateRole, OPTimeCtrl } from '../../OPTimeCtrl';
import { PlatformUtil } from '../../PlatformUtil';
import { SceneMgr } from '../../SceneMgr';
import { SN } from '../../SN';
import { PhpStatisticsUtil } from '../../stat/PhpStatisticsUtil';
import { LoginNoticeCfg } from '../LoginNoticeCfg';
import { returnToLogin } from './entry';
import { LMMAndLoginClient } from './mainMod';
import { askOrGiveUp } from './patience';

/** Without a screen for it: new players are in the game at once. */
export function randCreateRole(): void {
  PhpStatisticsUtil.delayPost_BeforeRegister('create_role_interface');
  PhpStatisticsUtil.post_EnterCreateRoleUI();
  PhpStatisticsUtil.post_ClickCreateRoleBtn();
  const sex = MathUtil.randInRange(1, 2);
  const race = MathUtil.randInRange(1, 2);
  LoginNoticeCfg.ins().getRandomFullName(sex, (name) => createRole(name, sex + 2 * (race - 1), true));
}

/** While the server makes a role: it would refuse a second one, and that would throw the player out of the first. */
const making = single(() => ({ isAsked: false }));

/** The career is the profession, 1 to 4. */
export function createRole(name: string, career: number, isRand: boolean): void {
  if (making().isAsked) return;
  making().isAsked = true;
  console.log('LoginLogic.createRole1', name, career, isRand, BCUtil.getLocalTimeInMs());
  PhpStatisticsUtil.post_ReqCreateRole();
  const about = aboutPlayer();
  const message = withProps(SN.PBMSG('CreateRoleReq'), { roleName: name, career, params: Object.values(about), isRand });
  console.log('createRole2', JSON.stringify(masked(about)));
  const answered = (status: number, reply?: { info: { roleId: number; roleName: string } | null }): void => {
    mayAskAgain();
    PhpStatisticsUtil.post_FinishCreateRole();
    console.log('LoginLogic.createRole CreateRoleRes');
    if (status || !reply?.info) refused();
    else created(reply.info);
  };
  askOrGiveUp('CreateRoleReq', message, answered, mayAskAgain);
}
function mayAskAgain(): void {
  making().isAsked = false;
  OPTimeCtrl.ins().clearTime(Op_CreateRole);
}
/** The server takes the values alone, in this order. */
const aboutPlayer = (): Record<string, string> => ({
  platName: PlatformUtil.getPlatName(),
  sdkName: PlatformUtil.getSDKName(),
  channelId: String(PlatformUtil.getChannelId()),
  account: PlatformUtil.getChannelUserName(),
  imei: PlatformUtil.getImei(),
  systemType: PlatformUtil.getSystemTypeStr(),
  deviceModel: PlatformUtil.getDeviceModel(),
  deviceVersion: PlatformUtil.getDeviceVersion(),
  totalMem: PlatformUtil.getTotalMem(),
  availMem: PlatformUtil.getAvailMem(),
});

function refused(): void {
  SN.AMTK('login_creat_role_fail');
  returnToLogin();
}
function created({ roleId, roleName }: { roleId: number; roleName: string }): void {
  BaseParam.NEED_NOTIFY_SDK_CREATE_ROLE = true;
  PlatformUtil.setRoleId(roleId);
  PlatformUtil.setRoleName(roleName);
  SceneMgr.ins().popCreateRoleSceneBySceneType();
  LMMAndLoginClient(roleId);
}
