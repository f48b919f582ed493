/** 1,500 nodes: 8 masked boxes, of which 4 lie in another one, 492 rows, 600 pictures and 400 texts. */
export const PANELS = 4;
export const ROWS = 492;
export const PICTURES = 600;
export const TEXTS = 400;
/** Of the pictures. */
export const MOVING = 300;

export const STYLE = { fontSize: 24, weight: 700, color: '#6f370a', family: 'sans-serif' };
export const textOf = (index: number) => `第${index}家分店 +${index * 37}`;

/**
 * Twelve to a line, so the 492 rows fill 41 lines, x from -330 to 330 and y from -600 to 600. Row
 * 13 lands at x -270, y -570.
 */
export const rowPlace = (row: number) => ({ x: (row % 12) * 60 - 330, y: Math.floor(row / 12) * 30 - 600 });
export const drift = (index: number, time: number) => ({
  x: 20 * Math.sin((time + index) / 9),
  y: 20 * Math.cos((time + index) / 7),
});

export function drawPicture(): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.width = 64;
  canvas.height = 64;
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = '#ffb93a';
  // An end angle of 7 is more than a full turn of about 6.28, so the circle closes.
  pen.arc(32, 32, 30, 0, 7);
  pen.fill();
  return canvas;
}
