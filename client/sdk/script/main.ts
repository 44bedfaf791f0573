// The host script of our own packages. A shell loads it before the game's first scene; a page never does.
import { SDKProduct } from './SDKProduct';

export { SDKProduct };

SDKProduct.bindWindos();
