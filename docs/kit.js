// The kit of a web channel, as the client uses it. The page loads it before the client and says `SDK: 'h5'` in SERVER_CNF.
const tell = (what, answer) => setTimeout(() => window[`h5sdk_${what}_callback`](answer));

window.h5sdk = {
  login: () => tell('login', { code: 0, uid: 'mei', token: 'what the game server checks with the channel' }),
  logout: () => tell('logout', { code: 0 }),
  share: () => tell('share', { code: 0 }),
  uploadRoleInfo: ({ info }) => console.log('role', info.typeId, info.roleName, info.roleLevel),
  async pay({ gameOrderId, amount, appExtInfo, callbackUrl }) {
    // The player pays here. Then the channel's server, not this page, tells the game's recharge service, and signs the notice.
    const notice = { OrderId: gameOrderId, PayAmount: amount, AppExt: appExtInfo, Sign: 'signature' };
    await fetch(callbackUrl, { method: 'POST', body: new URLSearchParams(notice) });
    tell('pay', { code: 0 });
  },
};
