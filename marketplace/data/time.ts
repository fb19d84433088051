// Seed dates are relative to now, so that the data always looks recent.

const hour = 3600;

/** Seconds since 1970. */
export const now = () => Math.floor(Date.now() / 1000);
export const hoursAgo = (hours: number) => now() - Math.round(hours * hour);

// In this machine's time zone, so that these strings agree with the times that the app formats itself.
const format = (options: Intl.DateTimeFormatOptions) => {
  const { format: write } = new Intl.DateTimeFormat('en-IN', options);
  return (seconds: number) => write(seconds * 1000);
};

/** "5 Jan 2026" */
export const dateText = format({ day: 'numeric', month: 'short', year: 'numeric' });
/** "4:05 pm" */
export const timeText = format({ hour: 'numeric', minute: '2-digit', hour12: true });
/** "2026-01-05", some days from today. */
export const dayText = (days = 0) => new Date((now() + days * 24 * hour) * 1000).toLocaleDateString('sv-SE');
