/*
 * Draws the section of small tool cards with its title and dividers, or nothing when there are no
 * tools. The group is tracked as one banner, while a click is reported for the single tool, under
 * the same mbox.
 */
import { memo } from 'react';
import { openUrl } from '@/app/links/openUrl';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { trackBannerClickEvent } from '@/identity/analytics/banners/bannerEvents';
import { TrackedBanner } from '@/identity/analytics/banners/TrackedBanner';
import { linkTo } from '@/navigation/links/linkTo';
import type { HomeContentItem } from '../content/dynamicContent';
import { getIconForFeatureType } from '../content/featureTypes';
import { HomeScreenDivider } from '../sections/HomeScreenDivider';
import { HomeScreenTitle } from '../sections/HomeScreenTitle';
import { FeatureCard } from './FeatureCard';
import { FeatureCardGroup } from './FeatureCardGroup';

const MBOX = 'home_save_time_money_banner';

/**
 * `memo` compares the list by reference, so a caller that passes a new array each time has the
 * section drawn again.
 */
export const HomeScreenMostUsedTools = memo(function HomeScreenMostUsedTools({
  mostUsedTools,
}: {
  mostUsedTools?: readonly HomeContentItem[];
}) {
  const { t } = useTranslation();
  // A missing list and an empty one count alike, and the title and dividers go with them. The hook
  // has to stay above this return, as React needs the same hooks in each render.
  if (!mostUsedTools?.length) return null;

  // The click is reported with the tool's own id and link, and then the link is opened without
  // waiting for the outcome.
  const open = ({ title, id, link }: HomeContentItem) => {
    trackBannerClickEvent({ name: title, id, link, MboxName: MBOX });
    void openUrl(link, { linkTo });
  };
  // Titles are the React keys here and have to differ within the list. Test ids count from 1, so
  // the first tool is `homeMostUsedToolCard1`.
  return (
    <>
      <HomeScreenTitle title={t('Home.SectionTitle.SaveTimeAndMoney')} />
      <HomeScreenDivider.Medium />
      <TrackedBanner id={MBOX} mbox={MBOX}>
        <FeatureCardGroup>
          {mostUsedTools.map((tool, index) => (
            <FeatureCard
              key={tool.title}
              variant="small"
              isGrouped
              icon={getIconForFeatureType(tool.featureType)}
              title={tool.title}
              description={tool.subtitle}
              isExternalLink={tool.external}
              onPress={() => open(tool)}
              testID={makeTestID(`homeMostUsedToolCard${index + 1}`)}
            />
          ))}
        </FeatureCardGroup>
      </TrackedBanner>
      <HomeScreenDivider.Large />
    </>
  );
});
