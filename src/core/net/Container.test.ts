import {Container} from './Container';
import {container, httpService, tokenProvider} from './httpService';

test('a service is built once, when it is first asked for, and an unknown one is named', () => {
  const services = new Container<{Clock: object}>();
  expect(() => services.resolve('Clock')).toThrow('Service Clock not registered');
  const build = jest.fn(() => ({}));
  services.register('Clock', build);
  expect(build).not.toHaveBeenCalled();
  expect(services.resolve('Clock')).toBe(services.resolve('Clock'));
  expect(container.resolve('HttpService')).toBe(httpService);
  expect(container.resolve('TokenProvider')).toBe(tokenProvider);
});
