import './src/platform/language';
import { bootstrap } from './src/app/start/bootstrap';
import { connectProfiler } from './src/app/start/connectProfiler';

connectProfiler();
bootstrap();
