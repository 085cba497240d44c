// The slot games that have their art.
#pragma once
#include "media/slots/SlotLook.h"

namespace art {

SlotLook slotVelmoriad();
SlotLook slotCadrivex();
SlotLook slotQuillomar();
SlotLook slotLissoma();
SlotLook slotGelvanor();

}  // namespace art
