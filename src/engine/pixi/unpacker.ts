/** Runs beside the page: gives the bytes of pictures. */
import { cutOut } from './pixels';

addEventListener('message', async ({ data: file }: MessageEvent<Blob>) => {
  const image = await createImageBitmap(file);
  const { data, width } = cutOut(image, 0, 0, image.width, image.height);
  image.close();
  // Browsers would copy an ImageData, whose bytes can be handed over.
  postMessage({ data, width }, { transfer: [data.buffer] });
});
