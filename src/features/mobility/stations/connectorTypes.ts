/*
 * Maps a plug type to its icon and the text key of its name. Both exported getters go through
 * lookOf, so they fall back to the same unknown look for a type that is missing or not in the
 * table.
 */
import { ChargingConnectorType } from '@/api/schema/enums';
import type { TextKey } from '@/i18n/textKey';
import type { IconSource } from '@/theme/icons/iconSource';

type Look = { icon: IconSource; name: TextKey };

/**
 * Has to stand above LOOKS, which uses it for its own Unknown entry as soon as the module loads.
 */
const UNKNOWN: Look = { icon: 'FuelCharging', name: 'ChargingConnectorType.Unknown' };

/** The icons have numbers of their own: those of the plugs of type 1 and 2 are the other way round. */
const LOOKS: Record<ChargingConnectorType, Look> = {
  [ChargingConnectorType.Cee_7_4]: { icon: 'ChargingType8', name: 'ChargingConnectorType.Cee_7_4' },
  [ChargingConnectorType.Cee_7_5]: { icon: 'ChargingType7', name: 'ChargingConnectorType.Cee_7_5' },
  [ChargingConnectorType.Cee_7_7]: { icon: 'FuelCharging', name: 'ChargingConnectorType.Cee_7_7' },
  [ChargingConnectorType.Chademo]: { icon: 'ChargingType4', name: 'ChargingConnectorType.Chademo' },
  [ChargingConnectorType.ComboType1]: {
    icon: 'ChargingType5',
    name: 'ChargingConnectorType.ComboType1',
  },
  [ChargingConnectorType.ComboType2]: {
    icon: 'ChargingType6',
    name: 'ChargingConnectorType.ComboType2',
  },
  [ChargingConnectorType.Iec_62196Type1]: {
    icon: 'ChargingType2',
    name: 'ChargingConnectorType.Iec_62196Type1',
  },
  [ChargingConnectorType.Iec_62196Type2]: {
    icon: 'ChargingType1',
    name: 'ChargingConnectorType.Iec_62196Type2',
  },
  [ChargingConnectorType.Iec_62196Type3]: {
    icon: 'ChargingType3',
    name: 'ChargingConnectorType.Iec_62196Type3',
  },
  [ChargingConnectorType.Unknown]: UNKNOWN,
};

/**
 * Lets callers pass a type just as the data has it, without checking for null first.
 */
type Known = ChargingConnectorType | null | undefined;

/** The server may know more types than this app. */
const lookOf = (type: Known): Look => (type && LOOKS[type]) || UNKNOWN;

export const getConnectorTypeIcon = (type: Known) => lookOf(type).icon;

/**
 * Gives a text key and not a text: callers still have to translate it. The name tells apart what
 * the icon may not, as Cee_7_7 shares its icon with unknown types.
 */
export const getConnectorTypeName = (type: Known) => lookOf(type).name;
