import { launch } from './phone.web';

export const launchLink = async (): Promise<string | null> => launch.link ?? window.location.href;
