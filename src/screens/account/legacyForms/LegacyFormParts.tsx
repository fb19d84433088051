import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { FadeIn } from '@/components/base/FadeIn';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { SubmitButton } from '@/components/buttons/SubmitButton';
import { CityField } from '@/components/forms/CityField';
import { FormField } from '@/components/forms/FormField';
import { Loader } from '@/components/placeholders/Loader';
import { commonLayouts, heightPixels } from '@/theme/scaling';
import type { LegacyField, LegacyForm } from './fields';

interface LegacyFormFrameProps {
  header: ReactNode;
  /** A `PhotoBanner`. */
  banner: ReactNode;
  loading?: boolean;
  onSave: () => void;
  children: ReactNode;
}

export const LegacyFormFrame = ({ header, banner, loading, onSave, children }: LegacyFormFrameProps) => (
  <ScreenFrame header={header}>
    <CustomScrollView>
      {banner}
      <FadeIn style={styles.fields}>{children}</FadeIn>
    </CustomScrollView>
    <SubmitButton title="Save Details" onPress={onSave} />
    <Loader loading={loading} />
  </ScreenFrame>
);

export const Fields = ({ form, rows }: { form: LegacyForm; rows: LegacyField[] }) =>
  rows.map(({ name, title, lockedTo, input }) =>
    name === 'city' ? (
      <CityField
        key={name}
        form={form}
        name={name}
        title={title}
        valuesOf={({ city, city_id, state = '' }) => ({ city, city_id, state })}
      />
    ) : (
      <FormField
        key={name}
        form={form}
        name={name}
        title={title}
        {...input}
        {...(!!lockedTo && { value: lockedTo, editable: false })}
      />
    ),
  );

const styles = StyleSheet.create({
  fields: { gap: heightPixels(14), padding: commonLayouts.sideMargin },
});
