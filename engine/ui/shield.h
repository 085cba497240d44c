// A second tap of the same finger was meant for what was there at the first.
#pragma once

class Node;

// For a moment nothing can be touched where this is: it is about to leave, or has just taken another's place.
void shield(const Node&);
