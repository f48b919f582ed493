/** Texts as the Base64 of their UTF-8 bytes. */
export const base64 = {
  encode(text: string): string {
    return btoa(Array.from(new TextEncoder().encode(text), byte => String.fromCharCode(byte)).join(''));
  },
  decode(code: string): string {
    return new TextDecoder().decode(Uint8Array.from(atob(code), character => character.charCodeAt(0)));
  },
};

declare global {
  var Base64: typeof base64;
}
