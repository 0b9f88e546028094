import type {Page} from '@playwright/test';

type Point = {x: number; y: number};

const getWay = (start: Point, way: Partial<Point>, share: number) => ({
  x: start.x + (way.x ?? 0) * share,
  y: start.y + (way.y ?? 0) * share,
});

export const pullWithFinger = async (page: Page, start: Point, way: Partial<Point>) => {
  const client = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    client.send('Input.dispatchTouchEvent', {type, touchPoints});
  await touch('touchStart', start);
  for (let step = 1; step <= 10; step++) {
    await touch('touchMove', getWay(start, way, step / 10));
    // No finger is faster than the screen.
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  await touch('touchEnd');
};

export const pullWithMouse = async (page: Page, start: Point, way: Partial<Point>) => {
  const end = getWay(start, way, 1);
  await page.mouse.move(start.x, start.y);
  await page.mouse.down();
  await page.mouse.move(end.x, end.y, {steps: 10});
  await page.mouse.up();
};
