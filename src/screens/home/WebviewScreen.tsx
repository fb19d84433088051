import { ScreenFrame } from '@/components/base/ScreenFrame';
import { WebPageView } from '@/components/base/WebPageView';
import { Header } from '@/components/headers/Header';
import type { ScreenProps } from '@/navigation';
import { tones } from '@/theme/tones';
import { safeWebUrl } from '@/utils/safeWebUrl';

/** A web page under the app's own header. */
export function WebviewScreen({ route, navigation }: ScreenProps<'WebviewScreen'>) {
  const { url, headerName } = route.params ?? {};
  return (
    <ScreenFrame header={<Header title={headerName} onBackPress={() => navigation.goBack()} />}>
      <WebPageView url={safeWebUrl(url)} spinnerColor={tones.pageSpinner} />
    </ScreenFrame>
  );
}
