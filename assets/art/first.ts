/** What the scenes before the game show, and the popups that may come there by themselves: all of it in one small atlas. */
export const FIRST: ReadonlySet<string> = new Set([
  ...[
    'white',
    'plate-4',
    'input',
    'btn-gold',
    'btn-blue',
    'round-green',
    'round-red',
    'check-off',
    'check-on',
    'bar',
    'fill-gold',
    'tip',
    'shadow',
    'panel',
    'ribbon',
    'well',
    'fade',
    'i-close',
  ].map(name => `ui/${name}`),
  ...['bg_2_1', 'sun', 'notice', 'dice'].map(name => `myGui/loadingscene/${name}`),
  ...['ligh2', 'ligh3', 'ligh5', 'sign_icon_02', 'sign_icon_03', 'sign_icon_05'].map(
    name => `myGui/serverState/${name}`,
  ),
]);
