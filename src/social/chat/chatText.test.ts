/*
 * Checks how chat turns typed text and role names into markup, and how many lines a channel keeps.
 * The texts go straight into the helpers and the store, without the server.
 */
import { expect, test, vi } from 'vitest';
import type { Messages } from '../../ids/messages';
import { RoleMgr } from '../../role/RoleMgr';
import { ChatUtil } from './ChatUtil';
import { ChatMsgMgr } from './ChatMsgMgr';

const face = (name: string, size: number): string => `<face facesrc="${name}" size="${size}"/>`;
// The longest code wins: #115 is not #11 with a 5, and #2019 is face 201 with a 9. An apostrophe
// becomes an entity holding #39, itself a valid code, so escaping must not come before the search
// for faces.
test.each([
  ['hi#115', `hi${face('face115', 60)}`],
  ['#11', face('face11', 25)],
  ['#41', '#41'],
  ['#2019', `${face('faceani201', 60)}9`],
  ["'#07", `&#39;${face('face07', 25)}`],
  ['<b>', '&lt;b&gt;'],
])('%s becomes %s', (typed, markup) => {
  expect(ChatUtil.replaceFaceStr(typed)).toBe(markup);
});

const line = (type: number, content: string): Messages['TalkMsg'] => ({
  type,
  sender: null,
  receiver: null,
  chatContent: { content, templateId: 0, advAttrs: [], paramsList: [] },
  tick: 0,
});
test('a talkative channel forgets only its own oldest lines', () => {
  const store = ChatMsgMgr.ins();
  store.addMsg(line(6, '<b>欢迎</b>'));
  for (let i = 0; i < 60; i++) store.addMsg(line(3, String(i)));
  expect(store.getMsgsByType(6).map(({ talkMsg }) => talkMsg.chatContent!.content)).toEqual(['<b>欢迎</b>']);
  expect(store.getMsgsByType(3)).toHaveLength(50);
  expect(store.getMsgsByType(101)[1]!.talkMsg.chatContent!.content).toBe('10');
});

test('the name of a player from elsewhere says where from; the own one leads nowhere', () => {
  vi.spyOn(RoleMgr.ins(), 'getRoleId').mockReturnValue(5);
  // The server number sits above the low 32 bits: 12 * 4294967296 + 7 = 51539607559. Bitwise
  // operators would cut it down to 7.
  const far = 12 * 2 ** 32 + 7;
  expect(ChatUtil.fmtRoleLinkStr('兰<', far, 1)).toContain(`<a href="event:1001 ${far}"><u>兰&lt;.S12</u></a>`);
  expect(ChatUtil.fmtRoleLinkStr('兰', 5, 1)).toBe('<font color="#66cbff">兰</font>');
});
