// Functions that all dice tables use.
#pragma once

#include "client/widget/casino/DrawResult.h"
#include "engine/display/Image.h"

namespace tables {

Image& putByMiddle(Node& into, const Art&, Spot middle);
// The name of the face is added to the picture's key.
Image& putFace(Node& into, const Art& ofFaces, Name face, Spot middle);

// Returns the faces in the order in which they are shown, or nothing if there isn't one face for each piece.
std::optional<Throw> throwOf(const DiceSpec&, std::vector<std::string> faces);

// Shows a face that grows from nothing, and plays the voice that names it. Returns the length of the voice in seconds.
double announce(Node& into, const Art& ofFaces, Name face, Spot middle);

}  // namespace tables
