import { View } from 'react-native';
import { formatDate } from '@/app/dates/formatDate';
import { RichTranslation } from '@/i18n/RichTranslation';
import { shadeInDark } from '@/theme/shadeInDark';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

type PektoBasketAmendableMessageProps = {
  amendableUntil: string | null | undefined;
  isHomeDelivery: boolean;
};

/** The basket is an order that was placed before: until when it can still change. */
export function PektoBasketAmendableMessage({
  amendableUntil,
  isHomeDelivery,
}: PektoBasketAmendableMessageProps) {
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  return (
    <View
      style={[
        styles.notice,
        { backgroundColor: shadeInDark(theme.colors.colorPrimary100, isDark) },
      ]}
    >
      <Text.Subtext>
        <RichTranslation
          textKey={
            isHomeDelivery
              ? 'pekto:Basket.Amendable.InfoMessage.HomeDelivery.BodyBold'
              : 'pekto:Basket.Amendable.InfoMessage.BodyBold'
          }
          values={{ amendableUntil: formatDate(amendableUntil, { format: 'dd/MM, HH:mm' }) }}
          slots={[<Text.Subtext key="until" medium />]}
        />
      </Text.Subtext>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  notice: { paddingHorizontal: spacing.m, paddingVertical: spacing.s },
}));
