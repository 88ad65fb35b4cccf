import * as kit from 'expo-location';
import { CodedError } from '../coded-error';
import { positionKit } from '.';

test.each([
  ['ERR_DENIED_FOREGROUND_LOCATION_PERMISSION', 'PERMISSION_DENIED'],
  ['ERR_LOCATION_UNAUTHORIZED', 'PERMISSION_DENIED'],
  ['ERR_LOCATION_UNAVAILABLE', 'POSITION_UNAVAILABLE'],
] as const)("a system's %s is %s", async (code, name) => {
  jest.spyOn(kit, 'getCurrentPositionAsync').mockRejectedValue(new CodedError(code, 'No'));
  await expect(new Promise(positionKit.getCurrentPosition)).rejects.toMatchObject({
    code: positionKit.errorCodes[name],
  });
});

test('a declined dialog to switch location on is not brought straight back', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(1000);
  const asked = jest
    .spyOn(kit, 'getCurrentPositionAsync')
    .mockRejectedValue(new CodedError('ERR_LOCATION_SETTINGS_UNSATISFIED', 'No'))
    .mockClear();
  const locate = () =>
    expect(new Promise(positionKit.getCurrentPosition)).rejects.toMatchObject({
      code: positionKit.errorCodes.SETTINGS_NOT_SATISFIED,
    });
  await locate();
  await locate();
  expect(asked).toHaveBeenCalledTimes(1);
  now.mockReturnValue(3000);
  await locate();
  expect(asked).toHaveBeenCalledTimes(2);
  now.mockRestore();
});
