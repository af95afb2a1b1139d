import { button, expect, test } from './app';

test('the first screen loads no picture that it does not show', async ({ page }) => {
  const pictures: string[] = [];
  page.on('request', (request) => {
    if (request.resourceType() === 'image') pictures.push(request.url().replace(/.*\/([^./]+).*\.(\w+)$/, '$1.$2'));
  });
  await page.goto('/');
  await expect(button(page, '企業登入')).toBeVisible();
  // The other slides follow when the first one has had a second for itself.
  await expect.poll(() => pictures).toContain('image_2.svg');
  expect(pictures.filter((name) => !/^image_\d/.test(name))).toEqual(['BG_bluegradients.svg']);
});
