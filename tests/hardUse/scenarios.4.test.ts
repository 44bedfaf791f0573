import './scenarios';
