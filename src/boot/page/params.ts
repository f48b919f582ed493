import { parseAddress } from '../../core/address';
import { complain } from '../../core/complain';
import { deployment } from './deployment';

type PageParams = Record<string, string | boolean>;

declare global {
  var pageParams: PageParams;
}

/** Variables that name a host. Whoever passes on a link must not choose where the player's login goes. */
const HOSTS = ['settingServer', 'server', 'ip'];
const ADDRESSES = ['remoteDataUrl'];

/** The page's built-in variables with those of its address on top. */
export function mergeAddress(builtIn: PageParams, address: string): PageParams {
  const params = new Map(Object.entries(builtIn));
  const query = address.includes('?') ? address.slice(address.lastIndexOf('?') + 1) : '';
  // Messengers end links with a mark of their own, like "#wechat_redirect".
  const [own = ''] = query.split('#');
  for (const piece of own.split('&').filter(Boolean)) {
    const [key = '', text = ''] = piece.split('=');
    const value = decode(text);
    if (value === undefined || !isTrusted(key, value)) complain(`the address of the page has an unusable "${key}"`);
    else params.set(key, value);
  }
  return Object.fromEntries(params);
}

function decode(text: string): string | undefined {
  try {
    return decodeURIComponent(text);
  } catch {
    return undefined;
  }
}

function isTrusted(key: string, value: string): boolean {
  if (!value || ![...HOSTS, ...ADDRESSES].includes(key)) return true;
  const isHost = HOSTS.includes(key);
  // Behind a path of his own choice a known host may keep what others have put there, and the page would run it.
  if (isHost && /[/\\?#]/.test(value)) return false;
  const address = isHost ? `http://${value}` : value;
  const url = parseAddress(address, location.href);
  if (!url || !/^https?:$/.test(url.protocol)) return false;
  return [location.host, ...deployment.hosts].some(host => nameOf(host) === url.hostname);
}

const nameOf = (host: string) => host.split(':')[0];

/** The variables that stand in the page itself. One that names no server has its backend on its own host. */
export function readParams(): PageParams {
  const builtIn: PageParams = JSON.parse(document.querySelector('#page')?.textContent || '{}');
  const own = { server: location.host, isSSL: location.protocol === 'https:' };
  return mergeAddress({ ...own, ...builtIn }, location.href);
}
