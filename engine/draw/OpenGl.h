// The graphics driver: OpenGL ES 2, or desktop OpenGL 2.1 with the same shaders.
#pragma once

#include "engine/draw/Canvas.h"

#include <memory>

class OpenGl {
public:
    using Find = void* (*)(const char* function);

    // The most bytes that pages which can be painted again take together. Those not shown for longest give way, so that
    // a game doesn't pay for the lobby behind it.
    static constexpr std::int64_t room = 100 << 20;

    OpenGl(Size stage, Find);  // draws in the current context; a new one needs a new OpenGl
    ~OpenGl();

    struct View {
        int x = 0, y = 0, width = 0, height = 0;  // of the stage within the window, in pixels from below
    };
    enum class Missing { awaited, glimpsed };  // for pages that the driver lacks: painted first, or shown as a glimpse
    void draw(const Canvas&, View, Missing);   // black around the view
    Pixels read(View) const;                   // what was drawn last

private:
    struct State;
    std::unique_ptr<State> state;
};
