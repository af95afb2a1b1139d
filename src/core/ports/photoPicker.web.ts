import { PHOTO_QUALITY, PHOTO_SIDE, type PhotoSource, type PickedPhoto } from './pickedPhoto';

const chooseFile = (source: PhotoSource) =>
  new Promise<File | null>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    if (source === 'camera') input.capture = 'user';
    input.onchange = () => resolve(input.files?.[0] ?? null);
    input.oncancel = () => resolve(null);
    input.click();
  });

/** Whatever people choose becomes a small JPEG. */
export async function pickPhoto(source: PhotoSource): Promise<PickedPhoto | null> {
  const chosen = await chooseFile(source);
  if (!chosen) return null;
  const picture = await createImageBitmap(chosen);
  const scale = Math.min(1, PHOTO_SIDE / Math.max(picture.width, picture.height));
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(picture.width * scale);
  canvas.height = Math.round(picture.height * scale);
  const context = canvas.getContext('2d');
  if (context) {
    // What is clear in the picture would become black.
    context.fillStyle = 'white';
    context.fillRect(0, 0, canvas.width, canvas.height);
    context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  }
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', PHOTO_QUALITY));
  if (!file) throw new Error('The picture could not be read');
  return { uri: URL.createObjectURL(file), file };
}
