// The licence texts are only part of a phone's app if its code requires them.
require('../../public/licences.txt');
