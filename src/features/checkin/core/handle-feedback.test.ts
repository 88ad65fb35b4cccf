/*
 * Checks how the action of a refusal finds its screen when the check-in runs inside a tab, with
 * fake navigators and a spied `NavigationService`.
 */
import { NavigationService } from '@/shell/navigation-service';
import { handleFeedback } from './handle-feedback';

type Navigation = Parameters<typeof handleFeedback>[0]['navigation'];

test('a refusal on a tab also leads to the screens around the tabs', () => {
  const replace = jest.spyOn(NavigationService, 'replace').mockReturnValue();
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue();
  const navigator = (routeNames: string[], parent?: Navigation): Navigation => ({
    getState: () => ({ routeNames }),
    getParent: () => parent,
  });
  const { handleCheckinErrorAction } = handleFeedback({
    navigation: navigator(['Attendance'], navigator(['Home', 'CheckInRequirements'])),
    t: (key) => key,
  });

  // `CheckInRequirements` is known only to the outer navigator and still replaces the screen.
  // `Settings` is known to neither, so it falls back to the attendance tab.
  for (const name of ['CheckInRequirements', 'Settings']) {
    handleCheckinErrorAction({ navigationMethod: 'REPLACE', route: { name } })();
  }
  expect(replace.mock.calls).toEqual([[{ name: 'CheckInRequirements', params: {} }]]);
  expect(navigate.mock.calls).toEqual([[{ name: 'Attendance' }]]);
});
