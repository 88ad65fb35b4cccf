/** The `aria` properties that connect a field with the line that explains it. */
export function describedBy(noteId: string | undefined, invalid: boolean) {
  return { 'aria-describedby': noteId, 'aria-invalid': invalid || undefined };
}
