import { useState } from 'react';
import { View } from 'react-native';

import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Header } from '@/components/headers/Header';
import { ModalPopup } from '@/components/overlays/ModalPopup';
import { ModalPopupInfo } from '@/components/overlays/ModalPopupInfo';
import { ModalPopupItemTwo } from '@/components/overlays/ModalPopupItemTwo';
import { Loader } from '@/components/placeholders/Loader';
import { LoadFailed } from '@/components/placeholders/NoDataFoundComponent';
import { openProfileCompletion, type ScreenProps } from '@/navigation';
import { useAppSelector } from '@/state';
import { ProductTypeSheet } from '../ProductTypeSheet';
import { Addnewprductstyles as styles } from '../styles/AddNewProduct';
import { BasicDetailsStep } from './parts/BasicDetailsStep';
import { ChoseDetailServices } from './parts/ChoseDetailServices';
import { PricingStep, SpecificationsStep } from './parts/CustomFieldSteps';
import { steps, useProductForm } from './useProductForm';

export function AddNewProductScreen({ route, navigation }: ScreenProps<'AddNewProductScreen'>) {
  // A deep link to this route replaces the params, which must not turn an open edit into an add.
  const [params] = useState(route.params ?? {});
  const onSaved = () =>
    navigation.replace('AddProductSucessScreen', params.from === 'list' ? { from: 'list' } : undefined);
  const { step, details, answers, lists, stored, type, isPending, nextPress, previousPress } = useProductForm(
    params,
    onSaved,
  );
  const offersChange = type.canChange && (params.isCatalog || (type.hasCatalogs && step === steps.basicDetail));
  // The header is outside the loader, and a pending save must end on the product it started with.
  const unlessPending = (action: () => void) => () => isPending || action();

  const renderStep = () => {
    if (stored.isMissing) return stored.hasFailed ? <LoadFailed onRetry={stored.retry} /> : <Loader loading />;
    if (step === steps.basicDetail || !lists) return <BasicDetailsStep details={details} onPress={nextPress} />;
    const Step = step === steps.pricing ? PricingStep : SpecificationsStep;
    return <Step lists={lists} answers={answers} onPress={nextPress} onBackPress={previousPress} />;
  };

  return (
    <ScreenFrame
      header={
        <Header
          title={type.isCatalog ? 'Add Catalog Product' : 'Add Featured Product'}
          titleLines={2}
          onBackPress={() => navigation.goBack()}
          {...(offersChange
            ? { filterTitle: 'Change', onFeatureProductFilterPress: unlessPending(type.openSheet) }
            : !stored.isMissing && {
                addBulkTitle: 'Add Bulk Products',
                onAddBulkProductPress: unlessPending(() => navigation.navigate('AddBulkProductScreen')),
              })}
        />
      }
    >
      <ChoseDetailServices step={step} />
      <View style={styles.body}>
        {renderStep()}
        <Loader loading={isPending} />
      </View>
      <ProfilePrompt onLeave={() => navigation.goBack()} />
      <ModalPopup visible={!!stored.error}>
        <ModalPopupItemTwo desc={stored.error} onOkPress={stored.dismissError} />
      </ModalPopup>
      <ProductTypeSheet {...type.sheet} catalogTitle="Catalog  Products" urlLabel="Catalog URL : " />
    </ScreenFrame>
  );
}

/** Only sellers can add products: both buttons leave the screen. */
function ProfilePrompt({ onLeave }: { onLeave: () => void }) {
  const isSeller = useAppSelector(state => state.authReducer.profileData?.is_seller === true);
  const [isVisible, setIsVisible] = useState(!isSeller);
  const leave = () => {
    setIsVisible(false);
    onLeave();
  };

  return (
    <ModalPopup visible={isVisible} onRequestClose={leave}>
      <ModalPopupInfo onOkPress={() => openProfileCompletion({ leaveFirst: { goBack: leave } })} onCancel={leave} />
    </ModalPopup>
  );
}
