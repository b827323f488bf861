import './src/platform/language';
import { bootstrap } from './src/app/start/bootstrap';

bootstrap();
