/*
 * Builds the notice page from a `Letter` with `ServerNoticeLay` as its component.
 */
import { prefab } from '../engine';
import { Letter } from './Letter';
import { ServerNoticeLay } from './ServerNoticeLay';

export default prefab('prefabs/gonggaoLay', () => <Letter component={ServerNoticeLay} />);
