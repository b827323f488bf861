import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { DkmOnboardedGuard } from '@/features/shops';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { HorizontalStepper, type Step } from '@/ui/steps/HorizontalStepper';
import { TransversalListToDkmListStepsConfirm } from './TransversalListToDkmListStepsConfirm';

const TEXTS = 'dkm:TransversalListToDKMList.Steps';

/** Puts a list of the customer's own on the main brand's list, for which there has to be one. */
export function GuardedTransversalListToDkmListStepsScreen() {
  const { t } = useTranslation();
  const { list, mayEmptyList } =
    useRoute<RouteProp<RouteParameters, 'DKM_TRANSVERSAL_LIST_TO_DKM_LIST_STEPS_SCREEN'>>().params;
  useNavTitle(t(`${TEXTS}.Confirm.Title`, { name: list.name }));

  const steps = useMemo(
    () =>
      new Map<string, Step>([
        // Done by now, and shown as such.
        ['shop-selection', { title: t(`${TEXTS}.HandoverPoint.StepName`), renderStep: () => null }],
        [
          'conversion-confirmation',
          {
            title: t(`${TEXTS}.Confirm.StepName`),
            renderStep: () => (
              <TransversalListToDkmListStepsConfirm list={list} mayEmptyList={mayEmptyList} />
            ),
          },
        ],
      ]),
    [list, mayEmptyList, t],
  );
  return (
    <DkmOnboardedGuard>
      <HorizontalStepper steps={steps} scrollEnabled={false} initialStep={2} />
    </DkmOnboardedGuard>
  );
}
