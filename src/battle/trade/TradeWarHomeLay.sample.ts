/*
 * Prepares the home screen's samples, by default with section 2 open.
 */
import { openSection } from './boards.sample';

export default (): void => openSection();

/**
 * Section 0 matches no quay, so each one shows as over or ahead by the clock.
 */
export const between = (): void => openSection(0);
