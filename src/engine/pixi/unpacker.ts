/** Runs beside the page: gives the bytes of pictures. */
import { cutOut } from './pixels';

interface Job {
  file: Blob;
  size?: ImageBitmapOptions;
}

addEventListener('message', async ({ data: { file, size }, ports: [asker] }: MessageEvent<Job>) => {
  const image = await createImageBitmap(file, size);
  const { data, width } = cutOut(image, 0, 0, image.width, image.height);
  image.close();
  // Browsers would copy an ImageData, whose bytes can be handed over.
  asker!.postMessage({ data, width }, [data.buffer]);
});
