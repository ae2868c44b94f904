import { type GameServer, type Role, type State } from './state';

type Form = Record<string, string>;
type Service = (form: Form, state: State) => object;

const good = (fields: object): object => ({ code: 200, ...fields });
/** As the platform files a role in the account's list over all servers. */
const listed = ({ roleName, lv, career, loginout_time, roleId, server }: Role): object => ({
  role_id: roleId,
  role_name: roleName,
  lv,
  career: String(career),
  loginout_time: String(loginout_time),
  sid: server.id,
  server_name: server.name,
});
const lastLogin = (server: GameServer | null): object | null =>
  server && { sid: server.id, server_name: server.name, host: server.host, port: String(server.port) };

/** The server that new players are offered has just opened. */
const OFFERED = 3;

const notice = [
  '<font color="#8a5a1c" size="24">欢迎来到云墟</font>',
  '一、角色会自己巡逻打怪，攒够波数后即可挑战关卡首领。',
  '二、不知道做什么时，点一下左下方的任务。',
  '三、这里是样例服务器，角色只保存到服务器关闭为止。',
  '四、福利里的激活码“云墟”可以换一份礼包。',
  '<font color="#2d7d46">祝你玩得开心！</font>',
].join('\n\n');
const agreement = [
  '<font color="#8a5a1c" size="24">进入云墟之前</font>',
  '一、这是一个供开发与测试使用的样例游戏。',
  '二、账号名只用来找到你的角色，请不要填写真实的个人信息。',
  '三、游戏里的充值都是模拟的，不收费。',
].join('\n\n');

/** The platform's web services by file name, without ".php" and the plat name; those with an `ac` field by that. */
const services: Record<string, Service> = {
  remoteresver: (_, { switches }) => good({ remoteresver: { CAN_GM: 1, CREATE_ROLE_TICK: 60, LOADING_SCENE_TIMEOUT: 60, ...switches.version } }),
  latestserver: (_, { servers }) => good({ latestserver: servers.find(({ id }) => id === OFFERED) }),
  serverlist: (_, { servers }) => good({ serverlist: servers }),
  sid2serverdata: ({ sid }, { servers, switches }) => {
    const found = servers.find((server) => server.id === Number(sid));
    return found ? good({ serverdata: { ...found, maintain: switches.maintain } }) : { code: 404 };
  },
  servergrp: (_, { servers }) => good({ servergrp: [{ id: 1, name: '云墟', sids: servers.map((server) => server.id) }] }),
  userproto: () => good({ content: agreement }),
  wxopenid: ({ js_code = '' }) => ({ openid: `open-${js_code}`, session_key: 'sandbox' }),
  getlastloginlist: ({ account = '' }, state) => ({ lastloginserver: lastLogin(state.account(account).lastServer) }),
  add: ({ account = '', sid }, state) => {
    state.account(account).lastServer = state.servers.find((server) => server.id === Number(sid)) ?? null;
    return good({});
  },
  get_role_list: ({ account = '' }, state) => ({ gamerolelist: state.account(account).roles.map(listed) }),
  login_notice_ver: () => ({ data: { ver: 1, auto_pop: 1 } }),
  login_notice_content: () => ({ data: { content: notice } }),
  activecode_chanel: () => good({ result: true }),
  server_notice_content: () => ({ data: { content: notice } }),
  recharge: ({ OrderId = '' }, { orders }) => {
    orders.get(OrderId)?.();
    return orders.delete(OrderId) ? good({}) : { code: 404 };
  },
  register_statis: (form, state) => report(form, state),
  before_register: (form, state) => report(form, state),
};

function report(form: Form, state: State): object {
  state.reports.push(form);
  return good({});
}

/** The answer to a form post; services that nobody knows say yes. */
export function callService(url: URL, form: Form, state: State): object {
  const file = url.pathname
    .split('/')
    .at(-1)!
    .replace(/\.php$/, '');
  const action = url.searchParams.get('ac') ?? form.ac ?? '';
  const service = services[file] ?? services[action] ?? services[file.replace(/_[^_]*$/, '')];
  return service ? service(form, state) : good({});
}
