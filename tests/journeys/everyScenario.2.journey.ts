import './everyScenario';
