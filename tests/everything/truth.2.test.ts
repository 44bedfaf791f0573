import './truth';
import './lost';
