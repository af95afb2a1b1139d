import { isFramed, startPage, zoomInFrame } from './page';

startPage(async (bytes) => {
  const image = new Image();
  image.src = URL.createObjectURL(new Blob([bytes]));
  await image.decode();
  document.body.append(image);
  if (!isFramed) return;
  zoomInFrame({ start: 0.3, min: 0.1, max: 2 }, (scale) => {
    image.width = image.naturalWidth * scale;
  });
});
