import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';

export const SegregationAddGstinstaticNumbers = { marker: widthPixels(32) };
const { marker } = SegregationAddGstinstaticNumbers;

export const SegregationAddGstinstyles = StyleSheet.create({
  title: { textAlign: 'center' },
  steps: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: heightPixels(12) },
  stepLine: { width: widthPixels(60), height: 2, backgroundColor: colors.tagHexGreen },
  step: {
    width: marker,
    height: marker,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: marker / 2,
    borderColor: tones.stepOrange,
    backgroundColor: colors.white,
  },

  panel: {
    flex: 1,
    overflow: 'hidden',
    marginTop: heightPixels(30),
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: colors.white,
  },
  form: { width: widthPixels(300), alignSelf: 'center', paddingTop: heightPixels(28), paddingBottom: heightPixels(30) },
  heading: { marginBottom: heightPixels(4), lineHeight: scaledFont(24) },
  label: { marginTop: heightPixels(16), marginBottom: heightPixels(6) },
  field: { height: heightPixels(56) },
  row: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(10), marginTop: heightPixels(20) },
  rowText: { flex: 1 },
  terms: { textDecorationLine: 'underline' },
  button: { width: '100%', marginTop: heightPixels(28), borderRadius: 8 },
  buttonText: { letterSpacing: 0.5, fontFamily: fonts.Medium },
});
