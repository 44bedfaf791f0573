import './late';
