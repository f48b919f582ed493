/** Colours of texts and outlines. */
export const colorType = {
  DARK_GREEN: '#50ff04',
  LIGHT_YELLOW: '#fff600',
  LIGHT_GREEN: '#64ff00',
  DEEP_YELLOW: '#fff600',
  DEEP_GREEN: '#158209',
  GRAY: '#7a7a7a',
  RED: '#ff3836',
  WHITE: '#ffffff',
  DRAK_RED: '#ec4732',
  BLACK: '#000000',
  LIGHT_BULE: '#1dd7ff',
  PURPLE: '#df30ff',
  ORANGE: '#ff9c00',
  VIOLET: '#8a1dd6',
  DEEP_PURPLE: '#5c3f07',
  COFFEE: '#6f370a',
};
