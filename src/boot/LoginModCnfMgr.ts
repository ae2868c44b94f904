import { IntfcProxy } from '../engine/IntfcProxy';
import { PSCnfMgr } from '../engine/particle/PSCnfMgr';
import { outside } from '../platform/outside';
import { Resources } from '../platform/res/Resources';
import { H5NetMgr } from './H5NetMgr';
import { LoginLogic } from './login/LoginLogic';
import { PbUtil } from './PbUtil';
import { ResUtil } from './ResUtil';
import { StrUtil } from './StrUtil';

/** What the login module reads before the configuration groups are in. */
export const LOGIN_GROUP = 'login';
const TABLES = 'logincnf_json';
const SKINS = 'gameeuilogin_json';

export class LoginModCnfMgr {
  static init(): void {
    LoginModCnfMgr.initCnf();
    LoginModCnfMgr.initPSCnf();
    LoginModCnfMgr.initGameEui();
    LoginModCnfMgr.postinit();
  }
  static initCnf(): void {
    IntfcProxy.getCnfMgr().registerCnfGrpJson(TABLES);
    StrUtil.ins().init_login();
    IntfcProxy.getRESHash().initJson(); // a mini-game shows pictures before the main groups are in
  }
  static initPSCnf(): void {
    const keys = Resources.ins().getGroupKeys(LOGIN_GROUP);
    for (const key of keys) if (key.startsWith('pscnfgrp')) ResUtil.regCnfGrp(key);
    PSCnfMgr.ins().init(); // likewise
  }
  /** Where the page makes the skins itself. */
  static initGameEui(): void {
    outside.page.REG_LAZY_INIT_SKIN?.(Resources.ins().getRes(SKINS));
  }
  static postinit(): void {
    H5NetMgr.initOp2Req_login();
    PbUtil.initSchema(PbUtil.getProtoCfgs_login());
    LoginLogic.init();
  }
}
