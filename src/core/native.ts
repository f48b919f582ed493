/** What the app offers to a game that runs inside it. A browser has nothing of the kind. */
export interface NativeShell {
  copyText(text: string): void;
  openUrl(url: string): void;
  getWritablePath(): string;
  /** 0 without a network. */
  getInternetConnectionStatus(): number;
}

declare global {
  var CommonControl: NativeShell | undefined;
}
