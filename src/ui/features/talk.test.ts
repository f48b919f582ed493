import { beforeEach, expect, test, vi } from 'vitest';
import { reg } from '../../core/registry';
import { type ComponentClass, Label, Node, RichText, Sprite } from '../../engine';
import { openTown } from '../../home/testing';
import { bindUnder } from '../bind';
import { showPlayerTalkUiInfo } from './talk';

let row: Node;

function add(parent: Node, name: string, part: ComponentClass): Node {
  const node = new Node(name);
  node.addComponent(part);
  parent.add(node);
  return node;
}

beforeEach(async () => {
  await openTown();
  row = new Node('row');
  for (const name of ['idRit', 'duihuaRiT']) add(row, name, RichText);
  for (const name of ['headSpr', 'vipSpr', 'Spr']) add(row, name, Sprite);
  for (const name of ['cityInfo', 'identityBut']) {
    add(add(row, name, Sprite), 'Lab', Label);
    add(bindUnder(row, name, Node), 'spr', Sprite);
  }
  add(row, 'shijianLab', Label);
});

const text = (name: string) => bindUnder(row, name, Node).get(RichText)!.text;
const badge = () => bindUnder(bindUnder(row, 'identityBut', Node), 'Lab', Label).text;

test("the player's own lines show what he is today", () => {
  const { playerId } = reg.userMgr;
  reg.userMgr.identityId = 3;
  showPlayerTalkUiInfo(row, { type: 0, sendId: playerId, titleId: 1, content: 'hi' });
  expect(badge()).toContain(reg.db.StatusDB[3]!.name);
  showPlayerTalkUiInfo(row, { type: 0, sendId: 5, titleId: 1, content: 'hi' });
  expect(badge()).toContain(reg.db.StatusDB[1]!.name);
});

test('talk is brown, notices keep their colours, and a tap is about others only', () => {
  const open = vi.spyOn(reg.commonUi, 'createFirendButManager').mockImplementation(() => {});
  showPlayerTalkUiInfo(row, { type: 21, sendId: reg.userMgr.playerId, content: '<color=#f00>!</c>' });
  row.emit('touchend');
  expect([text('duihuaRiT'), open.mock.calls]).toEqual(['<color=#f00>!</c>', []]);
  showPlayerTalkUiInfo(row, { type: 14, sendId: 7, sendName: 'x', content: 'a &lt; b' });
  row.emit('touchend');
  expect(text('duihuaRiT')).toBe('<outline color=#583016width=0><color=#583016>a &lt; b</c></outline>');
  expect(open.mock.calls[0]?.[0].friend).toEqual({ playerId: 7, playerName: 'x' });
});
