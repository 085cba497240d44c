// For what comes by itself into the place of a control that a finger may be about to tap.
#pragma once

class Node;

// For a moment nothing can be touched where this node is.
void shield(const Node&);
