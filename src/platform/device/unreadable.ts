/** Answers that systems give where they keep the true one from apps. */
export const unreadable = { ipAddress: '0.0.0.0', macAddress: '02:00:00:00:00:00' };
