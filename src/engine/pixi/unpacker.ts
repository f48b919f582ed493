/** Runs beside the page: gives the bytes of pictures. */
import { cutOut } from './pixels';

addEventListener('message', ({ data: image }: MessageEvent<ImageBitmap>) => {
  const pixels = cutOut(image, 0, 0, image.width, image.height);
  image.close();
  postMessage(pixels, { transfer: [pixels.data.buffer] });
});
