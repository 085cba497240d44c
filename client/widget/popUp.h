// What every pop-up of a brand has: its frame, and the icon that turns while the client waits for a reply.
#pragma once

#include "records/skins/Picture.h"

#include <optional>

class Node;

const Picture& popUpFrame();  // the default media's, until the pack with the brand's own is loaded
const TouchPictures& closeButton();

// Shows the icon in front of everything in the container, in its middle if no place is given.
void createLoadingMc(Node& container, std::optional<Spot> at = {});
void removeLoadingMC(Node& container);
