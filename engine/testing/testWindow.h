// The one window that all tests use. It is emptied for each test. It is never closed, since closing it wouldn't free
// all memory of the graphics driver.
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
