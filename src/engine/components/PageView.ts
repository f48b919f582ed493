import type { Node } from '../node';
import type { Wire } from './Button';
import { ScrollView } from './ScrollView';

/** Pages side by side. Emits "turned", also for turns made in code. */
export declare class PageView extends ScrollView {
  turns: Wire[];
  get pages(): readonly Node[];
  get currentPage(): number;
  addPage(page: Node): void;
  removeAllPages(): void;
  scrollToPage(index: number, seconds?: number): void;
}
