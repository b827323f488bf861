/*
 * Lists a button that resets the campaign data and, below it, one button for each campaign event,
 * which sends that event on a press. The event buttons are made from the values of
 * UsabillaCampaignEventType, so a new type appears without a change here.
 */
import { UsabillaCampaignEventType } from '@/identity/feedback/campaignEvents';
import { Usabilla } from '@/identity/feedback/Usabilla';
import { useUsabilla } from '@/identity/feedback/useUsabilla';
import { MenuPage } from '@/ui/lists/MenuPage';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ToolButton } from '../parts/ToolButton';

/** Tries the surveys without a walk through the screens that ask for them. */
export function UsabillaCampaigns() {
  const { sendCampaignEvent } = useUsabilla();
  // The event buttons share one testID, so a test has to tell them apart by title or position.
  return (
    <MenuPage>
      <SectionHeader title="Reset" />
      <ToolButton
        title="📝 Reset Usabilla campaign"
        testID="resetUsabillaCampaignButton"
        onPress={() => Usabilla.resetCampaignData()}
      />
      <SectionHeader title="Campaign events" />
      {Object.values(UsabillaCampaignEventType).map((name) => (
        <ToolButton
          key={name}
          title={name}
          testID="sendUsabillaCampaignEventButton"
          onPress={() => sendCampaignEvent(name)}
        />
      ))}
    </MenuPage>
  );
}
