import {act, render} from '@testing-library/react';
import type {ComponentProps} from 'react';
import type {Gliding} from '../platform/gliding.types';
import {HEADER_HEIGHT, SplashHeader} from './SplashHeader';

type GlidingProps = ComponentProps<Gliding>;

let header: GlidingProps | undefined;
jest.mock('../platform/gliding', () => ({
  Gliding: (props: GlidingProps) => {
    if (props.onLayout) header = props;
    return null;
  },
}));

const measure = (height: number) =>
  act(() =>
    header?.onLayout?.({nativeEvent: {layout: {height}}} as Parameters<
      NonNullable<GlidingProps['onLayout']>
    >[0]),
  );

test('the header stays at the top while another screen covers the page, and when it is back', () => {
  jest.useFakeTimers();
  render(<SplashHeader isWhole={false} onShrunk={() => {}} />);
  measure(800);
  act(() => jest.runAllTimers());
  // 196 - 800 = -604, so 196 of the 800 remain in sight. The height of 0 measured next must be
  // ignored, or the offset would become 196.
  const place = HEADER_HEIGHT - 800;
  expect(header?.offset).toBe(place);
  measure(0);
  expect(header?.offset).toBe(place);
});

test('it draws back as soon as there is something to read', () => {
  jest.useFakeTimers();
  const {rerender} = render(<SplashHeader isWhole={false} />);
  measure(800);
  // Not toBe(0), because the negated distance is -0, which toBe tells apart from 0.
  expect(header?.offset).toBeCloseTo(0);
  rerender(<SplashHeader isWhole={false} isReadable />);
  expect(header?.offset).toBe(HEADER_HEIGHT - 800);
});
