// What the views of all dice tables do alike.
#pragma once

#include "client/widget/casino/Outcome.h"
#include "engine/display/Image.h"

namespace tables {

Image& putByMiddle(Node& into, const Art&, Spot middle);
Image& putFace(Node& into, const Art& ofFaces, Name face, Spot middle);  // the face's name follows the key

// The faces in the order in which they are shown; none, unless there is one for each piece.
std::optional<Throw> throwOf(const DiceSpec&, std::vector<std::string> faces);

// Shows a face, which grows from nothing, and calls it; returns how long the call is heard.
double announce(Node& into, const Art& ofFaces, Name face, Spot middle);

}  // namespace tables
