import { StyleSheet, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Header } from '@/components/headers/Header';
import { LoadView } from '@/components/placeholders/LoadView';
import { images } from '@/constants/images';
import { useLoad } from '@/hooks/useLoad';
import { open, type ScreenProps, targets } from '@/navigation';
import type { CatalogProgressRecord } from '@/services/account';
import { useAppSelector } from '@/state';
import { clearCatalogProgressReport, requestCatalogProgressReport } from '@/state/account/slice';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { openBrowserWithLink } from '@/utils/handOff';
import { CatalogProgress } from './parts/CatalogProgress';
import { CatalogVerify } from './parts/CatalogVerify';
import { FooterButtonsComponent } from './parts/FooterButtonsComponent';
import { stagesOf } from './stages';

export function CatalogProgressReportScreen({ navigation }: ScreenProps<'CatalogProgressReportScreen'>) {
  const report = useAppSelector(state => state.accountReducer.cprdata?.[0]);
  const load = useLoad({
    request: () => requestCatalogProgressReport({}),
    clear: clearCatalogProgressReport,
    emptyOnErrorCode: true,
  });
  const content = <Report report={report} />;

  return (
    <ScreenFrame header={<Header title="Catalog Progress Report" onBackPress={() => navigation.goBack()} />}>
      {/* Without a report, every stage is pending. */}
      <LoadView load={load} empty={content}>
        {content}
      </LoadView>
    </ScreenFrame>
  );
}

function Report({ report }: { report?: CatalogProgressRecord }) {
  const stages = stagesOf(report);
  return (
    <>
      <CustomScrollView contentContainerStyle={styles.body}>
        <Company profile={report?.profile_data} />
        <CatalogVerify stages={stages} />
        <CatalogProgress stages={stages} />
      </CustomScrollView>
      <FooterButtonsComponent
        showWhiteButton
        titleIsWhite="Contact Support"
        onIsWhitePress={() => open(targets.serviceRequest)}
        showGradientButton={stages[stages.length - 1].isCompleted}
        titleGradient="View Catalog"
        onGradientPress={() => void openBrowserWithLink(report?.catalog_url ?? '')}
      />
    </>
  );
}

const Company = ({ profile }: { profile: CatalogProgressRecord['profile_data'] }) => (
  <View>
    {!!profile?.co_name && (
      <CustomText size={20} weight="SemiBold" color={colors.darkBlue}>
        {profile.co_name}
      </CustomText>
    )}
    <View style={styles.place}>
      <Picture source={images.locationImage} size={widthPixels(16)} />
      {[profile?.city, profile?.state, profile?.country].filter(Boolean).map((part, index) => (
        <CustomText key={index} size={13} weight="Regular" color={colors.cyanBlue}>
          {part}
        </CustomText>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  body: { gap: heightPixels(22), padding: commonLayouts.sideMargin, paddingBottom: 0 },
  place: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: widthPixels(6) },
});
