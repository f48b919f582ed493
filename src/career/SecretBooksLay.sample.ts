/*
 * Shows the page as it opens, or switched to its talent tab through setState.
 */
import { secretBooksType } from '../core/enums/home';
import type { Node } from '../engine';
import { SecretBooksLay } from './SecretBooksLay';

export default (): void => {};

export const talents = (node: Node): void => node.get(SecretBooksLay)?.setState(secretBooksType.TALENT);
