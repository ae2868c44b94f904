/*
 * Checks that a pushed pet raises its local message once, on a tick after its time.
 */
import { expect, test, vi } from 'vitest';
import { server } from '../../../testing/server';
import { NetTimer } from '../../app/NetTimer';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { LocalMsg_PETCAPTURE_showCaptureBtn } from '../../ids/localMessages';
import { PetCaptureMgr } from '../PetCaptureMgr';

test('a wild pet is told once, when its time has come', () => {
  const told = vi.fn();
  LocalMsgDispatcher.ins().addMsgListener(LocalMsg_PETCAPTURE_showCaptureBtn, told);
  const at = (time: number): number => {
    // The tick compares against the server time, so that is set first.
    NetTimer.ins().setServerTime(time);
    PetCaptureMgr.ins().update_1s(1);
    return told.mock.calls.length;
  };
  server.push('PetCaptureInfoNty', { petId: 3, timeUtc: 1000 });
  // A pet due at 1000 is not told at 1000 itself, but at 1001.
  expect([at(1000), at(1001), at(1002)]).toEqual([0, 1, 1]);
  server.push('PetCaptureInfoNty', { petId: 0, timeUtc: 1000 });
  // Pet 0 means none, so the count stays 1 although its time is past.
  expect([at(1003), PetCaptureMgr.ins().canCapture()]).toEqual([1, false]);
  server.push('PetCaptureInfoNty', { petId: 4, timeUtc: 1000 });
  expect([at(1004), PetCaptureMgr.ins().getPetId()]).toEqual([2, 4]);
});
