/*
 * Puts js-md5 into the registry's type as a text hash.
 */
import { md5 } from 'js-md5';

declare module './registry' {
  interface Registry {
    md5Qrv: typeof md5Qrv;
  }
}

export const md5Qrv = { hex_md5: (text: string): string => md5(text) };
