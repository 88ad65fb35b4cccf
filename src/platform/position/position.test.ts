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
