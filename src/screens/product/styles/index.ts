export { productDetailsStaticNumber, ProductDetailstyles } from './ProductDetail';
