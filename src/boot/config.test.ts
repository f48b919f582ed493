/*
 * Checks how the variables of a page come together and what the configuration makes of them. The
 * first table feeds addresses to mergeAddress alone. The later tests stub getGamePageVars, run
 * GamePageVars.initPageVars and then, in two tables, GameConfig.init, in that order because the
 * configuration follows from the variables. GameConfig and the page's variables are shared by the
 * whole module, so beforeEach puts the former back and each later test loads the latter anew.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { GameConfig } from './GameConfig';
import { GamePageVars } from './GamePageVars';
import { deployment } from './page/deployment';
import { mergeAddress } from './page/params';

const [trusted] = deployment.hosts as [string];
const builtIn = { pf: 'corvel', server: 'built.in', isLog: false };
/**
 * Copied before a test runs init, so that beforeEach has the untouched values to restore.
 */
const defaults = { ...GameConfig };

beforeEach(() => {
  vi.stubGlobal('location', new URL('http://own.host:8080/index.html'));
  vi.spyOn(console, 'warn').mockReturnValue();
  Object.assign(GameConfig, defaults);
});

// An empty object means that the address changes nothing, so a refused server leaves "built.in" in
// place. In "?isLog=1?pf=x=y" the text after the last question mark counts, "pf=x=y", and its
// second part is the value: pf becomes "x" and isLog stays false. Hosts are compared without their
// port, which lets own.host:9000 pass while the page is on port 8080. A broken escape costs its
// own variable alone: isLog after it still arrives.
test.each([
  ['http://a/', {}],
  ['http://a/?isLog=1&new=%E5%95%86', { isLog: '1', new: '商' }],
  ['http://a/?isLog=1?pf=x=y', { pf: 'x' }],
  ['http://a/?server=', { server: '' }],
  ['http://a/?openid=me#redirect', { openid: 'me' }],
  ['http://a/#/?openid=me', { openid: 'me' }],
  [`http://a/?server=${trusted}`, { server: trusted }],
  ['http://a/?server=own.host:9000&ip=own.host', { server: 'own.host:9000', ip: 'own.host' }],
  ['http://a/?server=evil.host&settingServer=evil.host&ip=evil.host', {}],
  [`http://a/?server=${trusted}@evil.host`, {}],
  [`http://a/?settingServer=${trusted}%2Fuploads%2Fevil.js%3F`, {}],
  ['http://a/?remoteDataUrl=https%3A%2F%2Fevil.host%2Fvars', {}],
  ['http://a/?remoteDataUrl=javascript%3A%2F%2Fown.host', {}],
  ['http://a/?remoteDataUrl=%2Fvars.json', { remoteDataUrl: '/vars.json' }],
  ['http://a/?pf=%E0%A4%A&isLog=1', { isLog: '1' }],
])('%s adds %o', (address, added) => {
  expect(mergeAddress(builtIn, address)).toEqual({ ...builtIn, ...added });
});

test('later sources win key by key, and odd keys do no harm', () => {
  // Parsed from text because JSON.parse makes "__proto__" an ordinary key, which an object literal
  // would not.
  const sent = JSON.parse('{ "__proto__": "x", "toString": "y", "pf": "tessel", "logo": "" }');
  vi.stubGlobal('getGamePageVars', () => sent);
  GamePageVars.initPageVars();
  GamePageVars.importPageVars({ pf: 'morrow', level: '12px' });
  expect(GamePageVars.getPageVar('pf')).toBe('morrow');
  expect(GamePageVars.getPageVarAsString('toString')).toBe('y');
  expect([GamePageVars.hasPageVar('logo'), GamePageVars.hasPageVar('valueOf')]).toEqual([true, false]);
  expect([GamePageVars.getPageVarAsInt('level'), GamePageVars.getPageVarAsInt('none', 3)]).toEqual([12, 3]);
  expect([GamePageVars.getPageVarAsBoolean('hasLogo'), GamePageVars.getPageVarAsBoolean('none', true)]).toEqual([
    true,
    true,
  ]);
});

// Only 1, "1" and true ask for https, so the text "true" stays with http. An ip that is present,
// even an empty one, goes before server and isSSL and brings port 7000.
test.each([
  [{ server: 'a', isSSL: '1' }, 'https://a/cgi/'],
  [{ server: 'a', isSSL: 'true' }, 'http://a/cgi/'],
  [{ server: 'a', ip: 'b', isSSL: true }, 'http://b:7000/cgi/'],
  [{ server: 'a', ip: '' }, 'http://:7000/cgi/'],
  [{}, `http://${deployment.fallbackHost}:7000/cgi/`],
])('%o has its backend at %s', (params, address) => {
  vi.stubGlobal('getGamePageVars', () => params);
  GamePageVars.initPageVars();
  GameConfig.init();
  expect([GameConfig.baseServerUrl, GameConfig.getServerList]).toEqual([address, `${address}select`]);
});

// Logging is on unless the page says otherwise, and then the text "true" does not switch it on.
test.each([
  [{}, true],
  [{ isLog: false }, false],
  [{ isLog: 'true' }, false],
  [{ isLog: '1' }, true],
  [{ isLog: 1 }, true],
])('with %o logging is %s', (params, isLog) => {
  vi.stubGlobal('getGamePageVars', () => params);
  GamePageVars.initPageVars();
  GameConfig.init();
  expect(GameConfig.isLog).toBe(isLog);
});
