import { PhpUtil } from '../../engine/PhpUtil';
import { Clock } from '../../platform/Clock';
import { outside } from '../../platform/outside';
import { single } from '../../platform/single';
import { BaseParam } from '../BaseParam';
import { BCUtil } from '../BCUtil';
import { hostBridge } from '../platform/DebugPlatform';
import { PlatformUtil } from '../PlatformUtil';

type Form = Record<string, string | number>;
/** Reports without haste leave the network to what the player waits for, in ms. */
const DELAY_MS = 1000;
/** Kept on the device: it has registered before. */
const REGISTERED = 'finish_register';

const state = single(() => ({
  _has_reg_statis: new Set<string>(),
  _has_before_register: new Set<string>(),
  /** From the next start on, so that the first run reports its whole way. */
  hasBeforeRegisterFinish: outside.store.get(REGISTERED) === 'true',
  hasRegisterFinish: outside.store.get(REGISTERED) === 'true',
  held: [] as [url: string, form: Form][],
}));
const step = (name: string) => (): void => PhpStatisticsUtil.post_RegisterStatis(name);

/** Tells the platform how far a new player has come; each step once a run, and nobody waits for it. */
export class PhpStatisticsUtil {
  static post_StartLoginAuth = step('start_login_auth');
  static post_FinishLoginAuth = step('finish_login_auth');
  static post_EnterCreateRoleUI = step('enter_create_role_ui');
  static post_ClickCreateRoleBtn = step('click_create_role_btn');
  static post_ReqCreateRole = step('req_create_role');
  static post_FinishCreateRole = step('finish_create_role');
  static post_StartLoadMainMod = step('start_load_mainmod');
  static post_FinishLoadMainMod = step('finish_load_mainmod');
  static post_StartLoadDefResJson = step('start_load_def_res_json');
  static post_StartLoading = step('start_loading');
  static post_FinishLoading = step('finish_loading');
  static post_StartLoadTheme = step('start_load_theme');
  static post_FinishLoadTheme = step('finish_load_theme');
  static post_FinishLoadUIGrp = step('finish_load_ui_grp');
  static post_GetLastLoginServerSuccess = step('get_last_login_server_success');
  static post_GetLatestServerSuccess = step('get_latest_server_success');
  static post_DrawCreateRoleGift = step('draw_create_role_gift');
  static post_Exec1stTast = step('exec_1st_task');
  static post_Exec2ndTast = step('exec_2nd_task');
  static post_Finish1stTast = step('finish_1st_task');
  static post_Finish2ndTast = step('finish_2nd_task');

  /** Once a device: how long the start and the log-in took. */
  static post_FinishRegister(): void {
    if (PlatformUtil.isNoPhpStat() || state().hasRegisterFinish) return;
    state().hasRegisterFinish = true;
    outside.store.set(REGISTERED, 'true');
    BaseParam.STARTUP_END_TIME ||= BCUtil.getLocalTime();
    BaseParam.REGISTER_END_TIME ||= BCUtil.getLocalTime();
    const { STARTUP_BEGIN_TIME, STARTUP_END_TIME, REGISTER_BEGIN_TIME, REGISTER_END_TIME } = BaseParam;
    send('web/api/register_statis.php', {
      ...getEncryptionParamRegister(),
      state: 'finish_register',
      ac: 'finish_register',
      version_type: 1,
      system_type: PlatformUtil.getSystemType(),
      startup_times: Math.max(STARTUP_END_TIME - STARTUP_BEGIN_TIME, 0),
      fill_register_msg_times: Math.max(REGISTER_END_TIME - REGISTER_BEGIN_TIME, 0),
      channel: PlatformUtil.getChannelId(),
      package_size: 0,
      package_name: PlatformUtil.getPackageName(),
      plat_name: PlatformUtil.getSDKName(),
      rnd: genRnd(),
    });
  }
  /** Of an account without a role. */
  static post_RegisterStatis(name: string): void {
    if (!isFirst(state()._has_reg_statis, name) || PlatformUtil.isNoPhpStat() || !BaseParam.NEW_REGISTER) return;
    const server: Form = BaseParam.CUR_SERVER_ID ? { s_id: String(BaseParam.CUR_SERVER_ID) } : {};
    send('web/api/register_statis.php', { ...getEncryptionParamRegister(), state: name, ac: name, rnd: genRnd(), ...server });
  }
  /** Of a device on which nobody has registered yet. */
  static post_BeforeRegister(name: string): void {
    if (!isFirst(state()._has_before_register, name) || PlatformUtil.isNoPhpStat() || state().hasBeforeRegisterFinish) return;
    send('web/api/before_register.php', {
      ...getBeforeRegisterParamLogin(),
      ac: name,
      channel: PlatformUtil.getChannelId(),
      package_name: PlatformUtil.getPackageName(),
      plat_name: PlatformUtil.getSDKName(),
    });
  }
  static delayPost_BeforeRegister(name: string): void {
    Clock.ins().after(DELAY_MS, () => PhpStatisticsUtil.post_BeforeRegister(name));
  }
  /** The account is known now. */
  static flushCache(): void {
    for (const [url, form] of state().held.splice(0)) post(url, 'ticket' in form ? { ...form, ...accountFields() } : form);
  }
}

function isFirst(known: Set<string>, name: string): boolean {
  const first = !known.has(name);
  known.add(name);
  return first;
}
function send(service: string, form: Form): void {
  const url = PlatformUtil.getManagerUrl() + service;
  if (needCache()) state().held.push([url, form]);
  else post(url, form);
}
function post(url: string, form: Form): void {
  PhpUtil.post(url, form);
  hostBridge().reportStep(form);
}
/** A channel's log-in has not told yet who plays. */
const needCache = (): boolean => PlatformUtil.hasSDK() && !PlatformUtil.getToken() && !PlatformUtil.isOpenIdValid();

const getBeforeRegisterParamLogin = (): Form => ({
  imei: PlatformUtil.getImei(),
  imei_type: PlatformUtil.getImeiType(),
  system_type: PlatformUtil.getSystemType(),
  system_type_str: PlatformUtil.getSystemTypeStr(),
  device_model: PlatformUtil.getDeviceModel(),
  device_version: PlatformUtil.getDeviceVersion(),
  total_mem: PlatformUtil.getTotalMem(),
  avail_mem: PlatformUtil.getAvailMem(),
});
const accountFields = (): Form => ({ plat_user_name: PlatformUtil.getChannelUserName(), ticket: PlatformUtil.getToken() });
const getEncryptionParamRegister = (): Form => ({ ...accountFields(), time: '0', classify: 'register', ...getBeforeRegisterParamLogin() });
/** Keeps caches on the way from answering. */
const genRnd = (): string => String(Math.floor(outside.random() * 1e9));
