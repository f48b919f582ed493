import { reg } from '../core/registry';
import { retry } from '../core/retry';
import { Label } from '../engine';
import { bind } from '../ui/bind';
import { TownScene } from './TownScene';

const loadState = {
  STATE_LOAD_INIT: 1,
  STATE_LOAD_CMD_PRO: 2,
  STATE_LOAD_LOGIN: 3,
  STATE_LOAD_REMOTE_DATA: 4,
  STATE_LOAD_INTO_END: 5,
  STATE_LOAD_WAIT_LOADING: 7,
  STATE_LOAD_CHECK_NET_STATUS: 8,
} as const;
type LoadState = (typeof loadState)[keyof typeof loadState];

/** Without a network nothing could be fetched any more, and that is when the player needs them. */
const FOR_TROUBLE = ['prefabs/Dialog', 'prefabs/showTipInfo', 'prefabs/showTipInfoLoading'];

/** Seconds until the login has to be there. Nobody would hear of a script whose answer never comes. */
const PATIENCE = 15;

/** The first scene: settles the page's variables, starts the services, and opens the login. */
export class startLoad extends TownScene {
  state: LoadState = loadState.STATE_LOAD_INIT;
  private takeBack = () => {};
  private readonly ui = bind(this, { verLab: Label });

  /** One step a frame. States without one wait for an answer. */
  private readonly steps: Partial<Record<LoadState, () => LoadState>> = {
    [loadState.STATE_LOAD_INIT]: () => loadState.STATE_LOAD_CHECK_NET_STATUS,
    [loadState.STATE_LOAD_CHECK_NET_STATUS]: () => this.checkNetwork(),
    [loadState.STATE_LOAD_CMD_PRO]: () => this.fetchPageVars(),
    [loadState.STATE_LOAD_LOGIN]: () => this.startServices(),
  };

  override onLoad(): void {
    super.onLoad();
    const { GAME_VER } = reg.config;
    this.ui.verLab.text = `V${(Math.floor(GAME_VER / 10) / 10).toFixed(1)}.${GAME_VER % 10}`;
  }

  override start(): void {
    for (const path of FOR_TROUBLE) reg.resMgr.loadPre(path, () => {});
  }

  override onDestroy(): void {
    this.takeBack();
  }

  override update(): void {
    this.state = this.steps[this.state]?.() ?? this.state;
  }

  /** Only an app can tell. */
  private checkNetwork(): LoadState {
    if (globalThis.CommonControl?.getInternetConnectionStatus() !== 0) return loadState.STATE_LOAD_CMD_PRO;
    const { lang } = reg;
    const fun = () => {
      this.state = loadState.STATE_LOAD_CHECK_NET_STATUS;
    };
    reg.commonUi.createDialogInfo({
      title: lang.get('GK_Tip'),
      content: lang.get('GK_Tip_Message1'),
      hideCloseBtn: true,
      rightData: { fun },
    });
    return loadState.STATE_LOAD_WAIT_LOADING;
  }

  /** They may change the channel and the backend, so they come before the services. */
  private fetchPageVars(): LoadState {
    const { pageVars, config } = reg;
    const url = pageVars.getPageVarAsString(pageVars.PV_REMOTE_DATA_URL);
    if (!url) return loadState.STATE_LOAD_LOGIN;
    retry(() => fetchJson(url, { version: config.CLIENT_VER }), reg.game.offerReload).then(values => {
      pageVars.importPageVars(values);
      this.state = loadState.STATE_LOAD_LOGIN;
    });
    return loadState.STATE_LOAD_REMOTE_DATA;
  }

  /** The login needs the channel and the table of names. */
  private startServices(): LoadState {
    if (!reg.game.isInited) {
      this.scheduleOnce(() => {
        this.takeBack = reg.game.offerReload();
      }, PATIENCE);
    }
    reg.game.init();
    if (!globalThis.sdk || !reg.db.isLoad) return loadState.STATE_LOAD_LOGIN;
    reg.commonUi.runNewScene('register');
    return loadState.STATE_LOAD_INTO_END;
  }
}

function fetchJson(url: string, query: Record<string, number>): Promise<Record<string, unknown>> {
  return new Promise((resolve, reject) => {
    const answer = (values: Record<string, unknown> | -1) => {
      if (values === -1) reject(new Error(`远程参数加载失败: ${url}?version:${query['version']}`));
      else resolve(values);
    };
    reg.http.sendRequest(url, query, answer, '');
  });
}
