// Makes what a slot's record names, from the game's pack and in the record's sizes.
#pragma once

#include "client/widget/put.h"
#include "records/Assets.h"

Image& putArt(Node& into, const Art&, Spot at);
Buttons& putButton(Node& into, const Art&, Spot at, const Art& second = {});
