/*
 * Checks how fetched texts become typed settings and what is read after a failed, emptied or
 * missing answer. The first test replaces the remote settings and sets their texts through
 * `answer`; the second lets them run and replaces only the global `fetch`.
 */
import { buildConstants } from '@/platform/build-constants';
import { remoteSettings } from '@/platform/remote-settings';
import { REMOTE_CONFIG } from '@/shell/constants';
import { registerListener } from '@/shell/events';
import { RemoteConfigRepository } from '.';

const answer = (texts: Record<string, string>) => {
  jest.spyOn(remoteSettings, 'getAll').mockReturnValue(texts);
};

test('answers reach everybody as the values that features expect, and a bad one as the built-in', async () => {
  const fetch = jest.spyOn(remoteSettings, 'fetch').mockResolvedValue();
  const announced = jest.fn();
  registerListener('REMOTE_CONFIG_LOADING_COMPLETED', announced);
  answer({});
  const repository = new RemoteConfigRepository();
  await repository.update();
  // Creating the repository and calling `update` straight after lead to a single fetch.
  expect(fetch.mock.calls).toEqual([[43_200]]);
  await new Promise(process.nextTick);

  answer({
    min_app_version: '120',
    enable_booked_tab: 'true',
    explore_all_plans: '1',
    profile_sections: '["badges"]',
    explore_story_duration: 'soon',
    challenge_settings: 'none',
    unknown_key: '{"a":1}',
  });
  await repository.update();
  // The built-in value's type decides: "1" stays text for a text setting, "soon" is no number and
  // gives way to 8000, and "none" is no object. A key without a built-in value is simply parsed.
  const read = {
    min_app_version: 120,
    enable_booked_tab: true,
    explore_all_plans: '1',
    profile_sections: ['badges'],
    explore_story_duration: 8000,
    challenge_settings: { performance_start_position: 0 },
    unknown_key: { a: 1 },
  };
  expect(announced).toHaveBeenLastCalledWith({ config: read });
  expect(repository.get()).toEqual(read);
  expect(repository.get('min_app_version')).toBe(120);
  // With several keys the result is an object, and a key without a value is left out.
  expect(repository.get('min_app_version', 'nothing')).toEqual({ min_app_version: 120 });

  fetch.mockRejectedValueOnce(new Error('Network request failed'));
  await repository.update();
  expect(repository.get('min_app_version')).toBe(120);

  // An emptied text gives the built-in value instead of the earlier 120, and settings absent from
  // this answer are gone.
  answer({ min_app_version: '', android_steps_filter_list: '', challenge_settings: '' });
  await repository.update();
  expect(repository.get()).toEqual({
    min_app_version: 0,
    android_steps_filter_list: REMOTE_CONFIG.android_steps_filter_list.value,
    challenge_settings: { performance_start_position: 0 },
  });
});

test('a setting that the service no longer sends counts as built in', async () => {
  // Removes the first test's spies, so that the settings are fetched through the mocked `fetch`
  // below.
  jest.restoreAllMocks();
  Object.assign(buildConstants, { REMOTE_CONFIG_URL: 'https://settings.test' });
  const respond = jest.spyOn(globalThis, 'fetch');
  respond.mockResolvedValueOnce(Response.json({ min_app_version: 120 }));
  const repository = new RemoteConfigRepository();
  // The repository starts loading when it is created, so the test waits for the event without
  // calling `update`.
  await new Promise((resolve) => registerListener('REMOTE_CONFIG_LOADING_COMPLETED', resolve));
  expect(repository.get('min_app_version')).toBe(120);
  respond.mockResolvedValueOnce(Response.json({}));
  await repository.update();
  expect(repository.get('min_app_version')).toBe(0);
});
