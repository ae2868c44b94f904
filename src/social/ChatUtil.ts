/** pending: chat */
export class ChatUtil {
  static startPrivateChatById(_roleId: number): void {}
}
