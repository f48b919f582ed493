import { readFileSync } from 'node:fs';
import { describe, expect, test } from 'vitest';
import { parseSchema } from './codec';

const findType = parseSchema(readFileSync('assets/protobuf/SorrelMsg.proto', 'utf8'));
const type = (name: string) => findType(`SorrelMsg.${name}`)!;

const building = { buildingId: 200100, staffCount: 3, level: 2, talentIds: [500001] };

describe('codec', () => {
  test('gives every field of a decoded record, with numbers for 64-bit values', () => {
    const { encode, decode } = bound('smPlayerOfflineAward');
    expect(decode(encode({ offlineTime: 3600, goldCount: '12345678901234567890' }))).toEqual({
      offlineTime: 3600,
      goldCount: '12345678901234567890',
    });
    const update = bound('smUpdateBuild');
    expect(update.decode(update.encode({ ret: 5 }))).toEqual({ ret: 5, building: null });
    const list = bound('smBuildingList');
    expect(list.decode(list.encode({}))).toEqual({ buildList: [] });
    expect(list.decode(list.encode({ buildList: [building] }))).toEqual({ buildList: [building] });
    const login = bound('cmLogin');
    const sent = { playerId: 2 ** 40 + 1, password: '', clientType: 1, friendId: 0 };
    expect(login.decode(login.encode(sent))).toMatchObject({ ...sent, latitude: null, clientVer: null });
  });

  test.each([
    ['an unknown field', { buildId: 1 }],
    ['a missing required field', {}],
    ['null for a required field', { buildingId: null }],
    ['a text for a number', { buildingId: '200100' }],
    ['a number beyond 32 bits', { buildingId: 2 ** 31 }],
    ['a fraction', { buildingId: 1.5 }],
  ])('refuses to send %s', (_, body) => {
    expect(() => type('cmUpdateBuild').encode(body)).toThrow();
  });

  test('checks records within records', () => {
    const wrong = { ...building, stafCount: 3 };
    expect(() => type('smBuildingList').encode({ buildList: [wrong] })).toThrow('stafCount');
  });

  test('refuses a received record that lacks a required field or ends early', () => {
    expect(() => type('smPing').decode(new Uint8Array())).toThrow();
    const whole = type('smPlayerOfflineAward').encode({ offlineTime: 1, goldCount: '500' });
    expect(() => type('smPlayerOfflineAward').decode(whole.subarray(0, -1))).toThrow();
  });
});

function bound(name: string) {
  return {
    encode: (record: object) => type(name).encode(record),
    decode: (bytes: Uint8Array) => type(name).decode(bytes),
  };
}
