/*
 * Runs each address through both parsers and compares host and base as a pair.
 */
import { expect, test } from 'vitest';
import { baseIn, hostIn } from './address';

// In the second row the space must go first, or the slash before it would stay.
test.each([
  ['town.example:8443', 'town.example:8443', 'https://town.example:8443'],
  ['https://town.example/ ', 'town.example', 'https://town.example'],
  ['https://town.example:8443/store/', 'town.example:8443', 'https://town.example:8443/store'],
  ['Town.example/store', 'town.example', 'https://Town.example/store'],
  ['', '', ''],
])('"%s" names the host "%s", and paths begin at "%s"', (address, host, base) => {
  expect([hostIn(address), baseIn(address)]).toEqual([host, base]);
});
