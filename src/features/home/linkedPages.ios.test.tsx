// Runs the same cases on iOS.
import './linkedPages.test';
