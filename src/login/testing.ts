/*
 * Opens the login scene for a test, with storage, backend and services of the test's own.
 * openLogin replaces the storages, fills the registry, sets up the platform and then loads the
 * scene, which finds everything ready. Requests are recorded in asked and answered from the given
 * answers, while tips and joined collect what the scene announces and where it connects. The
 * returned object works the scene by the names of its nodes.
 */
import { vi } from 'vitest';
import { eventually } from '../../tests/eventually';
import { GameConfig } from '../boot/GameConfig';
import { GamePageVars } from '../boot/GamePageVars';
import { base64 } from '../core/Base64';
import type { ServerRecord } from '../core/CommonFront';
import { DataMgr } from '../core/DataMgr';
import { Lang } from '../core/Lang';
import { md5Qrv } from '../core/md5';
import { reg } from '../core/registry';
import { EditBox, engine, Label, Node } from '../engine';
import { BasePlatform } from '../platform/BasePlatform';
import { QVPlatform } from '../platform/QVPlatform';
import { bindUnder } from '../ui/bind';
import { settle, stage } from '../ui/testing';
import type { register } from './register';

/** What the backend answers, by the last part of the address; -1 for a lost line. */
export type Answers = Record<string, (param: Record<string, unknown>) => object | -1 | null>;

export const server = (serverId: number, state = 0): ServerRecord => ({
  serverId,
  state,
  name: `${serverId}区`,
  url: `http://game${serverId}`,
});

/** A list of servers, with whatever else comes with it. */
export const select = (servers = [server(1)], more: object = {}): Answers => ({
  // The list is JSON text within the answer, so it is encoded twice: here, and with the whole
  // answer in sendPost.
  select: () => ({ serverList: JSON.stringify(servers), ...more }),
});
export const known = { result: 1, msg: 'Login Succeed', nickName: '老板', userId: 7, address: 'game1', port: 81 };
/**
 * whoPlays.test.ts gives this answer to somebody who has no town on the server yet.
 */
export const unnamed = { ...known, msg: 'Registered Succeed', nickName: '' };

export const channel = () => globalThis.sdk as BasePlatform;

const nodeOf = (name: string): Node => bindUnder(reg.commonUi.getRunningCanvas()!, name, Node);

/**
 * A hidden node is left out with everything below it. Nodes without a label and empty texts become
 * empty lists, which flatMap drops.
 */
const textsIn = (node: Node): string[] =>
  node.active ? [node.get(Label)?.text, ...node.children.flatMap(textsIn)].flatMap(text => text || []).map(String) : [];

export interface Login {
  scene: register;
  asked: { url: string; param: Record<string, unknown> }[];
  tips: string[];
  /** Where the socket was opened. */
  joined: object[];
  tap(name: string): Promise<void>;
  type(layer: string, text: string): void;
  shows(name: string): boolean;
  /** The texts below a node, from top to bottom of the tree. */
  read(name: string): string[];
}

function memory(entries: [key: string, value: string][] = []) {
  const store = new Map(entries);
  return {
    getItem: (key: string) => store.get(key) ?? null,
    setItem: (key: string, value: string) => store.set(key, value),
  };
}

/** The login scene before a backend of the test's own. `left` is what the former page has left in this window. */
export async function openLogin(
  answers: Answers,
  saved: object = {},
  left: Record<string, string> = {},
): Promise<Login> {
  vi.stubGlobal('localStorage', memory([['StaticUserData', JSON.stringify(saved)]]));
  vi.stubGlobal('sessionStorage', memory(Object.entries(left)));
  await stage();
  const login: Pick<Login, 'asked' | 'tips' | 'joined'> = { asked: [], tips: [], joined: [] };
  vi.spyOn(reg.commonUi, 'createShowTipInfoLoading').mockImplementation(text => void login.tips.push(String(text)));
  // The config inherits from GameConfig, so the two overrides stay with this login and the other
  // settings still show through.
  Object.assign(reg, {
    config: Object.assign(Object.create(GameConfig), { isLog: false, getServerList: 'http://backend/select' }),
    data: new DataMgr(),
    db: { NameDataDB: { 1: { surname: '铜', name: '豌豆' } } },
    lang: Lang,
    md5Qrv,
    pageVars: GamePageVars,
    audioMgr: { playBGM: () => {}, playSFX: () => {} },
    gameNetMgr: { connectGameServer: (address: object) => login.joined.push(address) },
    http: {
      sendPost(body: string, done: (answer: string | -1) => void, url: string) {
        // Any other body is neither recorded nor answered, so its done is never called.
        if (!body.startsWith('param=')) return;
        const param = JSON.parse(body.slice('param='.length));
        login.asked.push({ url, param });
        const answer = answers[url.split('/').at(-1)!]?.(param) ?? null;
        // The answer comes after sendPost has returned, as it would from a real backend.
        queueMicrotask(() => done(answer === -1 ? -1 : JSON.stringify(answer)));
      },
    },
  });
  GamePageVars.initPageVars();
  globalThis.Base64 = base64;
  globalThis.sdkData = BasePlatform;
  const sdk = new QVPlatform();
  globalThis.sdk = sdk;
  sdk.setSdkPlatformName('local');
  engine.loadScene('register');
  // The scene is not there at once; the rejection stands for "not yet".
  await eventually(() => reg.ui.loading ?? Promise.reject());
  const scene = reg.ui.loading!;
  // Lets pending work finish, runs one frame of 0.03 seconds, and then waits for what that frame
  // has set off.
  const pass = async () => {
    await settle();
    engine.step(0.03);
    await settle();
  };
  await pass();
  // The spread copies references, so asked, tips and joined go on growing in the test's hands.
  return {
    ...login,
    scene,
    async tap(name) {
      nodeOf(name).emit('click', {});
      await pass();
    },
    type(layer, text) {
      bindUnder(nodeOf(layer), 'un_eb', EditBox).text = text;
    },
    shows: name => nodeOf(name).activeInTree,
    read: name => textsIn(nodeOf(name)),
  };
}
