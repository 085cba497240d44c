// The parts that all pop-ups of a brand share: the frame, and the icon that turns while the client waits for a reply.
#pragma once

#include "records/skins/Picture.h"

#include <optional>

class Node;

const Picture& popUpFrame();  // a default frame, until the pack with the brand's own is loaded
const TouchPictures& closeButton();

// Shows the waiting icon in front of everything in the container: at the given place, or else in the middle.
void createLoadingMc(Node& container, std::optional<Spot> at = {});
void removeLoadingMC(Node& container);
