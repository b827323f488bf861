export { useSendSupportMail } from './useSendSupportMail';
