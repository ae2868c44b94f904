import { keepStatics } from '../platform/single';

/** Flags and times of the run that both modules share; times in device seconds. */
export class BaseParam {
  /** The application object has started. */
  static GAME_APP_INIT = false;
  static RUNNING_SCENE_TYPE = -1;
  static REGISTER_BEGIN_TIME = 0;
  static REGISTER_END_TIME = 0;
  static STARTUP_BEGIN_TIME = 0;
  static STARTUP_END_TIME = 0;
  /** The log-in reply listed no role. */
  static NEW_REGISTER = true;
  static CUR_SERVER_ID = 0;
  /** The server has let the role into the world. */
  static ENTER_MAIN_SCENE = false;
  static ENTER_GAME = true;
  static LAST_LOGINCLIENT_ROLEID: number | string = 0;
  static LOADED_SPATCH_GRP = false;
  static LOADED_CNF_GRP = false;
  static LOADED_DEF_RES_JSON = false;
  static LOADED_MAIN_THEME = false;
  static LOADED_UI_GRP = false;
  static NEED_NOTIFY_SDK_CREATE_ROLE = false;
  static HAS_REQ_LOGIN_SUCCESS = false;
  static NEED_NOTIFY_SDK_LOGIN = true;
}
keepStatics(BaseParam);
