import { Content, fileRoutes } from '../route';

const dot =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><circle cx="12" cy="12" r="9" fill="#ccc"/></svg>';

export const pictureRoutes = fileRoutes({
  'GET resources/*': () => new Content('image/svg+xml', dot, 86400),
  'GET categoryimg/*': () => new Content('image/svg+xml', dot, 86400),
  'GET new_website1/*': () => new Content('image/svg+xml', dot, 86400),
});
