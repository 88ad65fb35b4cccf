interface Subscription {
  remove(): void;
}

/** Listens by a kit that is only loaded with its first listener; returns the way to stop. */
export function subscribeLater(start: () => Promise<Subscription>): () => void {
  const started = start().catch(() => undefined);
  return () => {
    void started.then((subscription) => subscription?.remove());
  };
}
