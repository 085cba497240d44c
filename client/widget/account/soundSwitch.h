// Adds a switch that turns music or effects off, or on at full volume.
#pragma once

#include "client/manager/SoundManager.h"
#include "records/skins/AccountSkins.h"

class Node;

void putSwitch(Node& into, const SwitchSkin&, SoundKind);
