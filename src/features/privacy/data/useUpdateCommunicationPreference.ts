import {
  type SetCommunicationPreference,
  setCommunicationPreference,
} from './communicationChanges';

const updatePreference = (preference: SetCommunicationPreference) =>
  void setCommunicationPreference(preference);

/** Changes one kind of message. It shows at once; offline it waits for the network, also over a restart. */
export const useUpdateCommunicationPreference = () => updatePreference;
