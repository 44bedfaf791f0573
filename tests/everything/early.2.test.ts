import './early';
