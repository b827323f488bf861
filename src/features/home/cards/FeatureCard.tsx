import { FeatureCardLarge, type FeatureCardLargeProps } from './FeatureCardLarge';
import { FeatureCardMedium, type FeatureCardMediumProps } from './FeatureCardMedium';
import { FeatureCardSmall, type FeatureCardSmallProps } from './FeatureCardSmall';

type FeatureCardProps =
  | ({ variant: 'large' } & FeatureCardLargeProps)
  | ({ variant: 'medium' } & FeatureCardMediumProps)
  | ({ variant: 'small' } & FeatureCardSmallProps);

/** Leads to a feature of the app: large in the carousel, medium by itself, small as one of several tools. */
export function FeatureCard(props: FeatureCardProps) {
  switch (props.variant) {
    case 'large':
      return <FeatureCardLarge {...props} />;
    case 'medium':
      return <FeatureCardMedium {...props} />;
    case 'small':
      return <FeatureCardSmall {...props} />;
    default:
      return null;
  }
}
