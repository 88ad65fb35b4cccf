let follow: ((url: string) => unknown) | undefined;

/** Called at the start with the function that follows links, which this package can't import. */
export function setLinkRouter(router: (url: string) => unknown) {
  follow = router;
}

/** Follows a link into the app as if it came from outside. */
export async function openLink(url: string): Promise<void> {
  await follow?.(url);
}
