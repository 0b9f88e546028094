import type {Page} from '@playwright/test';

type Point = {x: number; y: number};

const getWay = (start: Point, way: Partial<Point>, share: number) => ({
  x: start.x + (way.x ?? 0) * share,
  y: start.y + (way.y ?? 0) * share,
});

/** No hand is faster than the screen: a sheet takes that for a flick. */
const nextFrame = (page: Page) => page.evaluate(() => new Promise(requestAnimationFrame));

export const pullWithFinger = async (page: Page, start: Point, way: Partial<Point>) => {
  const client = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    client.send('Input.dispatchTouchEvent', {type, touchPoints});
  await touch('touchStart', start);
  for (let step = 1; step <= 10; step++) {
    await touch('touchMove', getWay(start, way, step / 10));
    await nextFrame(page);
  }
  await touch('touchEnd');
};

export const pullWithMouse = async (page: Page, start: Point, way: Partial<Point>) => {
  await page.mouse.move(start.x, start.y);
  await page.mouse.down();
  for (let step = 1; step <= 10; step++) {
    const {x, y} = getWay(start, way, step / 10);
    await page.mouse.move(x, y);
    await nextFrame(page);
  }
  await page.mouse.up();
};
