// Most slots are their record; the others have a class beside it.
#pragma once

#include "client/screens/Screen.h"
#include "records/slots/SlotSpec.h"

std::unique_ptr<Screen> screenOf(const slots::SlotSpec& spec);
