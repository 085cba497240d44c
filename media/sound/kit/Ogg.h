#pragma once

#include "media/sound/kit/Clip.h"

#include <string>

namespace sound {

bool writeOgg(const std::string& path, const Clip& clip);

}  // namespace sound
