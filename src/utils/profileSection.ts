type Field = 'default_email' | 'whatsapp_number' | 'co_name' | 'gst_no' | 'ownership_type';

/** The first incomplete section of the profile. */
export function profileSection(
  profile: Partial<Record<Field, unknown>> | null | undefined,
  personal: Field[] = ['default_email', 'whatsapp_number'],
) {
  const lacks = (fields: Field[]) => fields.some(field => !profile?.[field]);
  if (lacks(personal)) return 'Personal Details';
  return lacks(['co_name', 'gst_no', 'ownership_type']) ? 'Business Details' : '';
}
