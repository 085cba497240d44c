// The one window that all tests draw and touch in, empty again for each. It is never closed, since graphics drivers
// don't give back all their memory then.
#pragma once

#include "engine/Application.h"

#include <cstdlib>

inline Application& testWindow() {
    static Application* const window = [] {
        setenv("SDL_VIDEODRIVER", "offscreen", 1);
        return std::make_unique<Application>("Test").release();
    }();
    window->stage().root().clear();
    return *window;
}
