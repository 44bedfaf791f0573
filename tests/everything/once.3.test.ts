import './once';
