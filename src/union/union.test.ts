import { afterEach, expect, test, vi } from 'vitest';
import { eventually } from '../../tests/eventually';
import { systemGoToId } from '../core/enums/home';
import { reg } from '../core/registry';
import { EditBox } from '../engine';
import { appear, closeScreen, openScreen, see, tap } from '../ui/testing';

vi.setConfig({ testTimeout: 60_000 });
afterEach(closeScreen);

const openUnion = () => void reg.fun.goToLayById(systemGoToId.UNION);
const type = (field: string, text: string) => see(field).get(EditBox)!.type(text);

test('a union is founded, and its grounds open', async () => {
  const { player, game, tips } = await openScreen(openUnion, { player: { diamond: 1000 } });
  tap('创建商会');
  await appear('unionRealCreateLay');
  type('mingchengEdit', '风');
  tap('chuangjianBut');
  expect(tips.at(-1)).toBe('请输入(4~12个字符)的商会名称');
  type('mingchengEdit', '风和日丽');
  tap('chuangjianBut');
  await appear('风和日丽商会');
  expect(player).toMatchObject({ unionName: '风和日丽', member: { position: 1 } });
  expect(player.diamond).toBe(1000 - 500 + 100);
  expect(Object.values(game.commons.unions).at(-1)?.ownerId).toBe(player.playerId);
});
