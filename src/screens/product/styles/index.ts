export { ProductDetailstyles, productDetailsStaticNumber } from './ProductDetail';
