export { HomeScreenstaticNumbers, HomeScreenstyles } from './Home';
