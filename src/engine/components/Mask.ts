import { Component } from '../component';

/** Clips the children to the node's rectangle. */
export class Mask extends Component {}
