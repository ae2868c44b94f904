/* global wx, GameGlobal */
// Where a mini-game finds the sandbox, and what its host does for it. The build puts this beside the client as `settings.js` and leaves it alone from then on.
{
  const sandbox = 'http://127.0.0.1:8300/';

  GameGlobal.SERVER_CNF = {
    PLAT_URL: `${sandbox}plat/`,
    MANAGER_URL: `${sandbox}manager/`,
    RESOURCE_ROOT: sandbox,
    PLAT_NAME: 'sandbox',
    QR_CODE: 'follow',
    SDK: 'wx',
    SDK_TYPE: 3,
    SDK_NAME: 'mini',
    WX_GAME: true,
    LOADING_WX_SCENE: true,
  };

  const nothing = () => {};
  GameGlobal.platform = {
    loginAsync: (done) =>
      wx.login({
        success: ({ code }) => done({ code: 0, logincode: code }),
        fail: ({ errMsg }) => done({ code: 1, msg: errMsg }),
      }),
    showModal: (dialog) => wx.showModal(dialog),
    shareApp: () => wx.shareAppMessage({}),
    getLaunchScene: () => wx.getLaunchOptionsSync().scene,
    setUserCloudStorage: (data) => wx.setUserCloudStorage(data),
    openCustomerServiceConversation: (data) => wx.openCustomerServiceConversation(data),
    triggerGC: () => wx.triggerGC(),
    /** The number of the advertisement by which the player came. */
    getAid: () => 0,
    /** For the game's own statistics. */
    report: nothing,
    reportStep: nothing,
    payReport: nothing,
    uploadRoleInfo: nothing,
    /** Code 0 says that the player has paid for `order.gameOrderId`. */
    payAsync: (order, done) => done({ code: 1 }),
  };
}
