// The graphics driver: OpenGL ES 2, or desktop OpenGL 2.1 with the same shaders.
#pragma once

#include "engine/draw/Canvas.h"

#include <memory>

class OpenGl {
public:
    using FindFunction = void* (*)(const char* function);

    // The most bytes for pages that can be painted again and aren't needed on the screen now. Beyond that, the pages
    // that weren't shown for longest are dropped, so that the lobby takes little memory while a game covers it.
    static constexpr std::int64_t spareBudget = 32 << 20;

    OpenGl(Size stage, FindFunction);  // draws in the driver's current context; a new context needs a new OpenGl
    ~OpenGl();

    struct View {
        // The place of the stage in the window, in pixels; y is counted from below.
        int x = 0, y = 0, width = 0, height = 0;
    };
    // What to do about pages that the driver lacks: wait for them, or show smaller copies, their thumbnails.
    enum class Missing { awaited, asThumbnails };
    void draw(const Canvas&, View, Missing);  // the window is black around the view
    Pixels read(View) const;                  // the pixels that were drawn last

private:
    struct State;
    std::unique_ptr<State> state;
};
