let follow: ((url: string) => unknown) | undefined;

/** The router lies above the features, so the start hands it down. */
export function setLinkRouter(router: (url: string) => unknown) {
  follow = router;
}

/** Follows an address of the app as if it had come in from outside. */
export async function openLink(url: string): Promise<void> {
  await follow?.(url);
}
