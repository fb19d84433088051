import { appVersion, osType } from '@/platform/device';

const numbers = (version: string) => version.split('.').map(part => parseInt(part, 10) || 0);

/** Whether the store's version is newer: 2.10 is newer than 2.9. */
export function needsUpdate(current: string, installed = appVersion) {
  const newest = numbers(current);
  const own = numbers(installed);
  const index = newest.findIndex((part, place) => part !== (own[place] ?? 0));
  return index >= 0 && newest[index] > (own[index] ?? 0);
}

interface VersionInfo {
  current_version?: string | null;
  ov_android_app_upgrade_severity?: string;
  ov_ios_app_upgrade_severity?: string;
}

/** Whether a newer version exists and, if so, whether updating is forced or optional. */
export function updateNeeded(info?: VersionInfo, installed = appVersion): 'forced' | 'optional' | undefined {
  if (!info?.current_version || !needsUpdate(info.current_version, installed)) return undefined;
  const severity = osType === 'IOS' ? info.ov_ios_app_upgrade_severity : info.ov_android_app_upgrade_severity;
  return severity === '1' ? 'forced' : severity === '2' ? 'optional' : undefined;
}
