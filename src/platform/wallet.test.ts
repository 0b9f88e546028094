const mockAddPass = jest.fn();
jest.mock('react-native-wallet-manager', () => ({
  __esModule: true,
  default: {addPassFromUrl: (path: string) => mockAddPass(path)},
}));

const {wallet} = jest.requireActual<typeof import('./wallet')>('./wallet.ts');
const file = {status: 200, path: 'file:///pass', readText: async () => ''};

test.each([
  {name: 'takes a pass', end: async () => true, isAdded: true},
  {name: 'has it already', end: async () => Promise.reject({code: 'PASS_ALREADY_EXISTS'}), isAdded: true},
  {name: 'is told to leave it', end: async () => Promise.reject({code: 'USER_CANCELLED'}), isAdded: false},
])('an iPhone that $name', async ({end, isAdded}) => {
  mockAddPass.mockImplementation(end);
  expect(await wallet.addPass(file)).toBe(isAdded);
  expect(mockAddPass).toHaveBeenLastCalledWith('file:///pass');
});

test('a file that is no pass is a failure', async () => {
  mockAddPass.mockRejectedValue({code: 'INVALID_PASS'});
  await expect(wallet.addPass(file)).rejects.toEqual({code: 'INVALID_PASS'});
});
