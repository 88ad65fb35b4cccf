/**
 * Takes the member's id, traits and visited screens for surveys; no call returns a result.
 */
export interface Surveys {
  setUserId(id: string): void;
  setTrait(name: string, value: string): void;
  enterScreen(name: string): void;
  leaveScreen(name: string): void;
  reset(): void;
}
