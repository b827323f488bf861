import { bootstrap } from './src/app/start/bootstrap';

bootstrap();
