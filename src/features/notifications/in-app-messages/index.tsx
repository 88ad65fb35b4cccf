export function InAppMessages() {
  return null;
}
