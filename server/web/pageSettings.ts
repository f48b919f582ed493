/** Where the channels' pages ask which main script they run. */
export const PAGE_SETTINGS = 'quarrowSettings.php';

/** Here all of them run the one that lies beside them. */
export const pageSettings = (main: string): string =>
  `globalInitSettings = ${JSON.stringify({ default: { main } })};\n`;
