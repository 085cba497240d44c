// Every picture that a pack may ask for, by its name.
#pragma once

#include "client/parameters/skins/Picture.h"

#include <cairo.h>
#include <string_view>

// On a transparent sheet of that size in units, sharp at whatever scale the context has. May be called from several
// threads. False: nobody has drawn it.
bool drawPicture(cairo_t*, std::string_view key, Extent size, std::string_view language);

// Clips are drawn frame by frame; their names are a prefix.
int  framesOf(std::string_view prefix);  // 0: nobody has drawn it
bool drawFrame(cairo_t*, std::string_view prefix, int frame, Extent size, std::string_view language);
