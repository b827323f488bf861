import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { illustrationsSuccessIngredientsToDkmList } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { CTAView } from '@/ui/modals/CTAView';
import { openList } from '../actions/openList';
import { trackConversionSuccessInteractionEvent } from './conversionEvents';

const TEXTS = 'dkm:TransversalListToDKMList.Steps.Success';

/** All is on the main brand's list. */
export function TransversalListToDkmListSuccess() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { list } =
    useRoute<RouteProp<RouteParameters, 'DKM_TRANSVERSAL_LIST_TO_DKM_LIST_SUCCESS_SCREEN'>>()
      .params;
  const showDkmList = t(`${TEXTS}.ButtonPrimary`);
  const backToList = t(`${TEXTS}.ButtonTertiary`);
  return (
    <CTAView
      mode="secondary"
      title={t(`${TEXTS}.Title`)}
      description={t(`${TEXTS}.Body`, { name: list.name })}
      animation={ANIMATION}
      buttons={
        <View style={styles.buttons}>
          <Button.Primary
            title={showDkmList}
            testID={makeTestID('confirmButton')}
            onPress={() => {
              trackConversionSuccessInteractionEvent({
                interactionName: 'click: return to dkm list',
                buttonLabel: showDkmList,
              });
              openList({ listSubType: ListSubTypeV2.Dkm });
            }}
          />
          <Button.Tertiary
            title={backToList}
            testID={makeTestID('cancelButton')}
            onPress={() => {
              trackConversionSuccessInteractionEvent({
                interactionName: 'click: return to shopping list',
                buttonLabel: backToList,
              });
              openList({ listId: list.id });
            }}
          />
        </View>
      }
    />
  );
}

const ANIMATION = {
  source: 'transversal_to_dkm_list',
  fallbackImage: illustrationsSuccessIngredientsToDkmList,
};

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  buttons: { gap: spacing.s, paddingHorizontal: spacing.m },
}));
