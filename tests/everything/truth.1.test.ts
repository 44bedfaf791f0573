import './truth';
