import { ServiceType } from '@/api/schema/enums';

/** The groceries come to the customer. Otherwise the customer fetches them. */
export const isHomeDeliveryService = (service: ServiceType | null | undefined) =>
  service === ServiceType.HomeDelivery || service === ServiceType.HomeDeliveryDriver;
