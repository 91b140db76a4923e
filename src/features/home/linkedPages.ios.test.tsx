// iPhones open the same pages in the same places.
import './linkedPages.test';
