import type {ReactNode} from 'react';

/**
 * A component that shows rows of one kind. Written as the type of a method, so that the lists and operations of a kind
 * can stand where those of any kind are meant: they only ever meet their own rows.
 */
export type RowView<Props> = {show(props: Props): ReactNode}['show'];
