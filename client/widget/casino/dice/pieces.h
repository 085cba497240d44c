// Functions that all dice tables use.
#pragma once

#include "client/widget/casino/Outcome.h"
#include "engine/display/Image.h"

namespace tables {

Image& putByMiddle(Node& into, const Art&, Spot middle);
Image& putFace(Node& into, const Art& ofFaces, Name face, Spot middle);  // the face's name is added to the key

// The faces in the order in which they are shown. Empty unless there is one face for each piece.
std::optional<Throw> throwOf(const DiceSpec&, std::vector<std::string> faces);

// Shows a face, which grows from nothing, and calls it. Returns the length of the call in seconds.
double announce(Node& into, const Art& ofFaces, Name face, Spot middle);

}  // namespace tables
