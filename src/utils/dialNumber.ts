interface Reachable {
  mask_number?: string | number | null;
  pin?: string | number | null;
  default_mobile?: string | number | null;
}

/** A masked number is dialled with its extension: the dialler keys it in after a pause. */
export const dialNumber = ({ mask_number, pin, default_mobile }: Reachable) =>
  pin && mask_number ? `${mask_number},${pin}` : String(default_mobile ?? '');
