/** The values that systems return in place of these addresses, which apps may not read. */
export const unreadable = { ipAddress: '0.0.0.0', macAddress: '02:00:00:00:00:00' };
