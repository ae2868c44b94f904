/*
 * Plays one proposal between two sandbox players through refusal, failed payment and success, and
 * compares the asker's gold and the other's gifts.
 */
import { expect, test } from 'vitest';
import { sandboxPlayers } from '../../testing/sandboxRole';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { countOf } from '../common/server';
import { amountOf, changeAmount } from '../role/server/role';
import { handlers } from './server';

const KIND = 3;
const PRICE = 300;
const GIFT = 15801;

test('a proposal is paid when it is accepted, once, and both get what the ceremony promises', () => {
  const [lan, yun] = sandboxPlayers('兰若', '云起').map(({ player }) => player);
  if (!lan || !yun) throw new Error('two players are needed');
  const gold = (): number => amountOf(lan, AttrType_Gold);
  const before = gold();
  const gifts = countOf(yun, GIFT);
  const propose = (): unknown => handlers.MarryProposalReq!({ mateId: 2, marryId: KIND, selfPos: 1 }, lan);
  propose();
  // The first proposal still waits for an answer, so a second one is refused.
  expect(propose).toThrow();
  handlers.MarryProposalEchoReq!({ mateId: 1, accept: false }, yun);
  expect(gold()).toBe(before);

  propose();
  // Without gold the acceptance fails. It uses up the proposal all the same, which is why it is
  // made again below.
  changeAmount(lan, AttrType_Gold, -before);
  expect(() => handlers.MarryProposalEchoReq!({ mateId: 1, accept: true }, yun)).toThrow();
  changeAmount(lan, AttrType_Gold, before);
  propose();
  handlers.MarryProposalEchoReq!({ mateId: 1, accept: true }, yun);
  // Two failed attempts have cost nothing: 300 gold is gone once.
  expect([gold(), countOf(yun, GIFT)]).toEqual([before - PRICE, gifts + 1]);
});
