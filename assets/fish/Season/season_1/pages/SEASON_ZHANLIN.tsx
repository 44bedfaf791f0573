/*
 * Uses the shared pass page unchanged as this season's page.
 */
import { passPage } from '../../public/parts/passPage';

/**
 * A change to passPage therefore shows here as well.
 */
export default passPage;
