import { activityWorkers } from './activityWorkers';
import { catalogueWorkers } from './catalogueWorkers';
import { listingWorkers } from './listingWorkers';
import { pageWorkers } from './pageWorkers';

export const productWatchers = [listingWorkers, pageWorkers, catalogueWorkers, activityWorkers].flatMap(workers =>
  Object.values(workers),
);
