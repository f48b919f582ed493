import { deflateSync } from 'node:zlib';
import type { Tables } from '../../src/data/rows';

/**
 * The two text assets that the client inflates: a zlib stream of JSON in which each character stands for one byte. Write
 * them as UTF-8; a byte above 127 then takes two.
 */
export function pack({ NameDataDB, ...common }: Partial<Tables>): Record<string, string> {
  return { 'json/NameDataDB': stream({ NameDataDB }), 'json/CommonDataDB': stream(common) };
}

const stream = (tables: Partial<Tables>) => deflateSync(JSON.stringify(tables)).toString('latin1');
