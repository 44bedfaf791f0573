import './back';
