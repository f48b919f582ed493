/**
 * What the build made of our pictures and sounds, under the paths that the screens load ("myGui/item1",
 * "sounds/voice/ui_click"). The Vite plugin tools/vite/art.ts fills it, in development as in production.
 *
 * An atlas is a picture and a list: fetch both and cut the frames out. The frame "100001" of the atlas "myGui/item1" is
 * the picture "myGui/item/100001"; the kit is "ui1", its panel "ui/panel". When a single picture is asked for that is not
 * in `pictures`, look into the atlases of its folder ("myGui/home1", "myGui/home2"). What is in neither was never drawn:
 * in development the url `missing + path` answers a plate with the path on it (144 x 144), in production `missing` is null.
 *
 * The atlas `first` is for the page before the game. Its frames are taken from several folders and have their whole paths
 * as names; no other atlas has them.
 */
declare module 'virtual:art' {
  export const first: WholeAtlas & { small?: WholeAtlas };
  export const atlases: Record<string, AtlasFile>;
  export const pictures: Record<string, PictureFile>;
  export const sounds: Record<string, SoundFile>;
  export const missing: string | null;

  export interface AtlasFile {
    /** The WebP. */
    url: string;
    /** JSON, an `AtlasList`. */
    list: string;
    /** The same with one pixel for a design pixel. */
    small?: AtlasFile;
  }

  export type WholeAtlas = AtlasList & { url: string };

  export interface AtlasList {
    /** Pixels of the atlas for one design pixel. A frame may differ, see there. */
    resolution: number;
    frames: AtlasFrame[];
  }

  export interface AtlasFrame {
    name: string;
    /** Place in the atlas in pixels: x, y, width, height. Its transparent rim is cut off. */
    rect: [x: number, y: number, width: number, height: number];
    /** Where the rectangle lies in the whole picture, and the size of the whole picture, all in design pixels. */
    whole: [left: number, top: number, width: number, height: number];
    /** Borders that do not stretch, in design pixels. */
    slices?: [left: number, top: number, right: number, bottom: number];
    /** Only for soft pictures that are stored smaller than the others. */
    resolution?: number;
  }

  export interface PictureFile {
    url: string;
    /** The same with one pixel for a design pixel. */
    small?: PictureFile;
    /** In design pixels. */
    width: number;
    height: number;
  }

  export interface SoundFile {
    url: string;
    /** In seconds. */
    duration: number;
    /** From where to where music goes round without a seam, in seconds. The file has a little more on both sides. */
    loop?: [start: number, end: number];
  }
}
