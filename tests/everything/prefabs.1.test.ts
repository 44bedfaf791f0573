import './prefabs';
