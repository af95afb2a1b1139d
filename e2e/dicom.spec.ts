import type { Page } from '@playwright/test';
import { addFault, button, enter, expect, fingerOn, openSection, test } from './app';

/** The grey of the image in the middle of the screen, from 0 to 255. */
async function greyAt(page: Page, x: number, y: number) {
  const shot = (await page.screenshot({ clip: { x, y, width: 1, height: 1 } })).toString('base64');
  return page.evaluate(async (png) => {
    const image = new Image();
    image.src = `data:image/png;base64,${png}`;
    await image.decode();
    const canvas = new OffscreenCanvas(1, 1).getContext('2d');
    canvas?.drawImage(image, 0, 0);
    return canvas?.getImageData(0, 0, 1, 1).data[0] ?? -1;
  }, shot);
}

/** An image with more pixels along a side than graphics cards take, white above and black below. */
const largeImage = async (page: Page) =>
  Buffer.from(
    await page.evaluate(async () => {
      const canvas = new OffscreenCanvas(17_000, 1700);
      const context = canvas.getContext('2d');
      context?.fillRect(0, 0, 17_000, 1700);
      if (context) context.fillStyle = 'white';
      context?.fillRect(0, 0, 17_000, 850);
      return [...new Uint8Array(await (await canvas.convertToBlob()).arrayBuffer())];
    }),
  );

/** Opens the images of the newest checkup. */
async function openImages(page: Page) {
  await enter(page);
  await openSection(page, '健檢報告');
  await expect(page.getByText('飯前血糖', { exact: true })).toBeVisible();
  await button(page, '更多').click();
  await button(page, '醫療影像').click();
}

test('images can be leafed through, brightened and measured, and what was seen stays at hand', async ({ page }) => {
  await addFault(page, { path: 'api/dicom/getDicomPath', kind: 500, times: 1 });
  await openImages(page);
  await button(page, '再試一次').click();
  const image = (index: number) => page.getByRole('img', { name: `頭部電腦斷層（無顯影劑） ${index} / 24` });
  await expect(page.getByText('1 / 24', { exact: true })).toBeVisible();
  await expect(button(page, '上一張影像')).toBeHidden();

  // One image fails; the next one shows, and the first comes from the cache though the service is gone.
  await addFault(page, { path: 'api/dicom/getImage/', kind: 500, times: 1 });
  await button(page, '下一張影像').click();
  await expect(page.getByText('影像讀取中，請再點選其他影像試試。')).toBeVisible();
  await button(page, '下一張影像').click();
  await expect(page.getByText('3 / 24', { exact: true })).toBeVisible();
  await addFault(page, { path: 'api/dicom/getImage/', kind: 'dropped' });
  await page.getByRole('slider').press('Home');
  await expect(page.getByText('1 / 24', { exact: true })).toBeVisible();
  await expect(image(1)).toBeVisible();

  const body = await largeImage(page);
  await page.route(/getImage\//, (route) => route.fulfill({ body, contentType: 'image/png' }));
  await page.getByRole('slider').press('End');
  await expect(image(24)).toBeVisible();
  const { y = 0, height = 0 } = (await image(24).boundingBox()) ?? {};
  await expect.poll(() => greyAt(page, 195, y + height / 2 - 10)).toBe(255);
  expect(await greyAt(page, 195, y + height / 2 + 10)).toBe(0);
  await page.getByRole('slider').press('Home');
  await expect(image(1)).toBeVisible();

  // The slider keeps a finger that strays up.
  const { x: left, y: top } = (await page.getByRole('slider').boundingBox())!;
  const finger = await fingerOn(page);
  await finger.down(left + 20, top + 20);
  for (let step = 1; step <= 10; step++) await finger.move(left + 20, top + 20 - step * 5);
  await finger.move(left + 200, top - 30);
  await finger.up();
  await expect(image(15)).toBeVisible();
  await page.getByRole('slider').press('Home');
  await expect(image(1)).toBeVisible();

  await button(page, '亮度').click();
  const before = await greyAt(page, 195, 470);
  await page.mouse.move(100, 300);
  await page.mouse.down();
  await page.mouse.move(100, 330, { steps: 10 });
  await page.mouse.up();
  await expect(page.getByText('亮度 + 1.50')).toBeVisible();
  const after = await greyAt(page, 195, 470);
  expect(Math.abs(after - before * 1.5)).toBeLessThanOrEqual(2);
  await button(page, '還原').click();
  await expect(page.getByText('影像已還原')).toBeVisible();
  expect(await greyAt(page, 195, 470)).toBe(before);

  await button(page, '量尺').click();
  await page.mouse.click(100, 300);
  await page.mouse.click(200, 300);
  // 512 pixels of 0.45 mm over 390 units
  await expect(page.getByText('59.07 mm')).toBeVisible();
});

test('no series shows the images of another one while its own are missing', async ({ page }) => {
  await openImages(page);
  await expect(page.getByText('1 / 24', { exact: true })).toBeVisible();
  await addFault(page, { path: 'api/dicom/getImages', kind: 500, times: 2 });
  await button(page, '2 (300)').click();
  await button(page, '再試一次').click();
  await expect(button(page, '再試一次')).toBeVisible();
  await button(page, '下一張影像').click();
  await expect(page.getByRole('img', { name: '頭部電腦斷層（無顯影劑） 2 / 300' })).toBeVisible();
  await expect(page.getByText('2 / 300', { exact: true })).toBeVisible();
});
