/** Null for what is none. `URL.canParse` is missing in browsers that run the game: on an iPhone 8, for one. */
export function parseAddress(text: string, page?: string): URL | null {
  try {
    return new URL(text, page);
  } catch {
    return null;
  }
}

/** Who sets a host, or where paths begin, copies an address as his browser shows it, or names the host alone. */
export const hostIn = (address: string): string =>
  address
    .trim()
    .replace(/^\w+:\/\/|\/.*$/g, '')
    .toLowerCase();
export const baseIn = (address: string): string =>
  address
    .trim()
    .replace(/\/+$/, '')
    .replace(/^(?![^/]+:\/\/)(?=[\w-]+[.:])/, 'https://');
