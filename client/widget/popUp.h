// What every pop-up of a brand has: its frame, and the icon that turns while an answer is out.
#pragma once

#include "records/skins/Picture.h"

#include <optional>

class Node;

const Picture& popUpFrame();  // the default media's, until the pack with the brand's own is loaded
const TouchPictures& closeButton();

// Puts the icon on top of all else in the container, where it has none yet; without a place, in its middle.
void createLoadingMc(Node& container, std::optional<Spot> at = {});
void removeLoadingMC(Node& container);
