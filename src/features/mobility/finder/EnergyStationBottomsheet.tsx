import { useEffect, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { universalShadow } from '@/theme/shadows';
import { BottomSheet, type BottomSheetHandle } from '@/ui/sheets/BottomSheet';
import { BOTTOMSHEET_HANDLE_SPACER } from '@/ui/sheets/handleSpacer';
import { getStationName, type Station } from '../stations/station';
import type { Distance } from '../stations/useDistance';
import { EnergyStationSummary } from './EnergyStationSummary';

type Props = {
  selectedEnergyStation?: Station;
  distance: Distance;
  onClose: () => void;
  /** So much of the map lies under it. */
  onLayoutHeightChange: (height: number) => void;
};

/** How much shows of a sheet that was dragged down. */
const LOWERED = 76;
const SHADOW = universalShadow({ shadowRadius: 12, shadowOpacity: 0.1 });

export function EnergyStationBottomsheet({
  selectedEnergyStation,
  distance,
  onClose,
  onLayoutHeightChange,
}: Props) {
  const sheet = useRef<BottomSheetHandle>(null);
  const { bottom } = useSafeAreaInsets();
  // While it slides away it still shows what was selected.
  const [shown, setShown] = useState({ station: selectedEnergyStation, distance });
  if (
    selectedEnergyStation &&
    (selectedEnergyStation !== shown.station || distance !== shown.distance)
  )
    setShown({ station: selectedEnergyStation, distance });

  const selectedId = selectedEnergyStation?.id;
  useEffect(() => {
    if (selectedId) sheet.current?.open('top');
    else sheet.current?.close();
  }, [selectedId]);

  return (
    <BottomSheet
      ref={sheet}
      withOverlay={false}
      snapPoint={LOWERED}
      modalStyle={SHADOW}
      accessibilityLabel={shown.station && getStationName(shown.station)}
      onClose={onClose}
      onLayout={({ nativeEvent }) =>
        onLayoutHeightChange(nativeEvent.layout.height + BOTTOMSHEET_HANDLE_SPACER)
      }
      scrollViewProps={{ contentContainerStyle: { paddingBottom: bottom } }}
    >
      {shown.station && (
        <EnergyStationSummary
          key={shown.station.id}
          energyStation={shown.station}
          distance={shown.distance}
          onCloseEnergyStationBottomSheet={() => sheet.current?.close()}
        />
      )}
    </BottomSheet>
  );
}
