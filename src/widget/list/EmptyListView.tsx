/*
 * Stands in for missing rows with a fixed text and no action.
 */
import { ListNotice } from './ListNotice';

export const EmptyListView = () => <ListNotice>没有数据的时候展示我</ListNotice>;
